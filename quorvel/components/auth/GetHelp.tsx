/*
 * Draws the log-in help as a modal page: a back button, a form that asks for a password reset, and
 * written answers to questions about email. It keeps no state of its own. The typed address, the
 * progress of the reset and whether the page is open come in as props, and each action goes out
 * through a callback, so nothing changes here until the parent passes new props.
 */
import type { ReactNode } from 'react';
import { Image, KeyboardAvoidingView, Modal, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import logomark from '@/assets/logomark.png';
import { authText } from '@/quorvel/components/texts/texts';
import Button from '@/sylvo/components/button/Button.component';
import Divider from '@/sylvo/components/divider/Divider.component';
import Input from '@/sylvo/components/input/Input.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { LoginBackground } from './LoginBackground';
import { OstrelAuthTestID } from './OstrelAuthTestID';

type GetHelpProps = {
  isVisible: boolean;
  onBackButtonPress: () => void;
  username: string;
  /**
   * Gets the text exactly as typed, blanks included. The parent has to hand it back as username,
   * or the field won't keep what was typed.
   */
  onUsernameUpdated: (username: string) => void;
  /**
   * While true, the reset and back buttons are disabled and the reset button's text tells of the
   * progress, so a second request can't be started from here.
   */
  isResettingPassword: boolean;
  /**
   * Called without the address, so the handler takes it from the state behind username. That is
   * never blank at this point, because a username such as two spaces disables the button, but it
   * may still have blanks around it.
   */
  onResetPasswordClicked: () => void;
  /** In front of the page. What the screen below shows can't be seen from here. */
  children?: ReactNode;
};

/** Covers the log-in form with a password reset and answers about the email of the user's account. */
export function GetHelp({
  isVisible,
  onBackButtonPress,
  username,
  onUsernameUpdated,
  isResettingPassword,
  onResetPasswordClicked,
  children,
}: GetHelpProps) {
  // The modal reaches below the status and navigation bars, so the page pads itself by their
  // heights to keep the back button and the panel clear of them.
  const insets = useSafeAreaInsets();

  // Android's back button arrives through onRequestClose and takes the same way out as the button
  // on the page. Because the scroll view lets handled taps through, one tap on the reset button
  // works while the keyboard is open, instead of only closing it.
  return (
    <Modal
      visible={isVisible}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={onBackButtonPress}
    >
      <LoginBackground style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <Button
          buttonType="secondary"
          buttonStyle="minimal"
          isBlock={false}
          text={authText('back')}
          isDisabled={isResettingPassword}
          onPress={onBackButtonPress}
        />
        <Image source={logomark} style={styles.logo} />
        <KeyboardAvoidingView behavior="padding" style={styles.panelArea}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            style={styles.panel}
            contentContainerStyle={styles.panelContent}
          >
            <Headline level="1">{authText('loginHelp')}</Headline>
            <Headline level="2">{authText('passwordReset')}</Headline>
            <Input
              label={authText('email')}
              value={username}
              onChangeText={onUsernameUpdated}
              keyboardType="email-address"
              testID={OstrelAuthTestID.resetPasswordUsernameInput}
            />
            <Button
              text={authText(isResettingPassword ? 'resettingPassword' : 'sendPasswordReset')}
              isDisabled={!username.trim() || isResettingPassword}
              staysReadable={isResettingPassword}
              onPress={onResetPasswordClicked}
              testID={OstrelAuthTestID.resetPasswordButton}
            />
            <Divider />
            <Headline level="2">{authText('emailHelp')}</Headline>
            <Question title={authText('notSureTitle')} answer={authText('notSureDesc')} />
            <Question
              title={authText('stillHavingTroubleTitle')}
              answer={authText('stillHavingTroubleDesc')}
            />
            <Question title={authText('didntReceiveTitle')} answer={authText('didntReceiveDesc')} />
          </ScrollView>
        </KeyboardAvoidingView>
      </LoginBackground>
      {children}
    </Modal>
  );
}

function Question({ title, answer }: { title: string; answer: string }) {
  return (
    <View>
      <Text level="large" color="contrast">
        {title}
      </Text>
      <Text color="contrast">{answer}</Text>
    </View>
  );
}

/**
 * A flexGrow of 0 lets the panel be only as tall as its content, where a scroll view would
 * otherwise fill the area; longer content scrolls. On a screen 800 wide the panel stops at 400 and
 * is centred.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: SylvoSpace.oneAndQuarter },
  logo: { alignSelf: 'center', width: 50, height: 50, marginBottom: 18 },
  panelArea: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 400, marginBottom: 90 },
  panel: { flexGrow: 0, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.21)' },
  panelContent: { gap: SylvoSpace.one, padding: SylvoSpace.one, paddingBottom: SylvoSpace.two },
});
