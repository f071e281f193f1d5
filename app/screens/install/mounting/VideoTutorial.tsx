/*
 * Lays out a tutorial page: optional icon, title and instructions, a film across the full width,
 * and a button that goes on. The film starts by itself on the first visit and is paused when the
 * installer moves on. Where the button leads is up to the caller.
 */
import { type ReactElement, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { Environments } from '@/app/components/AppStyles';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { VideoPlayerWithNavigation } from '@/app/components/video/VideoPlayerWithNavigation';
import { useI18n } from '@/app/i18n/useI18n';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsDark, ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';

type VideoTutorialProps = {
  videoUrl: string;
  title?: string;
  /**
   * Despite its name this takes an image source as React Native defines it, so a bundled asset
   * will do as well as an object with a uri.
   */
  iconUri?: ImageSourcePropType;
  instructions?: ReactElement;
  environment?: keyof typeof Environments;
  /** Takes the place of "Continue". */
  buttonTitle?: string;
  navigateToNext: () => void;
};

/** What to do, a film that shows it, and the way on. */
export function VideoTutorial({
  videoUrl,
  title,
  iconUri,
  instructions,
  environment,
  buttonTitle,
  navigateToNext,
}: VideoTutorialProps) {
  // Whoever comes back has seen the film: it waits until they start it.
  const [isPaused, setIsPaused] = useState(false);
  // Only 'dark' chooses the dark palette; without an environment the light one applies. It is used
  // for the tint of the icon.
  const colours = environment === 'dark' ? ColorsDark : ColorsLight;
  const texts = useI18n({ goOn: 'initialization.setup.continue' });

  function goOn() {
    // A stack navigator keeps this screen mounted beneath the next, where the film could play on.
    // Nothing sets the value back to false, so only a new mount starts the film by itself again.
    setIsPaused(true);
    navigateToNext();
  }

  return (
    <LayoutWithBottomButton
      environment={environment}
      primaryButton={<Button size="large" text={buttonTitle ?? texts.goOn} onPress={goOn} />}
      fullWidthItem={
        <View style={styles.video}>
          <VideoPlayerWithNavigation
            source={videoUrl}
            autoplay
            paused={isPaused}
            ignoreSilentSwitch="ignore"
          />
        </View>
      }
    >
      {iconUri && <Image source={iconUri} tintColor={colours.contentSubtle} style={styles.icon} />}
      {title && (
        <Headline level="3" alignment="center" space={['oneTop']}>
          {title}
        </Headline>
      )}
      {instructions}
    </LayoutWithBottomButton>
  );
}

const styles = StyleSheet.create({
  icon: {
    width: 32,
    height: 32,
    marginBottom: 11,
    resizeMode: 'contain',
  },
  video: { alignItems: 'center', paddingVertical: SylvoSpace.oneAndQuarter },
});
