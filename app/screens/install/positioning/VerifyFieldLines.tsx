/*
 * Asks, on the picture of the centre heads, whether the lines of the field can be seen.
 * VerifyAngle leads here only for an outdoor installation.
 */
import { Op } from '@/app/logging/Op';
import { installHeader } from '@/app/screens/install/installHeader';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { getCenterSensorPositions } from '@/app/state/records/PositionType';
import { VEYRA_COMPLETE_YOUR_ACTIVATION_OUTDOOR_HELP_URL } from '@/app/state/tables/helpLinks';
import { VerificationStep } from './VerificationStep';

/**
 * VerifyAngle names the same next screen for indoors, so the two have to change together.
 */
const step: JourneyStepProps = {
  op: Op.VerifyFieldLines,
  navigateNext: InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_NEAR_SIDELINE,
};

/**
 * Doesn't use verificationHeader, because there is one help page here and not a pair.
 */
export const VerifyFieldLinesOptions = () =>
  installHeader({
    op: step.op,
    help: VEYRA_COMPLETE_YOUR_ACTIVATION_OUTDOOR_HELP_URL,
    environment: 'dark',
  });

/** Only outdoors: indoors the lines are always painted. */
export function VerifyFieldLines() {
  return (
    <VerificationStep
      step={step}
      question="initialization.setup.areFieldLinesVisible"
      advice={['initialization.setup.fieldLinesDetails1', 'initialization.setup.fieldLinesDetails2']}
      getPositions={getCenterSensorPositions}
    />
  );
}
