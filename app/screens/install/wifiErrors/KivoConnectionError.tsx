/*
 * Shows numbered advice, a picture and two buttons while a portable camera is out of reach. With
 * no settings page to open first, it builds its own layout instead of using WifiErrorPage and
 * offers the retry at once. Both buttons depend on useRetryConnection: one calls the function it
 * gives, the other goes back and so sets off the listener it adds to the navigation.
 */
import { StyleSheet } from 'react-native';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { useI18n } from '@/app/i18n/useI18n';
import type { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import picture from '@/assets/kivo-connection-issues.png';
import Button from '@/sylvo/components/button/Button.component';
import { IconCritical } from '@/sylvo/components/icons/utility/IconCritical';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import { HelpPicture } from './HelpPicture';
import { OrderedList } from './OrderedList';
import { RetryButton } from './RetryButton';
import { useRetryConnection } from './useRetryConnection';
import { wifiErrorHeader } from './wifiErrorHeader';

export const KivoConnectionErrorOptions = wifiErrorHeader;

/** For a portable camera that can't be reached though the phone allows everything. */
export const KivoConnectionError = withNavigationEvents(function KivoConnectionError({
  navigation,
  route,
}: ScreenProps<typeof TabbedInstallationRoutes.KIVO_CONNECTION_ERROR>) {
  // Needed even if nobody retries: the hook closes the page once the cloud has reached the camera
  // again, and with leavesCamera set it asks before the page is closed by hand.
  const retry = useRetryConnection(route.params);
  const texts = useI18n({
    title: 'kivoConnectionError.title',
    powerOn: 'kivoConnectionError.instructions1',
    moveCloser: 'kivoConnectionError.instructions2',
    restart: 'kivoConnectionError.instructions3',
    retry: 'kivoConnectionError.retryAction',
    close: 'kivoConnectionError.closeAction',
  });
  return (
    <LayoutWithBottomButton
      testID="generic-connection-layout"
      secondaryButton={
        <RetryButton text={texts.retry} testID="generic-connection-retry-connection-button" onPress={retry} />
      }
      primaryButton={
        <Button
          size="large"
          buttonType="cancel"
          text={texts.close}
          testID="generic-connection-close-button"
          style={styles.close}
          onPress={() => navigation.goBack()}
        />
      }
    >
      <IconCritical size="large" color="critical" space={['oneTop', 'oneBottom']} />
      <Headline level="3" alignment="center" space={['twoBottom']}>
        {texts.title}
      </Headline>
      <OrderedList items={[texts.powerOn, texts.moveCloser, texts.restart]} style={styles.list} />
      <HelpPicture source={picture} />
    </LayoutWithBottomButton>
  );
});
// Set on the wrapped component, since that is what gets exported. ManuallyConnectWifiError has no
// such wrapper and turns the phone itself while it has the focus.
KivoConnectionError.orientationPreference = OrientationPreference.Portrait;

/**
 * The two margins of the close button cancel out, so it sits one step lower without making the
 * column of buttons any higher.
 */
const styles = StyleSheet.create({
  list: { width: '100%', marginBottom: SylvoSpace.one },
  close: { marginTop: SylvoSpace.one, marginBottom: -SylvoSpace.one },
});
