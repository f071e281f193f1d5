/*
 * Shows a message that the support page can't be reached, with two ways out: an email to support
 * that is already filled in, and the knowledge base. The screen holds no state of its own; it
 * reports its appearance and the presses through callbacks. Both options are the same component,
 * which reports the press, hands its link to `opener`, and shows a toast if opening fails. That
 * toast is raised by an id, which must be the one given to the messenger at the bottom of the
 * screen.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { opener } from '@/platform/opener';
import { type SelfServiceText, selfServiceText } from '@/quorvel/components/texts/texts';
import { settings } from '@/settings';
import Button, { type ButtonProps } from '@/sylvo/components/button/Button.component';
import { IconWiFiWarning } from '@/sylvo/components/icons/device/IconWiFiWarning';
import ToastMessenger from '@/sylvo/components/notifications/toast/ToastMessenger.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import { useColors } from '@/sylvo/components/theme/theme';
import { supportEmailLink } from './supportEmailLink';

export const OstrelSelfServiceErrorScreenTestID = {
  errorMessage: 'OstrelSelfServiceErrorScreen_ErrorMessage',
  emailSupportButton: 'OstrelSelfServiceErrorScreen_EmailSupportButton',
  viewKnowledgeBaseButton: 'OstrelSelfServiceErrorScreen_ViewKnowledgeBaseButton',
} as const;

type OstrelSelfServiceErrorScreenProps = {
  userID: string;
  teamID: string;
  onShow: () => void;
  onEmailSupportPress: () => void;
  onViewKnowledgeBasePress: () => void;
};

/** Other ways to get help while the support page can't be reached. */
export function OstrelSelfServiceErrorScreen({
  userID,
  teamID,
  onShow,
  onEmailSupportPress,
  onViewKnowledgeBasePress,
}: OstrelSelfServiceErrorScreenProps) {
  const { bgLevel0 } = useColors();
  const insets = useSafeAreaInsets();

  // An effect event calls the latest `onShow`, so the effect can keep its empty dependency list:
  // the report is made when the screen mounts, not again whenever the parent passes a new
  // function.
  const reportShown = useEffectEvent(onShow);
  useEffect(() => reportShown(), []);

  return (
    <View style={[styles.screen, { backgroundColor: bgLevel0 }]}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + SylvoSpace.half }]}
      >
        <View style={styles.message}>
          <IconWiFiWarning size="large" />
          <Headline level="3" alignment="center" testID={OstrelSelfServiceErrorScreenTestID.errorMessage}>
            {selfServiceText('errorMessage')}
          </Headline>
        </View>
        <SupportOptionLink
          text="emailOstrelSupport"
          link={supportEmailLink(userID, teamID)}
          failureText="unableToEmailOstrelSupport"
          onPress={onEmailSupportPress}
          testID={OstrelSelfServiceErrorScreenTestID.emailSupportButton}
        />
        <SupportOptionLink
          text="viewKnowledgeBase"
          buttonStyle="minimal"
          link={settings.supportSite}
          failureText="unableToViewKnowledgeBase"
          onPress={onViewKnowledgeBasePress}
          testID={OstrelSelfServiceErrorScreenTestID.viewKnowledgeBaseButton}
        />
      </ScrollView>
      <ToastMessenger id={MESSENGER_ID} />
    </View>
  );
}

type SupportOptionLinkProps = Pick<ButtonProps, 'buttonStyle' | 'testID'> & {
  text: SelfServiceText;
  link: string;
  failureText: SelfServiceText;
  onPress: () => void;
};

function SupportOptionLink({ text, link, failureText, onPress, ...others }: SupportOptionLinkProps) {
  function open() {
    // Comes before the attempt to open, so a press is reported even when no app can handle the
    // link.
    onPress();
    // Nothing awaits this promise, so a rejection has to be caught here; otherwise the user would
    // press and see nothing happen.
    opener.open(link).catch(() => {
      ToastMessenger.show({ type: 'warning', text: selfServiceText(failureText) }, MESSENGER_ID);
    });
  }
  return (
    <Button
      {...others}
      buttonType="subtle"
      space={['halfBottom']}
      text={selfServiceText(text)}
      onPress={open}
    />
  );
}

const MESSENGER_ID = 'self-service-error-toast';

/**
 * The content is at least as high as the scroll view and the message takes what the buttons leave,
 * so the buttons sit at the bottom, yet everything scrolls on a low screen. The width limit
 * includes the side padding, which leaves at most 500 for the content itself.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: {
    flexGrow: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 500 + 2 * SylvoSpace.three,
    paddingHorizontal: SylvoSpace.three,
  },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SylvoSpace.half },
});
