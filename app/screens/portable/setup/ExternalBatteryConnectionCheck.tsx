/*
 * Shows a modal that tells whether the camera's battery is plugged in, and offers to continue once
 * it is. While the view is active it polls the camera's status, but it takes no result from the
 * poll: the battery is read from the store, reduced to one boolean, and passed to the status row
 * and the continue button. The dismiss button in the header is there from the start, whereas the
 * continue button waits for the connection. Both simply go back to the screen beneath.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { usePolling } from '@/app/components/hooks/usePolling';
import { useSpokenChanges } from '@/app/components/hooks/useSpoken';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { type ViewState, withViewState } from '@/app/components/screen/withViewState';
import { startPollingCameraStatus, stopPollingCameraStatus } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import type { ModalRoutes } from '@/app/state/navigation/routes';
import { DevicePowerUtilities } from '@/app/state/rules/devicePower';
import { getLatestBatteryStatus } from '@/app/state/selectors/cameraBattery';
import powerSourceFilm from '@/assets/kivo-external-power-source.mp4';
import powerSourcePoster from '@/assets/kivo-external-power-source-poster.png';
import { os } from '@/platform/os';
import { Video } from '@/platform/video';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { IconUIDismissMedium } from '@/sylvo/components/icons/interface/IconUIDismissMedium';
import { IconConfirmation } from '@/sylvo/components/icons/utility/IconConfirmation';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/**
 * A plug put in just after one status may go unnoticed for about 3000 ms, until the next one.
 */
const POLLING_INTERVAL_MS = 3000;

type Props = ScreenProps<typeof ModalRoutes.EXTERNAL_BATTERY_CONNECTION_CHECK> & ViewState;

/** Watches whether the portable camera gets power from its external battery, while the user plugs it in. */
export const ExternalBatteryConnectionCheck = withViewState(({ navigation, isViewActive }: Props) => {
  const battery = useAppSelector(getLatestBatteryStatus);
  // As long as the store has no battery status this counts as not connected, so the spinner shows
  // and the rule is never called without a battery.
  const isConnected = battery ? DevicePowerUtilities.isDevicePluggedIn(battery) : false;
  const texts = useI18n({
    title: 'tabbedInstallation.externalBatteryConnectionCheck.title',
    content: 'tabbedInstallation.externalBatteryConnectionCheck.content',
    goOn: 'tabbedInstallation.externalBatteryConnectionCheck.continueButton',
  });
  // The hook supplies the id of what to poll, and this screen adds only the interval. isViewActive
  // is the condition for polling, so a view that is not active does not keep asking the camera.
  usePolling(id => startPollingCameraStatus(id, POLLING_INTERVAL_MS), stopPollingCameraStatus, isViewActive);

  // Android gets the still poster and other platforms the silent, looping film, which plays only
  // while the view is active. Both use the same picture style, so the layout is alike on either.
  return (
    <EnvironmentProvider envOverride="light">
      <SafeAreaView edges={['right', 'bottom', 'left']} style={styles.page}>
        <ScrollView bounces={false} contentContainerStyle={[AppStyles.readableWidth, styles.content]}>
          <Text level="large" alignment="center" accessibilityRole="header">
            {texts.title}
          </Text>
          <Text alignment="center">{texts.content}</Text>
          {os.name === 'android' ? (
            <Image source={powerSourcePoster} style={styles.picture} />
          ) : (
            <Video
              address={powerSourceFilm}
              isPlaying={isViewActive}
              isLooping
              volume={0}
              style={styles.picture}
            />
          )}
        </ScrollView>
        <View style={[AppStyles.readableWidth, styles.actions]}>
          <IsConnectedCheck isConnected={isConnected} />
          {isConnected && (
            <Button
              size="large"
              testID="external-battery-connection-check-continue"
              text={texts.goOn}
              onPress={() => navigation.goBack()}
            />
          )}
        </View>
      </SafeAreaView>
    </EnvironmentProvider>
  );
});

/**
 * The header function is defined further down, which works because it is called only when the
 * options are asked for. Swiping the modal away is turned off, and as these keys follow the
 * spread, they would win over the same keys in the header.
 */
export const ExternalBatteryConnectionCheckOptions = (): StackNavigationOptions => ({
  ...CreateExternalBatteryConnectionCheckHeader(),
  gestureEnabled: false,
  gestureResponseDistance: -1,
});

/**
 * The empty title matters: without it the stack would show the name of the route.
 */
export const CreateExternalBatteryConnectionCheckHeader = (): StackNavigationOptions => ({
  headerTransparent: false,
  headerShadowVisible: false,
  headerMode: 'screen',
  presentation: 'modal',
  headerTitle: '',
  // Returning null removes the back button that the stack would otherwise draw, leaving the
  // dismiss button as the header's one control.
  headerLeft: () => null,
  // The navigator draws the header outside the screen's own tree, so the screen's light
  // environment does not reach it and has to be set again here.
  headerRight: () => (
    <EnvironmentProvider envOverride="light">
      <HeaderDismissButton />
    </EnvironmentProvider>
  ),
});

/**
 * A component of its own because it uses a hook: headerRight is a plain render function, and the
 * navigation object is not passed to this button.
 */
function HeaderDismissButton() {
  const navigation = useNavigation();
  return (
    <Button
      testID="dismiss-button"
      accessibilityLabel={OstrelI18n.t('labels.close')}
      buttonStyle="minimal"
      buttonType="secondary"
      size="small"
      icon={<IconUIDismissMedium />}
      onPress={() => navigation.goBack()}
    />
  );
}

export function IsConnectedCheck({ isConnected }: { isConnected: boolean }) {
  const texts = useI18n({
    connected: 'tabbedInstallation.externalBatteryConnectionCheck.statusChecks.cameraBatteryPluggedIn',
    detecting: 'tabbedInstallation.externalBatteryConnectionCheck.statusChecks.cameraBatteryNotPluggedIn',
  });
  const text = isConnected ? texts.connected : texts.detecting;
  // Receives the very text that is drawn below, so what is spoken and what is shown cannot differ.
  useSpokenChanges(text);
  return (
    <View style={styles.status}>
      {isConnected ? (
        <IconConfirmation size="large" color="confirmation" />
      ) : (
        <Spinner size="small" color="action" />
      )}
      <Text>{text}</Text>
    </View>
  );
}

/**
 * An undefined height lets the aspect ratio set it from the width: a picture 320 wide becomes 180
 * high. An image would otherwise keep the height of its file.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorsLight.bgLevel0 },
  content: { gap: SylvoSpace.one, padding: SylvoSpace.two },
  picture: { width: '100%', height: undefined, aspectRatio: 16 / 9, resizeMode: 'contain' },
  actions: { gap: SylvoSpace.one, paddingHorizontal: SylvoSpace.two, paddingBottom: SylvoSpace.one },
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SylvoSpace.half },
});
