/*
 * Wraps the common layout with a button at the bottom and ties Android's back key to the handler
 * of the page, so that each view built on it handles that key.
 */
import type { ReactNode } from 'react';
import { useBackKey } from '@/app/components/hooks/useBackKey';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';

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
  useBackKey(onBackPress);
  return (
    <LayoutWithBottomButton testID={testID} primaryButton={primaryButton}>
      {children}
    </LayoutWithBottomButton>
  );
}
