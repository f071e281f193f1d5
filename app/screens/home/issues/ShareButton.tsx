/*
 * Shows a button that has its text made by the caller on a press and hands it to shareText.
 */
import type { ComponentProps } from 'react';
import { OstrelButton } from '@/app/components/info/OstrelButton';
import { type SharedText, shareText } from './shareText';

type ButtonProps = ComponentProps<typeof OstrelButton>;

type ShareButtonProps = {
  buttonTitle: string;
  buttonType: ButtonProps['type'];
  containerStyle?: ButtonProps['containerStyle'];
  generateShareTitleAndMessage: () => SharedText;
  loggingCallback?: () => void;
};

export function ShareButton({
  buttonTitle,
  buttonType,
  containerStyle,
  generateShareTitleAndMessage,
  loggingCallback,
}: ShareButtonProps) {
  // Making the text only now keeps it current, however long ago the button was rendered. The
  // logging callback runs before sharing starts, so it tells of the press and not of a completed
  // share.
  function share() {
    const text = generateShareTitleAndMessage();
    loggingCallback?.();
    shareText(text);
  }

  return (
    <OstrelButton
      testID="share-issues-button"
      title={buttonTitle}
      type={buttonType}
      containerStyle={containerStyle}
      onPress={share}
    />
  );
}
