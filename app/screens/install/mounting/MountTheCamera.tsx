/*
 * Supplies step 2 of the wizard, in which the camera is put on its mount. TutorialStep does the
 * drawing: it asks getScreenInfo for the indoor or outdoor content and follows navigateNext to the
 * step that connects the camera.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Op } from '@/app/logging/Op';
import { installHeader } from '@/app/screens/install/installHeader';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import {
  VEYRA_INSTALL_YOUR_CAMERA_INDOOR_HELP_URL,
  VEYRA_INSTALL_YOUR_CAMERA_OUTDOOR_HELP_URL,
} from '@/app/state/tables/helpLinks';
import {
  MOUNT_CAMERA_VIDEO_INDOOR_URL,
  MOUNT_CAMERA_VIDEO_OUTDOOR_URL,
} from '@/app/state/tables/tutorialVideos';
import { type ScreenInfo, TutorialStep } from './TutorialStep';

const step: JourneyStepProps = {
  op: Op.InstallInstallStep,
  navigateNext: InstallationInstallRoutes.INSTALL_CONNECT_THE_CAMERA,
  needsJourneyValidation: false,
};

/**
 * Takes op from the step, so that the help button and the step itself are logged under the same
 * operation.
 */
export const MountTheCameraOptions = () =>
  installHeader({
    op: step.op,
    help: {
      indoor: VEYRA_INSTALL_YOUR_CAMERA_INDOOR_HELP_URL,
      outdoor: VEYRA_INSTALL_YOUR_CAMERA_OUTDOOR_HELP_URL,
    },
    stepNumber: 2,
  });

export function MountTheCamera() {
  return <TutorialStep step={step} getScreenInfo={getScreenInfo} />;
}

function getScreenInfo(isOutdoor: boolean): ScreenInfo {
  // Outdoors there are four instructions, indoors three. The numbers on the screen come from the
  // position in the array, so the order here is the order in which the installer works. Neither
  // branch gives an actionText, so the rows are plain text without links.
  return isOutdoor
    ? {
        title: OstrelI18n.t('initialization.setup.installCamera'),
        instructions: [
          OstrelI18n.t('initialization.setup.mountOutdoorInstructions1'),
          OstrelI18n.t('initialization.setup.mountOutdoorInstructions2'),
          OstrelI18n.t('initialization.setup.mountOutdoorInstructions3'),
          OstrelI18n.t('initialization.setup.mountOutdoorInstructions4'),
        ],
        videoUrl: MOUNT_CAMERA_VIDEO_OUTDOOR_URL,
      }
    : {
        title: OstrelI18n.t('initialization.setup.mountCamera'),
        instructions: [
          OstrelI18n.t('initialization.setup.mountIndoorInstructions1'),
          OstrelI18n.t('initialization.setup.mountIndoorInstructions2'),
          OstrelI18n.t('initialization.setup.mountIndoorInstructions3'),
        ],
        videoUrl: MOUNT_CAMERA_VIDEO_INDOOR_URL,
      };
}
