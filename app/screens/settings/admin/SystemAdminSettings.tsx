import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CreateSettingsHeader } from '@/app/components/header/CreateSettingsHeader';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Backdoor, BackdoorOptions } from './Backdoor';
import { CrashAndLog, CrashAndLogOptions } from './CrashAndLog';
import { ServerConfig, ServerConfigOptions } from './ServerConfig';

const Tabs = createBottomTabNavigator();

/** Tools for the maker's own staff. */
export function SystemAdminSettings() {
  return (
    <Tabs.Navigator screenOptions={tabOptions}>
      <Tabs.Screen
        name="ServerConfig"
        component={ServerConfig}
        options={() => withRoom(ServerConfigOptions())}
      />
      <Tabs.Screen name="Backdoor" component={Backdoor} options={() => withRoom(BackdoorOptions())} />
      <Tabs.Screen
        name="CrashAndLog"
        component={CrashAndLog}
        options={() => withRoom(CrashAndLogOptions())}
      />
    </Tabs.Navigator>
  );
}

export const SystemAdminSettingsOptions = () => ({
  ...CreateSettingsHeader(OstrelI18n.t('settings.adminSettings')),
  headerTitleAlign: 'center' as const,
});

const tabOptions: BottomTabNavigationOptions = {
  headerShown: false,
  // Beside an icon of no size, the label stands in the middle.
  tabBarLabelPosition: 'beside-icon',
  tabBarIconStyle: { display: 'none' },
  tabBarLabelStyle: { marginStart: 0, marginEnd: 0, fontSize: 16, lineHeight: 24, textAlign: 'center' },
};

/** Shares the bar by the labels' length: a third of a small phone is too narrow for the longest. */
const withRoom = ({ tabBarLabel }: { tabBarLabel: string }): BottomTabNavigationOptions => ({
  tabBarLabel,
  tabBarItemStyle: { flex: tabBarLabel.length + 2, padding: 0 },
});
