import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { WebViewProps } from './webView.types';

/**
 * A frame. Browsers let nobody follow where another site's frame goes, so `mayLoad` is never asked, nor run a
 * script in it. The page gets the script as a message, and sends its own with `parent.postMessage(text, '*')`.
 *
 * No frame can send headers either. A page that needs them is fetched, and shown apart from the app and its
 * storage; it finds `ReactNativeWebView` as on phones.
 */
export function WebView({ address, headers, script, onMessage, onLoad, onError }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [fetchedPage, setFetchedPage] = useState<string>();
  const { hostname, origin } = new URL(address);
  const isFetched = headers !== undefined;

  const receive = useEffectEvent(({ source, data, origin: sender }: MessageEvent<unknown>) => {
    // Browser extensions and other frames talk to this window as well.
    if (source !== frame.current?.contentWindow || typeof data !== 'string') return;
    onMessage({ text: data, sender: isFetched ? address : sender });
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  const ask = useEffectEvent(async (signal: AbortSignal) => {
    try {
      // To a frame, the browser's own error page is a page like any other.
      if (!isFetched) return await fetch(address, { method: 'HEAD', mode: 'no-cors', signal });
      const page = await fetch(address, { headers, signal }).then(response => response.text());
      if (!signal.aborted) setFetchedPage(messenger + page);
    } catch (error) {
      if (!signal.aborted) onError(String(error));
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another address is another page.
  useEffect(() => {
    const attempt = new AbortController();
    ask(attempt.signal);
    return () => attempt.abort();
  }, [address]);

  function load() {
    if (script) frame.current?.contentWindow?.postMessage(script, isFetched ? '*' : origin);
    onLoad?.();
  }

  const style = { width: '100%', height: '100%', border: 0 };
  if (!isFetched) return <iframe ref={frame} src={address} title={hostname} onLoad={load} style={style} />;
  if (fetchedPage === undefined) return null;
  return (
    <iframe
      ref={frame}
      srcDoc={fetchedPage}
      sandbox="allow-scripts allow-forms"
      title={hostname}
      onLoad={load}
      style={style}
    />
  );
}

const messenger =
  '<script>window.ReactNativeWebView = { postMessage: text => parent.postMessage(text, "*") };</script>';
