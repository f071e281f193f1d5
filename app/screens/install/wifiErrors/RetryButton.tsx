/*
 * Runs a retry and locks its button until the promise of that retry ends.
 */
import { useState } from 'react';
import Button from '@/sylvo/components/button/Button.component';

type RetryButtonProps = { text: string; testID: string; onPress: () => void | Promise<void> };

/** Is busy as long as the retry lasts, if that tells. */
export function RetryButton({ text, testID, onPress }: RetryButtonProps) {
  const [isBusy, setIsBusy] = useState(false);

  function retry() {
    const retrying = onPress();
    // Without a promise nothing would tell when to stop, and the button would stay locked.
    if (!retrying) return;
    setIsBusy(true);
    // Runs after a failure too, so that people can try once more.
    retrying.finally(() => setIsBusy(false));
  }

  return (
    <Button
      size="large"
      text={text}
      testID={testID}
      status={isBusy ? 'spinning' : undefined}
      isDisabled={isBusy}
      staysReadable
      onPress={retry}
    />
  );
}
