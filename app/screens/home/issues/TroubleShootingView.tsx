/*
 * Lays out one page of advice: an optional picture, a headline and a text as the content, and one
 * or two buttons handed to the surrounding layout. It keeps no state and reads nothing from the
 * store; texts, picture and press handlers all arrive as props, so the caller decides what a press
 * does.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import Button from '@/sylvo/components/button/Button.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';

type TroubleShootingViewProps = {
  title: string;
  details: string;
  /**
   * Without a picture the headline comes first, and no space is held for one.
   */
  image?: ImageSourcePropType;
  primaryActionTitle: string;
  onPrimaryAction: () => void;
  /**
   * Works only as a pair with onSecondaryAction: if either is missing, the second button is left
   * out and the primary one stands alone.
   */
  secondaryActionTitle?: string;
  onSecondaryAction?: () => void;
};

/** A page with one piece of advice, and what can be done about it. */
export function TroubleShootingView({
  title,
  details,
  image,
  primaryActionTitle,
  onPrimaryAction,
  secondaryActionTitle,
  onSecondaryAction,
}: TroubleShootingViewProps) {
  return (
    <LayoutWithBottomButton
      testID="troubleshooting-view"
      primaryButton={
        <Button
          testID="primary-button"
          buttonType="primary"
          size="large"
          text={primaryActionTitle}
          onPress={onPrimaryAction}
        />
      }
      secondaryButton={
        secondaryActionTitle &&
        onSecondaryAction && (
          <Button
            testID="secondary-button"
            buttonStyle="minimal"
            buttonType="subtle"
            size="large"
            text={secondaryActionTitle}
            onPress={onSecondaryAction}
          />
        )
      }
    >
      {image && (
        <Image testID="troubleshooting-image" source={image} resizeMode="contain" style={styles.image} />
      )}
      <Headline testID="troubleshooting-title" level="3" alignment="center" style={styles.title}>
        {title}
      </Headline>
      <Text testID="troubleshooting-details" alignment="center" style={styles.details}>
        {details}
      </Text>
    </LayoutWithBottomButton>
  );
}

/**
 * The picture gets a fixed box, and "contain" fits it inside uncropped: a square one of 400 by 400
 * is drawn at 100 by 100.
 */
const styles = StyleSheet.create({
  image: { width: 200, height: 100, marginTop: SylvoSpace.one },
  title: { marginTop: SylvoSpace.two },
  details: { marginTop: SylvoSpace.one },
});
