/*
 * Draws a logo and a translated headline over the dark placeholder picture. The picture comes
 * first and the content is laid over it absolutely, so their order decides which is on top.
 */
import { StatusBar } from 'expo-status-bar';
import { Image, StyleSheet, View } from 'react-native';
import { useI18n } from '@/app/state/texts/useI18n';
import logo from '@/assets/splash-icon.png';
import Headline from '@/sylvo/components/text/Headline.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { Placeholder } from './Placeholder';

export function Welcome() {
  const { title } = useI18n({ title: 'settings.getStartedWithVeyra' });
  return (
    <EnvironmentProvider envOverride="dark">
      <StatusBar style="light" />
      <Placeholder />
      <View style={styles.content}>
        <Image source={logo} style={styles.logo} />
        <Headline level="2" alignment="center">
          {title}
        </Headline>
      </View>
    </EnvironmentProvider>
  );
}

/**
 * The four zero edges stretch the content over its parent, which is what centres the logo and
 * headline there.
 */
const styles = StyleSheet.create({
  content: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
  },
  logo: { width: 120, height: 120 },
});
