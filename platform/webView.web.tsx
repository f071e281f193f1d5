import { useEffect, useEffectEvent, useRef } from 'react';
import type { WebViewProps } from './webView.types';

/**
 * A frame. Browsers let nobody follow where another site's frame goes, so `mayLoad` is never asked, nor run a
 * script in it. The page gets the script as a message, and sends its own with `parent.postMessage(text, '*')`.
 */
export function WebView({ address, script, onMessage, onError }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const { hostname, origin } = new URL(address);

  const receive = useEffectEvent(({ source, data, origin: sender }: MessageEvent<unknown>) => {
    // Browser extensions and other frames talk to this window as well.
    if (source !== frame.current?.contentWindow || typeof data !== 'string') return;
    onMessage({ text: data, sender });
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  // To a frame, the browser's own error page is a page like any other.
  const reportFailure = useEffectEvent((error: Error) => onError(error.message));
  useEffect(() => {
    const attempt = new AbortController();
    fetch(address, { method: 'HEAD', mode: 'no-cors', signal: attempt.signal }).catch(error => {
      if (!attempt.signal.aborted) reportFailure(error);
    });
    return () => attempt.abort();
  }, [address]);

  return (
    <iframe
      ref={frame}
      src={address}
      title={hostname}
      onLoad={() => script && frame.current?.contentWindow?.postMessage(script, origin)}
      style={{ width: '100%', height: '100%', border: 0 }}
    />
  );
}
