import type { ComponentProps } from 'react';
import { CreateHeader, HeaderLeftType, HeaderRightType } from '@/app/components/header/CreateHeader';
import type { HelpNavButton } from '@/app/components/navigationButtons/HelpNavButton';
import {
  VEYRA_ACTIVATE_INDOOR_HELP_URL,
  VEYRA_ACTIVATE_OUTDOOR_HELP_URL,
  VEYRA_LIVESTREAM_INDOOR_HELP_URL,
  VEYRA_LIVESTREAM_OUTDOOR_HELP_URL,
} from '@/app/state/tables/helpLinks';

export const activationHelp = {
  indoor: VEYRA_ACTIVATE_INDOOR_HELP_URL,
  outdoor: VEYRA_ACTIVATE_OUTDOOR_HELP_URL,
};

export const livestreamHelp = {
  indoor: VEYRA_LIVESTREAM_INDOOR_HELP_URL,
  outdoor: VEYRA_LIVESTREAM_OUTDOOR_HELP_URL,
};

/** The way back, and the help page for the step. */
export function initialisationHeader(help: ComponentProps<typeof HelpNavButton>) {
  return CreateHeader({
    headerLeftConfig: { type: HeaderLeftType.BackButton },
    headerRightConfig: { type: HeaderRightType.HelpButton, ...help },
  });
}
