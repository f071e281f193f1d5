import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  CardStyleInterpolators,
  HeaderStyleInterpolators,
  type StackNavigationOptions,
} from '@react-navigation/stack';
import { use, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { CreateTabbedInstallationHeader } from '@/app/components/header/CreateTabbedInstallationHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useBatteryStatusNotifications } from '@/app/components/hooks/useBatteryStatusNotifications';
import { useHeartbeat } from '@/app/components/hooks/useHeartbeat';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { forgetOtherCamera, setInstallationInStack, setOriginalConnectionFlow } from '@/app/connectivity';
import { OstrelI18n, type TextKey } from '@/app/i18n/OstrelI18n';
import { CameraStatus, CameraStatusOptions } from '@/app/screens/portable/status/CameraStatus';
import type { AsyncAction } from '@/app/state/actions';
import type { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { os } from '@/platform/os';
import { random } from '@/platform/random';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { type HomeTabs, homeTabNames } from './homeTabs';
import { Record, RecordOptions } from './Record';
import { Recordings, RecordingsOptions } from './Recordings';

const Tab = createBottomTabNavigator<HomeTabs>();

type Props = ScreenProps<typeof TabbedInstallationRoutes.HOME>;

/** The home of a portable camera. It sees to all that it needs itself, whoever has opened it. */
export const TabbedInstallationHome = withNavigationEvents(({ route }: Props) => {
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const dispatch = useAppDispatch();
  const [subscriberId] = useState(() => random.randomUuid());
  const installationId = route.params?.installationId;
  useEffect(() => {
    dispatch(takeOver(installationId));
  }, [dispatch, installationId]);
  // Also behind other screens: a game can be watched, or the next one planned, until the battery is empty.
  useBatteryStatusNotifications(subscriberId);
  // Without news of whether the camera is online, the home would soon ask it on a Wi-Fi that the phone isn't on.
  useHeartbeat();

  return (
    <>
      <OstrelStatusBar />
      {/* Android's back key leaves the camera, whichever tab shows. */}
      <Tab.Navigator
        initialRouteName="Record"
        backBehavior="none"
        screenOptions={({ route }) => ({
          ...DefaultTabOptions(bottomInset),
          tabBarAccessibilityLabel: os.name === 'ios' ? spokenName(route.name) : undefined,
        })}
      >
        <Tab.Screen name="Recordings" component={Recordings} options={RecordingsOptions} />
        <Tab.Screen name="Record" component={Record} options={RecordOptions} />
        <Tab.Screen name="CameraStatus" component={CameraStatus} options={CameraStatusOptions} />
      </Tab.Navigator>
    </>
  );
});
TabbedInstallationHome.orientationPreference = OrientationPreference.Portrait;

/** Without an id, for the camera that was just connected to. So far it may only have been one to set up. */
function takeOver(installationId?: string): AsyncAction {
  return (dispatch, getState) => {
    dispatch(setInstallationInStack(installationId ?? getCurrentInstallationId(getState())));
    dispatch(forgetOtherCamera());
    const isOnCameraWifi = AppConnectivitySelectors.connectedToLocalDevice(getState());
    dispatch(setOriginalConnectionFlow(isOnCameraWifi ? ConnectionFlow.Local : ConnectionFlow.Cloud));
  };
}

/** The home takes the place of the screen that waited for the camera, so it doesn't slide in. */
const noTransition: StackNavigationOptions = {
  cardStyleInterpolator: CardStyleInterpolators.forNoAnimation,
  headerStyleInterpolator: HeaderStyleInterpolators.forNoAnimation,
  gestureDirection: 'horizontal',
  transitionSpec: {
    open: { animation: 'timing', config: { duration: 0 } },
    close: { animation: 'timing', config: { duration: 0 } },
  },
};

export const TabbedInstallationHomeOptions = (): StackNavigationOptions => ({
  ...noTransition,
  ...CreateTabbedInstallationHeader(),
});

const DefaultTabOptions = (bottomInset: number): BottomTabNavigationOptions => ({
  headerShown: false,
  tabBarActiveTintColor: ColorsDark.contentContrast,
  tabBarInactiveTintColor: ColorsDark.contentSubtle,
  // Beside them three labels are too long for a phone that shares its screen with another app.
  tabBarLabelPosition: 'below-icon',
  tabBarStyle: barStyle(bottomInset),
  tabBarLabelStyle: styles.tabBarLabel,
});

const names = {
  Recordings: 'tabbedInstallation.tabs.recordings',
  Record: 'tabbedInstallation.tabs.record',
  CameraStatus: 'tabbedInstallation.tabs.cameraStatus',
} as const satisfies Record<keyof HomeTabs, TextKey>;

/** On iPhones the tab bar would tell each tab's place itself, but in English. */
function spokenName(tab: keyof HomeTabs): string {
  return OstrelI18n.t('labels.tab', {
    name: OstrelI18n.t(names[tab]),
    position: homeTabNames.indexOf(tab) + 1,
    total: homeTabNames.length,
  });
}

const barStyle = (bottomInset: number) => ({
  height: bottomInset + 62,
  paddingTop: 6,
  paddingBottom: bottomInset + 14,
  borderTopColor: 'transparent',
  backgroundColor: ColorsDark.bgLevel1,
});

const styles = StyleSheet.create({
  // Browsers would cut it off where the space below the items begins.
  tabBarLabel: { flexShrink: 0, fontSize: 12, fontWeight: 'bold' },
});
