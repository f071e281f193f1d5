/*
 * Asks about the right corner with only the right head in view, and ends the row of questions.
 */
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { getRightSensorPosition } from '@/app/state/records/PositionType';
import { VerificationStep, verificationHeader } from './VerificationStep';

/**
 * The check of the pictures can open while stills are still being fetched, since saving isn't
 * waited for.
 */
const step: JourneyStepProps = {
  op: Op.VerifyRightCorner,
  navigateNext: InstallationInstallRoutes.INSTALL_CAMERA_CHECK_PICTURES,
};

export const VerifyRightCornerOptions = () => verificationHeader(step.op);

/** Nothing may stand before the right end of the field. */
export function VerifyRightCorner() {
  return (
    <VerificationStep
      step={step}
      question="initialization.setup.isRightCornerVisible"
      advice={['initialization.setup.rightCornerDetails']}
      getPositions={numberOfSensors => [getRightSensorPosition(numberOfSensors)]}
      savesPictures
    />
  );
}
