import type { ComponentProps } from 'react';
import {
  CreateHeader,
  HeaderLeftType,
  HeaderRightType,
  HeaderTitleType,
} from '@/app/components/header/CreateHeader';
import type { BackButton } from '@/app/components/navigationButtons/BackButton';
import type { HelpNavButton } from '@/app/components/navigationButtons/HelpNavButton';
import type { Op } from '@/app/logging/Op';
import type { Environment } from '@/sylvo/components/theme/theme';

type InstallHeader = {
  op: Op;
  help: ComponentProps<typeof HelpNavButton>['url'];
  /** Only what the installer does counts as one of the five steps, not what the app does in between. */
  stepNumber?: 1 | 2 | 3 | 4 | 5;
  environment?: Environment;
  back?: Pick<ComponentProps<typeof BackButton>, 'navigationScreenKey' | 'onPress'>;
};

/** The header of the install wizard's steps: back, how far the installer has come, help. */
export const installHeader = ({ op, help, stepNumber, environment, back }: InstallHeader) =>
  CreateHeader({
    environment,
    headerTitleConfig: stepNumber && {
      type: HeaderTitleType.StepBreadcrumb,
      currentStep: stepNumber,
      totalSteps: 5,
    },
    headerLeftConfig: { type: HeaderLeftType.BackButton, ...back },
    headerRightConfig: { type: HeaderRightType.HelpButton, url: help, op },
  });
