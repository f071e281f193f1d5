/*
 * Defines the buttons that the Wi-Fi page can show at its bottom, one for each kind of action.
 * Each fixes its text and testID and leaves the drawing to ActionButton, which translates the text
 * and turns isEnabled into the isDisabled of Button.
 */
import type { ComponentProps } from 'react';
import { useI18n } from '@/app/i18n/useI18n';
import Button from '@/sylvo/components/button/Button.component';

/**
 * Left out, isEnabled counts as true.
 */
type ActionProps = { isEnabled?: boolean; onPress: () => void };

type ActionButtonProps = ActionProps &
  Pick<ComponentProps<typeof Button>, 'buttonType' | 'status' | 'testID'> & {
    textKey: 'connection.buttonText' | 'connection.buttonDisconnect' | 'connection.buttonTryAgain';
  };

// The one button at the bottom of the page.

export const ConnectDeviceButton = (props: ActionProps) => (
  <ActionButton {...props} textKey="connection.buttonText" testID="connect-device-button" />
);

/**
 * Has the same text as ConnectDeviceButton; the testID tells them apart.
 */
export const ContinueButton = (props: ActionProps) => (
  <ActionButton {...props} textKey="connection.buttonText" testID="continue-button" />
);

/**
 * Disabled means here that the camera is leaving its network, hence the spinner.
 */
export const DisconnectButton = ({ isEnabled = true, onPress }: ActionProps) => (
  <ActionButton
    isEnabled={isEnabled}
    onPress={onPress}
    buttonType="secondary"
    status={isEnabled ? undefined : 'spinning'}
    textKey="connection.buttonDisconnect"
    testID="disconnect-button"
  />
);

export const ReconnectAppToDeviceButton = (props: ActionProps) => (
  <ActionButton {...props} textKey="connection.buttonTryAgain" testID="reconnect-app-to-device-button" />
);

export const TryAgainButton = (props: ActionProps) => (
  <ActionButton {...props} textKey="connection.buttonTryAgain" testID="try-again-button" />
);

/**
 * The defaults also apply when a caller passes undefined.
 */
function ActionButton({ textKey, isEnabled = true, buttonType = 'primary', ...others }: ActionButtonProps) {
  const { text } = useI18n({ text: textKey });
  return <Button {...others} size="large" buttonType={buttonType} isDisabled={!isEnabled} text={text} />;
}
