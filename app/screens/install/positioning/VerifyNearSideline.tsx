/*
 * Asks about the near sideline on the centre heads. Indoor and outdoor installations come together
 * at this step.
 */
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { getCenterSensorPositions } from '@/app/state/records/PositionType';
import { VerificationStep, verificationHeader } from './VerificationStep';

const step: JourneyStepProps = {
  op: Op.VerifyNearSideline,
  navigateNext: InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_NO_OBSTRUCTIONS,
};

export const VerifyNearSidelineOptions = () => verificationHeader(step.op);

/** The sideline next to the camera is the first to be lost. */
export function VerifyNearSideline() {
  // No stills are saved here: the next step shows the same centre heads and saves them once they
  // have passed that question too.
  return (
    <VerificationStep
      step={step}
      question="initialization.setup.isSidelineVisible"
      advice={['initialization.setup.sidelineDetails1', 'initialization.setup.sidelineDetails2']}
      getPositions={getCenterSensorPositions}
    />
  );
}
