import { HttpResponse } from 'msw';

/**
 * Where a person lets the cloud stream to their YouTube account, or doesn't. The real pages tell that to the cloud
 * as well as to the app; this one speaks only to the app, so the cloud listens in.
 */
export function googlePage(accountId: string, onAllow: () => void): Response {
  const allowed = JSON.stringify({ success: true, id: accountId });
  const declined = JSON.stringify({ errorMessage: 'access_denied' });
  function listen({ data }: MessageEvent<unknown>) {
    if (data !== allowed) return;
    window.removeEventListener('message', listen);
    onAllow();
  }
  window.addEventListener('message', listen);

  return HttpResponse.html(`<!doctype html>
    <meta name="viewport" content="width=device-width">
    <title>Sign in with Google</title>
    <style>
      body { margin: 48px 24px; font: 16px/1.5 system-ui, sans-serif; text-align: center; }
      button { min-height: 48px; margin: 8px; padding: 0 24px; font: inherit; }
    </style>
    <h1>YouTube</h1>
    <p>Veyra wants to stream to your account.</p>
    <button id="decline">Cancel</button>
    <button id="allow">Allow</button>
    <script>
      decline.onclick = () => ReactNativeWebView.postMessage(${JSON.stringify(declined)});
      allow.onclick = () => ReactNativeWebView.postMessage(${JSON.stringify(allowed)});
    </script>`);
}
