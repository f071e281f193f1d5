/*
 * Supplies step 1 of the wizard, in which the mount is fastened. The content for indoors or
 * outdoors goes to TutorialStep through getScreenInfo, and navigateNext leads to putting the
 * camera on the mount.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Op } from '@/app/logging/Op';
import { installHeader } from '@/app/screens/install/installHeader';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import {
  VEYRA_MOUNT_INDOOR_HELP_URL,
  VEYRA_MOUNT_OUTDOOR_HELP_URL,
  VEYRA_PLACEMENT_REQUIREMENTS_INDOOR_HELP_URL,
  VEYRA_PLACEMENT_REQUIREMENTS_OUTDOOR_HELP_URL,
} from '@/app/state/tables/helpLinks';
import {
  SECURE_MOUNT_VIDEO_INDOOR_URL,
  SECURE_MOUNT_VIDEO_OUTDOOR_URL,
} from '@/app/state/tables/tutorialVideos';
import { createLinkedActionText } from './createLinkedActionText';
import { type ScreenInfo, TutorialStep } from './TutorialStep';

/**
 * Shared by the header, which reads op, and by TutorialStep, which validates the step and follows
 * navigateNext.
 */
const step: JourneyStepProps = {
  op: Op.InstallMountStep,
  navigateNext: InstallationInstallRoutes.INSTALL_MOUNT_THE_CAMERA,
  needsJourneyValidation: false,
};

/**
 * The help button leads to pages about the mount. The pages on placement requirements are a
 * different pair, opened from the link in the instructions.
 */
export const SecureTheMountOptions = () =>
  installHeader({
    op: step.op,
    help: { indoor: VEYRA_MOUNT_INDOOR_HELP_URL, outdoor: VEYRA_MOUNT_OUTDOOR_HELP_URL },
    stepNumber: 1,
  });

export function SecureTheMount() {
  return <TutorialStep step={step} getScreenInfo={getScreenInfo} />;
}

function getScreenInfo(isOutdoor: boolean): ScreenInfo {
  // Both branches have three instructions and a link at index 0, so the link sits in the row
  // numbered 1. The phrase is the same text in both, and only the page behind it differs. Since
  // the phrase is looked up apart from the instruction, a change to the wording of either has to
  // keep the two in line.
  return isOutdoor
    ? {
        title: OstrelI18n.t('initialization.setup.installMountOutdoorTitle'),
        instructions: [
          OstrelI18n.t('initialization.setup.installMountOutdoorInstructions1'),
          OstrelI18n.t('initialization.setup.installMountOutdoorInstructions2'),
          OstrelI18n.t('initialization.setup.installMountOutdoorInstructions3'),
        ],
        videoUrl: SECURE_MOUNT_VIDEO_OUTDOOR_URL,
        actionText: [
          createLinkedActionText(
            OstrelI18n.t('initialization.setup.HTActionText'),
            VEYRA_PLACEMENT_REQUIREMENTS_OUTDOOR_HELP_URL,
            0,
          ),
        ],
      }
    : {
        title: OstrelI18n.t('initialization.setup.installMountIndoorTitle'),
        instructions: [
          OstrelI18n.t('initialization.setup.installMountIndoorInstructions1'),
          OstrelI18n.t('initialization.setup.installMountIndoorInstructions2'),
          OstrelI18n.t('initialization.setup.installMountIndoorInstructions3'),
        ],
        videoUrl: SECURE_MOUNT_VIDEO_INDOOR_URL,
        actionText: [
          createLinkedActionText(
            OstrelI18n.t('initialization.setup.HTActionText'),
            VEYRA_PLACEMENT_REQUIREMENTS_INDOOR_HELP_URL,
            0,
          ),
        ],
      };
}
