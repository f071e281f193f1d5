/*
 * Shows the film that introduces the installation, in a dark layout without title or written
 * instructions. Whether the indoor or the outdoor film plays depends on the current installation
 * in the store. Mounting the screen also locks the phone to portrait, and the button hands the
 * step to goOn, which takes the next route from it.
 */
import { useEffect } from 'react';
import { CreateHeader, HeaderLeftType } from '@/app/components/header/CreateHeader';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { getIsOutdoorInstallation } from '@/app/state/selectors/currentInstallation';
import { INTRO_VIDEO_INDOOR_URL, INTRO_VIDEO_OUTDOOR_URL } from '@/app/state/tables/tutorialVideos';
import { orientation } from '@/platform/orientation';
import { VideoTutorial } from './VideoTutorial';

/**
 * Used by the validator and by the button alike, so both work from the same step.
 */
const step: JourneyStepProps = {
  // Counted together with the step that connects the camera's cables.
  op: Op.InstallPluginStep,
  navigateNext: InstallationInstallRoutes.INSTALL_SECURE_THE_MOUNT,
  needsJourneyValidation: false,
};

/**
 * Made without installHeader, so there is neither a step number nor a help button here.
 */
export const CameraInstallIntroVideoOptions = () =>
  CreateHeader({ environment: 'dark', headerLeftConfig: { type: HeaderLeftType.BackButton } });

/** What is ahead of the installer. */
export function CameraInstallIntroVideo() {
  const goOn = useGoOn();
  const isOutdoor = useAppSelector(getIsOutdoorInstallation);
  // Holds for the whole wizard: on a ladder, a page that turns is in the way.
  useEffect(() => {
    // Runs once per mount. The effect returns no cleanup, so leaving this screen does not lift the
    // lock.
    orientation.lockToPortrait();
  }, []);

  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <VideoTutorial
        environment="dark"
        videoUrl={isOutdoor ? INTRO_VIDEO_OUTDOOR_URL : INTRO_VIDEO_INDOOR_URL}
        navigateToNext={() => goOn(step)}
      />
    </JourneyComponentValidator>
  );
}
