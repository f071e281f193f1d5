import { uniquifyUrl } from '@/app/state/urls';
import { withTimeout } from '@/platform/withTimeout';

type NewerPicture = {
  sourceUrl: string;
  modifiedAfterMs: number;
  checkEveryMs: number;
  answerLimitMs: number;
  /** Gets the address that gave the newer picture. */
  onFound: (url: string) => void;
  onFailed: () => void;
};

type Answer = 'newer' | 'old' | 'none';

/**
 * Asks for a picture until the server has one from after the given time. A server that doesn't tell the age of
 * its pictures counts as having one. Gives a function that ends the wait.
 */
export function waitForNewerPicture(picture: NewerPicture): () => void {
  const timer = setInterval(check, picture.checkEveryMs);
  let isOver = false;
  let request: AbortController | null = null;
  check();
  return end;

  function end() {
    isOver = true;
    clearInterval(timer);
    request?.abort();
  }

  async function check() {
    // A camera that is slow to answer isn't asked again meanwhile.
    if (request) return;
    request = new AbortController();
    const url = uniquifyUrl(picture.sourceUrl);
    const answer = await ask(url, request.signal);
    // The headers told enough. The picture itself needn't come.
    request.abort();
    request = null;

    if (isOver || answer === 'old') return;
    end();
    if (answer === 'newer') picture.onFound(url);
    else picture.onFailed();
  }

  async function ask(url: string, signal: AbortSignal): Promise<Answer> {
    try {
      const pendingReply = fetch(url, { signal });
      const reply = await withTimeout(pendingReply, picture.answerLimitMs, () => new Error('No answer'));
      const modifiedAtMs = Date.parse(reply.headers.get('Last-Modified') ?? '');
      return reply.ok && modifiedAtMs <= picture.modifiedAfterMs ? 'old' : 'newer';
    } catch {
      return 'none';
    }
  }
}
