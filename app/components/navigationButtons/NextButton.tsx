/*
 * Draws a button with a forward arrow on its right that leads to the next step. A press runs the
 * caller's handler if there is one and otherwise opens the given route.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { assert } from '@/app/state/assert';
import { openRoute } from '@/app/state/navigation/openRoute';
import type { PlainRouteName } from '@/app/state/navigation/routeParameters';
import Button from '@/sylvo/components/button/Button.component';
import { IconUINavigationForward } from '@/sylvo/components/icons/interface/IconUINavigationForward';

type NextButtonProps = Pick<
  ComponentProps<typeof Button>,
  'buttonStyle' | 'buttonType' | 'size' | 'text' | 'isDisabled'
> & {
  hideIcon?: boolean;
  /**
   * Used only when there is no onPress.
   */
  navigationScreenKey?: PlainRouteName;
  /** Takes the place of the navigation. */
  onPress?: () => void;
};

export function NextButton({
  isDisabled,
  buttonStyle = 'minimal',
  buttonType = 'secondary',
  hideIcon = false,
  text,
  size,
  navigationScreenKey,
  onPress,
}: NextButtonProps) {
  const navigation = useNavigation();

  // The requirement is checked on the press and not while drawing, so a button with neither a
  // handler nor a route still appears and shows the mistake only when it is used.
  function goOn() {
    assert(
      onPress || navigationScreenKey,
      'NextButton requires either an onPress callback or navigation route',
    );
    // The handler wins if both are given. The second condition also narrows the optional route to
    // a defined one for openRoute.
    if (onPress) onPress();
    else if (navigationScreenKey) openRoute(navigation, navigationScreenKey);
  }

  return (
    <Button
      isDisabled={isDisabled}
      accessibilityLabel={text ? undefined : OstrelI18n.t('labels.next')}
      buttonStyle={buttonStyle}
      buttonType={buttonType}
      size={size}
      text={text}
      icon={hideIcon ? undefined : <IconUINavigationForward />}
      iconAlignment="right"
      style={buttonType === 'primary' && styles.primary}
      onPress={goOn}
    />
  );
}

/**
 * Only the primary type gets this width. For the others the style is false, which React Native
 * ignores.
 */
const styles = StyleSheet.create({ primary: { width: 128 } });
