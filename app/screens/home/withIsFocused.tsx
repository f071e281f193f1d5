import { useIsFocused } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { asWrapper } from '@/app/components/screen/asWrapper';

export type Focus = { isFocused: boolean };

/** Tells a screen whether it is the one in front. */
export function withIsFocused<Props extends object>(WrappedScreen: ComponentType<Props & Focus>) {
  function ScreenWithIsFocused(props: Props) {
    return <WrappedScreen {...props} isFocused={useIsFocused()} />;
  }

  return asWrapper('withIsFocused', ScreenWithIsFocused, WrappedScreen);
}
