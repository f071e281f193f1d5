import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { backKey } from '@/platform/backKey';

export type WifiLayoutProps = {
  children?: ReactNode;
  /** Of Android's back key. */
  onBackPress: () => void;
  primaryButton?: ReactNode;
  testID?: string;
};

export function WifiLayoutWithBottomButton({
  children,
  onBackPress,
  primaryButton,
  testID = 'outer-layout',
}: WifiLayoutProps) {
  const isFocused = useIsFocused();
  const goBack = useEffectEvent(() => {
    onBackPress();
    return true;
  });
  useEffect(() => {
    if (isFocused) return backKey.subscribe(() => goBack());
  }, [isFocused]);

  return (
    <LayoutWithBottomButton testID={testID} primaryButton={primaryButton}>
      {children}
    </LayoutWithBottomButton>
  );
}
