/*
 * Supplies step 3 of the wizard, in which the camera is connected: title, instructions, film and,
 * indoors, a link. The component draws nothing itself but hands its step and getScreenInfo to
 * TutorialStep, which calls the function with the kind of installation and goes on to the Wi-Fi
 * route when the button is pressed.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Op } from '@/app/logging/Op';
import { installHeader } from '@/app/screens/install/installHeader';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import {
  GETTING_STARTED_INSTALL_CAMERA_URL,
  VEYRA_ACTIVATE_YOUR_CAMERA_OUTDOOR_HELP_URL,
  VEYRA_INSTALL_YOUR_CAMERA_INDOOR_HELP_URL,
} from '@/app/state/tables/helpLinks';
import {
  CONNECT_CAMERA_VIDEO_INDOOR_URL,
  CONNECT_CAMERA_VIDEO_OUTDOOR_URL,
} from '@/app/state/tables/tutorialVideos';
import { createLinkedActionText } from './createLinkedActionText';
import { type ScreenInfo, TutorialStep } from './TutorialStep';

const step: JourneyStepProps = {
  op: Op.InstallPluginStep,
  navigateNext: InstallationInstallRoutes.INSTALL_CONNECT_WIFI,
  needsJourneyValidation: false,
};

/**
 * Both help pages are passed along, since nothing here reads which kind of installation is
 * current.
 */
export const ConnectTheCameraOptions = () =>
  installHeader({
    op: step.op,
    help: {
      indoor: VEYRA_INSTALL_YOUR_CAMERA_INDOOR_HELP_URL,
      outdoor: VEYRA_ACTIVATE_YOUR_CAMERA_OUTDOOR_HELP_URL,
    },
    stepNumber: 3,
  });

export function ConnectTheCamera() {
  return <TutorialStep step={step} getScreenInfo={getScreenInfo} />;
}

function getScreenInfo(isOutdoor: boolean): ScreenInfo {
  // Only the indoor texts carry a link. Its index 2 counts from zero, so it belongs to the third
  // instruction, tiltCameraDown, which is shown with the number 3. Adding or moving an instruction
  // before it means changing the index as well.
  return isOutdoor
    ? {
        title: OstrelI18n.t('initialization.setup.activateCamera'),
        instructions: [
          OstrelI18n.t('initialization.setup.connectCameraInstructions1'),
          OstrelI18n.t('initialization.setup.connectCameraInstructions2'),
        ],
        videoUrl: CONNECT_CAMERA_VIDEO_OUTDOOR_URL,
      }
    : {
        title: OstrelI18n.t('initialization.setup.pluginCamera'),
        instructions: [
          OstrelI18n.t('initialization.setup.tiltCameraUp'),
          OstrelI18n.t('initialization.setup.plugEthernetIntoOrangePort'),
          OstrelI18n.t('initialization.setup.tiltCameraDown'),
        ],
        videoUrl: CONNECT_CAMERA_VIDEO_INDOOR_URL,
        actionText: [
          createLinkedActionText(
            OstrelI18n.t('initialization.setup.tapHere'),
            GETTING_STARTED_INSTALL_CAMERA_URL,
            2,
          ),
        ],
      };
}
