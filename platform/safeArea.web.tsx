import { type CSSProperties, type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { screenScript, subscribeToScreen } from './screen.web';

/** A browser's page has no bars over it, so those of the scripted phone are drawn, and take its touches. */
export function SafeArea({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  const insets = useSyncExternalStore(subscribeToScreen, () => screenScript.insets);
  return (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>
      <SafeAreaInsetsContext value={insets}>
        <View style={styles.fill}>{children}</View>
        {insets.top > 0 && <div style={{ ...bar, top: 0, height: insets.top }} />}
        {insets.bottom > 0 && <div style={{ ...bar, bottom: 0, height: insets.bottom }} />}
      </SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
}

const bar: CSSProperties = {
  position: 'fixed',
  left: 0,
  right: 0,
  // Above the app's own windows, which the phone's bars cover as well.
  zIndex: 99_999,
  backgroundColor: 'rgba(128, 128, 128, 0.5)',
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
