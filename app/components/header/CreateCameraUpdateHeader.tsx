/*
 * Builds the header options for the camera update screens: a fixed translated title, a help button
 * that opens the page on recurring updates, and on the left whatever the caller configures. The
 * swipe back is switched off, so the caller's choice for the left side decides whether the header
 * offers a way out.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { BackButton } from '@/app/components/navigationButtons/BackButton';
import { CancelButton } from '@/app/components/navigationButtons/CancelButton';
import { HelpNavButton } from '@/app/components/navigationButtons/HelpNavButton';
import { HeaderStyles } from '@/app/components/screen/HeaderStyles';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { KIVO_RECURRING_UPDATES_HELP_URL } from '@/app/state/tables/helpLinks';
import { type Environment, EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { type HeaderConfig, HeaderLeftType } from './CreateHeader';
import { defaultHeaderOptions } from './CreateSettingsHeader';
import { commonHeaderOptions } from './commonHeaderOptions';
import { PageTitle } from './PageTitle';

/**
 * environment reaches the buttons alone. The title and the background keep their light styles
 * whatever is passed.
 */
type CameraUpdateHeaderConfig = Pick<HeaderConfig, 'environment' | 'headerLeftConfig'>;

/** For all that is about a portable camera's software. Only the header's buttons lead away from an update. */
export function CreateCameraUpdateHeader({
  environment = 'light',
  headerLeftConfig,
}: CameraUpdateHeaderConfig = {}): StackNavigationOptions {
  // The order matters: the default options override the common ones, and the entries below
  // override both.
  return {
    ...commonHeaderOptions,
    ...defaultHeaderOptions,
    // The text is looked up when the header is drawn, not when the options are built.
    headerTitle: props => (
      <PageTitle {...props}>{OstrelI18n.t('settings.cameraUpdate.headerTitle')}</PageTitle>
    ),
    headerTitleStyle: HeaderStyles.leTitleText,
    headerStyle: HeaderStyles.leHeader,
    headerLeft: () => leftButton(headerLeftConfig, environment),
    headerRight: () => (
      <EnvironmentProvider envOverride={environment}>
        <HelpNavButton url={KIVO_RECURRING_UPDATES_HELP_URL} />
      </EnvironmentProvider>
    ),
    gestureEnabled: false,
  };
}

/**
 * Draws a back button, a cancel button or nothing. Nothing is also the answer when there is no
 * config, or one of another type.
 */
function leftButton(config: HeaderConfig['headerLeftConfig'], environment: Environment) {
  switch (config?.type) {
    case HeaderLeftType.BackButton: {
      // type serves to tell the configs apart and is no property of the button, so it is taken out
      // before the rest is passed on.
      const { type, ...buttonProps } = config;
      return (
        <EnvironmentProvider envOverride={environment}>
          <BackButton {...buttonProps} />
        </EnvironmentProvider>
      );
    }
    // This button takes its environment as a property, where the back button gets it from a
    // provider.
    case HeaderLeftType.CancelButton:
      return <CancelButton onPress={config.onPress} env={environment} />;
    default:
      return null;
  }
}
