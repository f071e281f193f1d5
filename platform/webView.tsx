import { WebView as NativeWebView } from 'react-native-webview';
import type { WebViewProps } from './webView.types';

/** A web page that fills its parent. */
export function WebView({ address, script, mayLoad = anywhere, onMessage, onError }: WebViewProps) {
  return (
    <NativeWebView
      source={{ uri: address }}
      injectedJavaScript={script}
      // What isn't on this list goes to other apps before anybody is asked.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
      onMessage={({ nativeEvent }) => onMessage({ text: nativeEvent.data, sender: nativeEvent.url })}
      onError={({ nativeEvent }) => onError(nativeEvent.description)}
    />
  );
}

const anywhere = () => true;
