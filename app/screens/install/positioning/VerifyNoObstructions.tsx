/*
 * Asks whether something blocks the view of the centre heads, and is the first step on the way to
 * save stills.
 */
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { getCenterSensorPositions } from '@/app/state/records/PositionType';
import { VerificationStep, verificationHeader } from './VerificationStep';

const step: JourneyStepProps = {
  op: Op.VerifyNoObstructions,
  navigateNext: InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_LEFT_CORNER,
};

export const VerifyNoObstructionsOptions = () => verificationHeader(step.op);

/** Nothing may stand before the middle of the field. */
export function VerifyNoObstructions() {
  // The centre heads are saved here and the outer ones in the two corner steps that follow, so
  // leaving out savesPictures in one of them could leave a head without its still.
  return (
    <VerificationStep
      step={step}
      question="initialization.setup.isCameraViewBlocked"
      advice={['initialization.setup.noObstructionsDetails1', 'initialization.setup.noObstructionsDetails2']}
      getPositions={getCenterSensorPositions}
      savesPictures
    />
  );
}
