import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The longest transition between two screens. Browsers show none, and there only a double click matters. */
const TRANSITION_MS = process.env.EXPO_OS === 'web' ? 200 : 500;

type TouchGuardProps = { shownScreen?: string; children: ReactNode };

/** Takes the touches while a screen comes in: the second tap of two is meant for what was there before. */
export function TouchGuard({ shownScreen, children }: TouchGuardProps) {
  const [settledScreen, setSettledScreen] = useState(shownScreen);
  useEffect(() => {
    const timer = setTimeout(() => setSettledScreen(shownScreen), TRANSITION_MS);
    return () => clearTimeout(timer);
  }, [shownScreen]);

  return (
    <View style={styles.fill}>
      {children}
      {settledScreen !== shownScreen && <View testID="touch-guard" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
