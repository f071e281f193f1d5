import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { IconUpload } from '@/sylvo/components/icons/application/IconUpload';
import { TabIcon } from './TabIcon';
import { TabLayout } from './TabLayout';

export const Recordings = () => <TabLayout tab="Recordings" />;

export const RecordingsOptions = (): BottomTabNavigationOptions => ({
  tabBarIcon: ({ focused }) => <TabIcon icon={IconUpload} focused={focused} />,
  tabBarLabel: OstrelI18n.t('tabbedInstallation.tabs.recordings'),
  tabBarButtonTestID: 'recordings-tab',
});
