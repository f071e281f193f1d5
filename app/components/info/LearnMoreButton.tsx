/*
 * Shows a translated button that hands its link, unchanged, to the phone's opener. The press
 * doesn't wait for the result: a rejected promise is caught and dropped, so the button shows no
 * error.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useI18n } from '@/app/i18n/useI18n';
import { opener } from '@/platform/opener';
import Button from '@/sylvo/components/button/Button.component';

type LearnMoreButtonProps = {
  learnMoreLink: string;
  containerStyle?: StyleProp<ViewStyle>;
};

export function LearnMoreButton({ learnMoreLink, containerStyle }: LearnMoreButtonProps) {
  const texts = useI18n({ learnMore: 'buttons.learnMoreButton.learnMore' });
  return (
    <Button
      buttonType="subtle"
      text={texts.learnMore}
      testID="info-learn-more-button"
      style={containerStyle}
      onPress={() => {
        // A phone that can't open the link stays where it is.
        opener.open(learnMoreLink).catch(() => {});
      }}
    />
  );
}
