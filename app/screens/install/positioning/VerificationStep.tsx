/*
 * The common body of the steps that ask something about the live picture. A step file brings the
 * question, the advice and a function that picks the heads; this component adds the number of
 * sensors from the store, looks up the texts and passes it all to PositioningViewer. The button
 * then leads on by way of goOn with the step it was given.
 */
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import type { TextKey } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import type { Op } from '@/app/logging/Op';
import { installHeader } from '@/app/screens/install/installHeader';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import type { PositionType } from '@/app/state/records/PositionType';
import { getNumberOfSensors } from '@/app/state/selectors/cameraStatus';
import {
  VEYRA_ACTIVATE_INDOOR_HELP_URL,
  VEYRA_COMPLETE_YOUR_ACTIVATION_OUTDOOR_HELP_URL,
} from '@/app/state/tables/helpLinks';
import { PositioningViewer } from './PositioningViewer';

type VerificationStepProps = {
  step: JourneyStepProps;
  question: TextKey;
  /** What to do about it. */
  advice: readonly TextKey[];
  /**
   * Runs on each render with the current number from the store, so it should do nothing but
   * choose.
   */
  getPositions: (numberOfSensors: number) => readonly PositionType[];
  /** The stills of these heads are looked at in the end, and sent to the cloud. */
  savesPictures?: boolean;
};

/** Has the installer answer a question about what the camera sees, by mending what is wrong. */
export function VerificationStep({
  step,
  question,
  advice,
  getPositions,
  savesPictures = false,
}: VerificationStepProps) {
  const goOn = useGoOn();
  const numberOfSensors = useAppSelector(getNumberOfSensors);
  // Gives useI18n a key for each name even when there is less advice. A single piece of advice
  // fills both first and second, and the length test below then keeps it from being shown twice.
  const [first = question, second = first] = advice;
  const texts = useI18n({ question, first, second, goOn: 'initialization.setup.buttonConfirm' });
  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <PositioningViewer
        positions={getPositions(numberOfSensors)}
        title={texts.question}
        details={advice.length > 1 ? [texts.first, texts.second] : [texts.first]}
        downloadCameraImage={savesPictures}
        continueButtonTitle={texts.goOn}
        onContinue={() => goOn(step)}
      />
    </JourneyComponentValidator>
  );
}

/**
 * The dark environment matches the page, which PositioningViewer draws dark as well.
 */
export const verificationHeader = (op: Op) =>
  installHeader({
    op,
    help: {
      indoor: VEYRA_ACTIVATE_INDOOR_HELP_URL,
      outdoor: VEYRA_COMPLETE_YOUR_ACTIVATION_OUTDOOR_HELP_URL,
    },
    environment: 'dark',
  });
