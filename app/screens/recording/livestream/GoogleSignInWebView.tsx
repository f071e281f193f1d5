import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { LoadingContainer } from '@/app/components/layout/LoadingContainer';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import {
  youTubeSignInWebViewCancelled,
  youTubeSignInWebViewComplete,
  youTubeSignInWebViewError,
} from '@/app/connectivity';
import { logWarn } from '@/app/logging/logging';
import type { ModalRoutes } from '@/app/state/navigation/routes';
import { getBaseUrl } from '@/app/state/selectors/cloudAddress';
import { getAuthToken } from '@/app/state/selectors/session';
import { WebView } from '@/platform/webView';
import type { PageMessage } from '@/platform/webView.types';
import Colors from '@/sylvo/components/colors/Colors';

/** How the cloud's page ended. */
type Outcome = { success?: unknown; id?: string; errorMessage?: string };

/** Google refuses to let anybody sign in from what it knows as a part of an app. */
const DESKTOP_BROWSER = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10.13; rv:61.0) Gecko/20100101 Firefox/61.0';

/** Where Android users link a YouTube account: a page of the cloud, which leads to Google's and back. */
export function GoogleSignInWebView({
  navigation,
  route,
}: ScreenProps<typeof ModalRoutes.GOOGLE_SIGNIN_WEBVIEW>) {
  const { schoolId } = route.params;
  const dispatch = useAppDispatch();
  const baseUrl = useAppSelector(getBaseUrl);
  const token = useAppSelector(getAuthToken);
  const [isLoading, setIsLoading] = useState(true);

  function end({ success, id = '', errorMessage }: Outcome) {
    // The first outcome closes the page, which can go on talking until it has left the screen.
    if (!navigation.isFocused()) return;
    if (success) dispatch(youTubeSignInWebViewComplete(id, schoolId));
    else if (errorMessage === 'access_denied') dispatch(youTubeSignInWebViewCancelled());
    else dispatch(youTubeSignInWebViewError(errorMessage, schoolId));
  }

  function receive({ text, sender }: PageMessage) {
    // Google's pages are in the view as well, and whatever they lead to.
    if (originOf(sender) !== originOf(baseUrl)) return;
    const outcome = parse(text);
    if (outcome) end(outcome);
  }

  return (
    <View style={styles.screen}>
      <OstrelStatusBar contentType="transparent" />
      <SafeAreaView style={styles.page}>
        <WebView
          address={`${baseUrl}livestreaming/googleauth/authorize?schoolId=${encodeURIComponent(schoolId)}&exchangeForToken=true`}
          headers={{ 'User-Agent': DESKTOP_BROWSER, ...(token && { 'ostrel-authtoken': token }) }}
          ignoresCache
          onMessage={receive}
          onLoad={() => setIsLoading(false)}
          onError={errorMessage => end({ errorMessage })}
        />
      </SafeAreaView>
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <LoadingContainer loading />
        </View>
      )}
    </View>
  );
}

function originOf(address: string): string | null {
  return URL.canParse(address) ? new URL(address).origin : null;
}

function parse(text: string): Outcome | null {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    logWarn('The sign-in page sent something else than JSON', 'GoogleSignInWebView');
    return null;
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.leBgLevel0 },
  page: { flex: 1 },
});
