import { getErrorMessage, logError } from '@/app/logging/logging';
import { opener } from '@/platform/opener';

/** A phrase of the instruction at a position, which opens a page. */
export type LinkedPhrase = { text: string; index: number; onPress: () => void };

export function createLinkedActionText(text: string, url: string, index: number): LinkedPhrase {
  return {
    text,
    index,
    onPress() {
      opener.open(url).catch(error => {
        logError(`Action text linking error: ${getErrorMessage(error)}`, 'InstructionsActionText::onPress');
      });
    },
  };
}
