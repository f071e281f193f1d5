/*
 * Tells the owner of an installed camera that its activation is still pending, or that it can't go
 * on. Both props come from the parent and nothing is kept or loaded here, so the page changes only
 * when the parent passes new values. `isHealthy` picks between two whole pages: picture, headline
 * and text change together. `isOutdoor` matters only on the healthy one.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import { useI18n } from '@/app/i18n/useI18n';
import indoorCamera from '@/assets/image-device-yellow-lights.png';
import outdoorCamera from '@/assets/mc1-front.png';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { IconCritical } from '@/sylvo/components/icons/utility/IconCritical';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

type AwaitingActivationProps = { isHealthy: boolean; isOutdoor: boolean };

/** For a camera that hangs where it should, while the maker configures it. */
export function AwaitingActivation({ isHealthy, isOutdoor }: AwaitingActivationProps) {
  // All five texts are looked up on each render, whichever page is shown, because a hook may not
  // depend on `isHealthy`.
  const texts = useI18n({
    almostReady: 'initialization.setup.waitingForActivationHeader',
    details1: 'initialization.setup.waitingForActivationDetails1',
    details2: 'initialization.setup.waitingForActivationDetails2',
    unable: 'initialization.setup.unabletoActivateHeader',
    unableDetails: 'initialization.setup.unableToActivateDetails',
  });
  return (
    <EnvironmentProvider envOverride="dark">
      <ScrollView style={styles.page} contentContainerStyle={styles.column}>
        {isHealthy ? (
          <Image source={isOutdoor ? outdoorCamera : indoorCamera} />
        ) : (
          <IconCritical size="large" color="critical" />
        )}
        <Headline level="3" alignment="center" style={styles.headline}>
          {isHealthy ? texts.almostReady : texts.unable}
        </Headline>
        <Text alignment="center" style={styles.text}>
          {isHealthy ? `${texts.details1}\n\n\n${texts.details2}` : texts.unableDetails}
        </Text>
      </ScrollView>
    </EnvironmentProvider>
  );
}

/**
 * `flexGrow` makes the column at least as high as the page, so short content sits in the middle
 * while long content still scrolls. The vertical padding is the same above and below, or the
 * content would be centred too low. `maxWidth` keeps the lines readable on a tablet.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorsDark.baseBlack },
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SylvoSpace.two,
    // The banner lies over the upper edge.
    paddingVertical: SylvoTouchTargetSize.default + SylvoSpace.half,
  },
  headline: { marginTop: SylvoSpace.two },
  text: { maxWidth: 480, marginTop: SylvoSpace.one },
});
