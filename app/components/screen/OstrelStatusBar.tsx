import { StatusBar } from 'expo-status-bar';

type OstrelStatusBarProps = {
  /** "transparent" is for light screens that reach up behind the status bar. */
  contentType?: 'dark' | 'transparent';
};

/** Makes the phone's status bar readable on the screen below it, which gives it its background. */
export function OstrelStatusBar({ contentType = 'dark' }: OstrelStatusBarProps) {
  return <StatusBar style={contentType === 'transparent' ? 'dark' : 'light'} />;
}
