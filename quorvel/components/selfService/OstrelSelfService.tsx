/*
 * Shows a support page in a web view and tells it who is asking. useSolvvyConfig turns user and
 * team into a configuration, which a script puts into the page along with handlers that report
 * back by message. Messages from the support page either close the help or set an error, and an
 * error from any source swaps the web view for a screen with other ways to get help. Links that
 * lead elsewhere are handed to the phone.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { opener } from '@/platform/opener';
import { WebView } from '@/platform/webView';
import type { PageMessage } from '@/platform/webView.types';
import { settings } from '@/settings';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { OstrelSelfServiceErrorScreen } from './OstrelSelfServiceErrorScreen';
import { SolvvyUtil } from './SolvvyUtil';
import { isOfSupportPage, staysInSupportPage } from './supportAddresses';
import { type SolvvyConfig, type SupportedUser, useSolvvyConfig } from './useSolvvyConfig';

type OstrelSelfServiceProps = ViewProps &
  SupportedUser & {
    /** Without it, the page's own bar with the close button is hidden. */
    onClose?: () => void;
    /**
     * Told when the error screen shows and which of its options is pressed.
     */
    onEvent?: (name: string) => void;
  };

/** The maker's help centre, which answers for this user and team. */
export function OstrelSelfService({
  userID,
  teamID,
  authToken,
  server,
  onClose,
  onEvent,
  style,
  ...others
}: OstrelSelfServiceProps) {
  const { config, error: configError } = useSolvvyConfig({ userID, teamID, authToken, server });
  // Undefined means no error. Nothing here sets it back, so the error screen stays until the
  // component is mounted anew.
  const [pageError, setPageError] = useState<unknown>();

  function receive({ text, sender }: PageMessage) {
    // Comes before the text is looked at, because frames of other hosts may load in the view as
    // well.
    if (!isOfSupportPage(sender)) return;
    if (text === CLOSE_SUPPORT) {
      onClose?.();
      return;
    }
    const message = parse(text);
    // Text that isn't JSON arrives here as undefined and ends in the warning.
    if (SolvvyUtil.isSolvvyLoadError(message)) setPageError(message.error);
    else console.warn('Unexpected message sent from Solvvy WebView', text);
  }

  // Compares with undefined because the page may report null as its error, and that must count.
  if (configError !== undefined || pageError !== undefined) {
    return (
      <View {...others} style={[styles.container, style]}>
        <OstrelSelfServiceErrorScreen
          userID={userID}
          teamID={teamID}
          onShow={() => onEvent?.('error-screen-shown')}
          onEmailSupportPress={() => onEvent?.('error-screen-email-support')}
          onViewKnowledgeBasePress={() => onEvent?.('error-screen-view-knowledge-base')}
        />
      </View>
    );
  }
  // Still loading: neither a configuration nor an error has come.
  if (!config) return null;

  const script = configurationScript(config);
  return (
    <View {...others} style={[styles.container, style]}>
      <View style={[styles.page, !onClose && styles.hiddenTopBar]}>
        <WebView
          // A page that is open already would never hear of another team.
          key={script}
          address={settings.supportPage}
          script={script}
          mayLoad={loadOrHandOver}
          onMessage={receive}
          onError={() => setPageError('webview-error')}
        />
      </View>
    </View>
  );
}

/**
 * Shared by the script that sends it and by receive, which takes only an exact match.
 */
const CLOSE_SUPPORT = 'close-support';

/**
 * The configuration goes in as JSON, which quotes and escapes its texts, so a quotation mark in
 * one can't break the script.
 */
function configurationScript(config: SolvvyConfig): string {
  return `
    window.solvvy = {
      native: {
        loadErrorHandler: {
          handle: function (error) { window.ReactNativeWebView.postMessage(JSON.stringify(error)); }
        },
        exitHandler: {
          handle: function () { window.ReactNativeWebView.postMessage('${CLOSE_SUPPORT}'); }
        }
      }
    };
    window.SolvvyConfig = ${JSON.stringify(config)};
    true;`;
}

/** Links to anywhere else open in the browser, or in the app that they are meant for. */
function loadOrHandOver(address: string): boolean {
  if (staysInSupportPage(address)) return true;
  // Not awaited, as the web view needs its answer at once. A refusal only leaves a warning.
  opener.open(address).catch(() => console.warn('No app on this phone opens a link of the support page'));
  return false;
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // JSON.parse never returns undefined itself, so this can't be mistaken for a message.
    return undefined;
  }
}

/**
 * The negative margin pushes the page's top 35 points out of the container, whose hidden overflow
 * cuts them off.
 */
const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  page: { flex: 1, backgroundColor: ColorsLight.bgLevel0 },
  hiddenTopBar: { marginTop: -35 },
});
