/*
 * Turns a plain description of a header (title, left side, right side, each picked by a `type`
 * tag) into options for a stack navigator. `CreateHeader` settles the look of the bar at once, but
 * gives the navigator callbacks that build the title and the buttons when a header is drawn. Each
 * callback ends in a switch over `type`, which picks the component and hands it what the config
 * holds for it. `environment` travels along, so that the buttons and the camera's titles suit a
 * light or dark bar; the two step titles don't take it.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { View, type ViewStyle } from 'react-native';
import { BackButton } from '@/app/components/navigationButtons/BackButton';
import { CallSupportNavButton } from '@/app/components/navigationButtons/CallSupportNavButton';
import { CancelButton } from '@/app/components/navigationButtons/CancelButton';
import { HelpNavButton } from '@/app/components/navigationButtons/HelpNavButton';
import { NextButton } from '@/app/components/navigationButtons/NextButton';
import { HeaderStyles } from '@/app/components/screen/HeaderStyles';
import { type Environment, EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { CameraName } from './CameraName';
import { CameraStatus } from './CameraStatus';
import { commonHeaderOptions, seeThroughHeader } from './commonHeaderOptions';
import { PagerDotsComponent } from './PagerDotsComponent';
import { StepBreadcrumb } from './StepBreadcrumb';

export enum HeaderTitleType {
  CameraStatus = 'CameraStatus',
  CameraName = 'CameraName',
  PagerDots = 'PagerDots',
  StepBreadcrumb = 'StepBreadcrumb',
}

export enum HeaderLeftType {
  BackButton = 'BackButton',
  CancelButton = 'CancelButton',
}

export enum HeaderRightType {
  NextButton = 'NextButton',
  HelpButton = 'HelpButton',
  SupportButton = 'SupportButton',
}

/**
 * Tagged by `type`, so that each case of the switch in `title` can read just the fields that
 * belong to it.
 */
type HeaderTitleConfig =
  | { type: HeaderTitleType.CameraStatus; installationId?: string }
  | { type: HeaderTitleType.CameraName }
  /** Steps count from 1. */
  | {
      type: HeaderTitleType.PagerDots | HeaderTitleType.StepBreadcrumb;
      currentStep: number;
      totalSteps: number;
    };

/**
 * Callers can't set `testID`, which `leftButton` fixes, nor `confirm`.
 */
type HeaderLeftConfig =
  | ({ type: HeaderLeftType.BackButton } & Omit<ComponentProps<typeof BackButton>, 'confirm' | 'testID'>)
  | { type: HeaderLeftType.CancelButton; onPress?: () => void };

type HeaderRightConfig =
  | ({
      type: HeaderRightType.NextButton;
      /** Asked each time the header is drawn. */
      isDisabled?: () => boolean;
    } & Omit<ComponentProps<typeof NextButton>, 'isDisabled'>)
  | ({ type: HeaderRightType.HelpButton } & Omit<ComponentProps<typeof HelpNavButton>, 'onPress'>)
  | { type: HeaderRightType.SupportButton; op: ComponentProps<typeof CallSupportNavButton>['op'] };

export type HeaderConfig = {
  environment?: Environment;
  /** Lays the header over the screen's content, which on dark screens shows through. */
  transparent?: boolean;
  headerTitleConfig?: HeaderTitleConfig;
  headerLeftConfig?: HeaderLeftConfig;
  /**
   * A pair is drawn in the order given, with a spacer between. The tuple type allows exactly two.
   */
  headerRightConfig?: HeaderRightConfig | [HeaderRightConfig, HeaderRightConfig];
  /** A `height` includes the phone's status bar; `minHeight` suits screens held upright. */
  styleOverride?: ViewStyle;
};

export function CreateHeader({
  environment = 'light',
  transparent = true,
  headerTitleConfig,
  headerLeftConfig,
  headerRightConfig,
  styleOverride,
}: HeaderConfig = {}): StackNavigationOptions {
  const isLight = environment === 'light';
  // The spreads are shallow and later keys win. For a pair of buttons, `headerRightContainerStyle`
  // therefore replaces the one from `commonHeaderOptions` whole, with its `minWidth`. A light
  // header that is transparent sets the flag alone and keeps the navigator's own background; only
  // dark ones take that away through `seeThroughHeader`.
  return {
    ...commonHeaderOptions,
    ...(transparent && !isLight ? seeThroughHeader : { headerTransparent: transparent }),
    // Two buttons need more room than the title leaves them by itself.
    ...(Array.isArray(headerRightConfig) && { headerRightContainerStyle: { flexBasis: 'auto' } }),
    headerStyle: { ...(isLight ? HeaderStyles.transparent : HeaderStyles.deHeader), ...styleOverride },
    // Without a config this gives undefined and the title stays empty. Leaving the key out instead
    // would make the navigator write the route's name.
    headerTitle: () => headerTitleConfig && title(headerTitleConfig, environment),
    headerLeft: () => headerLeftConfig && leftButton(headerLeftConfig, environment),
    // Called even without a config, because `rightSide` has an empty view to draw for that case.
    headerRight: () => rightSide(headerRightConfig, environment),
  };
}

// Plain functions, not components: the navigator asks anew for each header that it draws.

function title(config: HeaderTitleConfig, environment: Environment) {
  // Each value of `HeaderTitleType` has its case, so there is no default. A new value needs one
  // here too, or its title would come out empty.
  switch (config.type) {
    case HeaderTitleType.CameraStatus:
      return (
        <View style={HeaderStyles.header}>
          <CameraStatus installationId={config.installationId} environment={environment} />
        </View>
      );
    case HeaderTitleType.CameraName:
      return (
        <EnvironmentProvider envOverride={environment}>
          <CameraName />
        </EnvironmentProvider>
      );
    case HeaderTitleType.PagerDots:
      return <PagerDotsComponent currentStep={config.currentStep} totalSteps={config.totalSteps} />;
    case HeaderTitleType.StepBreadcrumb:
      return <StepBreadcrumb currentStep={config.currentStep} totalSteps={config.totalSteps} />;
  }
}

function leftButton(config: HeaderLeftConfig, environment: Environment) {
  switch (config.type) {
    case HeaderLeftType.BackButton: {
      // `type` is the config's own tag and is taken out, so that it doesn't reach the button as a
      // prop.
      const { type, ...buttonProps } = config;
      return (
        <EnvironmentProvider envOverride={environment}>
          <BackButton {...buttonProps} testID="troubleshooting-back-button" />
        </EnvironmentProvider>
      );
    }
    case HeaderLeftType.CancelButton:
      return <CancelButton onPress={config.onPress} env={environment} />;
  }
}

function rightSide(config: HeaderConfig['headerRightConfig'], environment: Environment) {
  // The empty view takes the place of the button that isn't there.
  if (!config) return <View style={HeaderStyles.emptyRightButton} />;
  if (!Array.isArray(config)) return rightButton(config, environment);
  const [first, second] = config;
  return (
    <View style={HeaderStyles.multipleRightButtonsContainer}>
      {rightButton(first, environment)}
      <View style={HeaderStyles.multipleRightButtonsSpacer} />
      {rightButton(second, environment)}
    </View>
  );
}

function rightButton(config: HeaderRightConfig, environment: Environment) {
  switch (config.type) {
    case HeaderRightType.NextButton: {
      // The config holds `isDisabled` as a function, while the button wants its answer, so it is
      // taken out of the spread and called during drawing. Without the function the button gets
      // undefined. A changed answer shows when the header is next drawn, since nothing here
      // listens for it.
      const { type, isDisabled, ...buttonProps } = config;
      return (
        <EnvironmentProvider envOverride={environment}>
          <NextButton {...buttonProps} isDisabled={isDisabled?.()} />
        </EnvironmentProvider>
      );
    }
    case HeaderRightType.HelpButton: {
      const { type, ...buttonProps } = config;
      return (
        <EnvironmentProvider envOverride={environment}>
          <HelpNavButton {...buttonProps} />
        </EnvironmentProvider>
      );
    }
    case HeaderRightType.SupportButton:
      return <CallSupportNavButton environment={environment} op={config.op} />;
  }
}
