import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { IconRecord } from '@/sylvo/components/icons/application/IconRecord';
import { TabIcon } from './TabIcon';
import { TabLayout } from './TabLayout';

export const Record = () => <TabLayout tab="Record" />;

export const RecordOptions = (): BottomTabNavigationOptions => ({
  tabBarIcon: ({ focused }) => <TabIcon icon={IconRecord} focused={focused} />,
  tabBarLabel: OstrelI18n.t('tabbedInstallation.tabs.record'),
  tabBarButtonTestID: 'record-tab',
});
