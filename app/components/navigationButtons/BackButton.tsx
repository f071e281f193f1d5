import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { openRoute } from '@/app/state/navigation/openRoute';
import type { PlainRouteName } from '@/app/state/navigation/routeParameters';
import { alert } from '@/platform/alert';
import Button from '@/sylvo/components/button/Button.component';
import { IconUINavigationBack } from '@/sylvo/components/icons/interface/IconUINavigationBack';

type BackButtonProps = Pick<
  ComponentProps<typeof Button>,
  'buttonStyle' | 'buttonType' | 'size' | 'text' | 'testID'
> & {
  /** Asks first whether the changes may be lost. */
  confirm?: boolean;
  hideIcon?: boolean;
  /** Keeps the space around the icon that a button with a text has. */
  overrideIconOnlyPadding?: boolean;
  /** Where to go, instead of to the previous screen. */
  navigationScreenKey?: PlainRouteName;
  /** Takes the place of all navigation. */
  onPress?: () => void;
};

export function BackButton({
  confirm = false,
  buttonStyle = 'minimal',
  buttonType = 'secondary',
  hideIcon = false,
  text,
  size,
  overrideIconOnlyPadding = false,
  navigationScreenKey,
  testID = 'back-button',
  onPress,
}: BackButtonProps) {
  const navigation = useNavigation();
  const { title, message, yes, no } = useI18n({
    title: 'buttons.backButton.discardAlert',
    message: 'buttons.backButton.discardAlertPrompt',
    yes: 'buttons.backButton.confirmYes',
    no: 'buttons.backButton.confirmNo',
  });

  function goBack() {
    if (onPress) onPress();
    else if (navigationScreenKey) openRoute(navigation, navigationScreenKey);
    else navigation.goBack();
  }

  function askToGoBack() {
    alert.show({
      title,
      message,
      buttons: [
        { text: no, style: 'default' },
        // The changes may have been saved meanwhile, and the screen have closed.
        { text: yes, style: 'destructive', onPress: () => navigation.isFocused() && goBack() },
      ],
    });
  }

  return (
    <Button
      testID={testID}
      accessibilityLabel={text ? undefined : OstrelI18n.t('labels.back')}
      buttonStyle={buttonStyle}
      buttonType={buttonType}
      size={size}
      icon={hideIcon ? undefined : <IconUINavigationBack />}
      text={text || (overrideIconOnlyPadding ? ' ' : undefined)}
      onPress={confirm ? askToGoBack : goBack}
    />
  );
}
