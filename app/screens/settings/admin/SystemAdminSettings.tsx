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
      <Tabs.Screen name="ServerConfig" component={ServerConfig} options={ServerConfigOptions} />
      <Tabs.Screen name="Backdoor" component={Backdoor} options={BackdoorOptions} />
      <Tabs.Screen name="CrashAndLog" component={CrashAndLog} options={CrashAndLogOptions} />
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
  tabBarItemStyle: { padding: 0 },
  tabBarLabelStyle: { marginStart: 0, fontSize: 16, lineHeight: 24, textAlign: 'center' },
};
