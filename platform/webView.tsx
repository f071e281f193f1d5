import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './webView.types';

/** A web page that fills its parent. */
export function WebView({
  address,
  headers,
  ignoresCache = false,
  script,
  mayLoad = anywhere,
  onMessage,
  onLoad,
  onError,
}: WebViewProps) {
  return (
    <NativeWebView
      source={{ uri: address, headers }}
      cacheEnabled={!ignoresCache}
      injectedJavaScript={script}
      // What isn't on this list goes to other apps before anybody is asked.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
      onMessage={({ nativeEvent }) => onMessage({ text: nativeEvent.data, sender: nativeEvent.url })}
      onLoad={onLoad}
      onError={({ nativeEvent }) => onError(nativeEvent.description)}
    />
  );
}

const anywhere = () => true;
