/*
 * Asks about the left corner with only the left head in view, and saves that head's still when the
 * installer goes on.
 */
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { getLeftSensorPosition } from '@/app/state/records/PositionType';
import { VerificationStep, verificationHeader } from './VerificationStep';

const step: JourneyStepProps = {
  op: Op.VerifyLeftCorner,
  navigateNext: InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_RIGHT_CORNER,
};

export const VerifyLeftCornerOptions = () => verificationHeader(step.op);

/** Nothing may stand before the left end of the field. */
export function VerifyLeftCorner() {
  // The one position is wrapped in a list, as getPositions has to return several or one alike; a
  // list of one brings up the single preview.
  return (
    <VerificationStep
      step={step}
      question="initialization.setup.isLeftCornerVisible"
      advice={['initialization.setup.leftCornerDetails']}
      getPositions={numberOfSensors => [getLeftSensorPosition(numberOfSensors)]}
      savesPictures
    />
  );
}
