/*
 * Draws a tab's icon in dark colours, stronger while its tab is in front.
 */
import type { createIcon } from '@/sylvo/components/icons/createIcon';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

type TabIconProps = {
  icon: ReturnType<typeof createIcon>;
  /** Its tab is the one that shows. */
  focused: boolean;
};

/**
 * Renamed to a capital letter because JSX takes a lower-case tag for a built-in element.
 */
export const TabIcon = ({ icon: Icon, focused }: TabIconProps) => (
  <EnvironmentProvider envOverride="dark">
    <Icon color={focused ? 'contrast' : 'subtle'} />
  </EnvironmentProvider>
);
