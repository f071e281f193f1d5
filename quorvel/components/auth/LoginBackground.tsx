import type { ReactNode } from 'react';
import { ImageBackground, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import picture from '@/assets/login-background.jpg';

type LoginBackgroundProps = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/** The screen-filling picture behind the log-in and its help. */
export function LoginBackground({ style, children }: LoginBackgroundProps) {
  return (
    <ImageBackground source={picture} resizeMode="cover" style={[styles.screen, style]}>
      {children}
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  // Without the sizes the picture keeps its own.
  screen: { flex: 1, width: '100%', height: '100%' },
});
