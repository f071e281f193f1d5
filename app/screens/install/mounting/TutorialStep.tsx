/*
 * Joins a step's content to the common layout of film, instructions and button. The calling screen
 * passes a function instead of finished content, because the kind of installation is read from the
 * store here.
 */
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { getIsOutdoorInstallation } from '@/app/state/selectors/currentInstallation';
import type { LinkedPhrase } from './createLinkedActionText';
import { NumberedInstructions } from './NumberedInstructions';
import { VideoTutorial } from './VideoTutorial';

export type ScreenInfo = {
  title: string;
  instructions: readonly string[];
  videoUrl: string;
  /**
   * Left out when no instruction has a link. Each entry's index refers to a position in
   * instructions, counted from zero.
   */
  actionText?: readonly LinkedPhrase[];
};

type TutorialStepProps = { step: JourneyStepProps; getScreenInfo: (isOutdoor: boolean) => ScreenInfo };

/** A step that the installer does by hand, after instructions for their kind of camera. */
export function TutorialStep({ step, getScreenInfo }: TutorialStepProps) {
  const goOn = useGoOn();
  const isOutdoor = useAppSelector(getIsOutdoorInstallation);
  // Called on every render, so the function has to be free of side effects. A change of
  // installation kind swaps title, instructions, film and links together.
  const { title, instructions, videoUrl, actionText } = getScreenInfo(isOutdoor);
  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <VideoTutorial
        title={title}
        instructions={<NumberedInstructions instructions={instructions} actionText={actionText} />}
        videoUrl={videoUrl}
        navigateToNext={() => goOn(step)}
      />
    </JourneyComponentValidator>
  );
}
