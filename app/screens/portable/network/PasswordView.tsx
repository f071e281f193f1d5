/*
 * Asks for the password of the chosen network and shows when the camera has refused it. The view
 * keeps no state: text, masking and error come in as props, and edits and presses on the eye go
 * back to the parent. The button below is the parent's too, so the check of the length happens
 * there.
 */
import { StyleSheet, View } from 'react-native';
import { useSpokenMessage } from '@/app/components/hooks/useSpoken';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import Button from '@/sylvo/components/button/Button.component';
import { IconUIHide } from '@/sylvo/components/icons/interface/IconUIHide';
import { IconUIShow } from '@/sylvo/components/icons/interface/IconUIShow';
import { IconCritical } from '@/sylvo/components/icons/utility/IconCritical';
import Input from '@/sylvo/components/input/Input.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { WifiLayoutWithBottomButton } from './WifiLayoutWithBottomButton';
import type { WorkflowViewProps } from './workflowViews';

type PasswordViewProps = WorkflowViewProps & {
  /**
   * Undefined when there is none, as after an attempt to connect.
   */
  password: string | undefined;
  isMasked: boolean;
  /** The camera has refused the last one. */
  isWrong: boolean;
  /**
   * Gets the whole text at each edit; the parent also uses it to end the error.
   */
  onChange: (password: string) => void;
  onEyePress: () => void;
};

export function PasswordView({
  password,
  isMasked,
  isWrong,
  onChange,
  onEyePress,
  ...props
}: PasswordViewProps) {
  const texts = useI18n({ title: 'connection.enterPassword', label: 'connection.password' });
  // An undefined password becomes an empty text, so that the field empties when the parent drops
  // it. The eye lies over the end of the field, and endSpace keeps the typed text from running
  // under it.
  return (
    <WifiLayoutWithBottomButton {...props} testID="password-input-view">
      <View style={styles.form}>
        <Headline level="3" alignment="center">
          {texts.title}
        </Headline>
        <View>
          <Input
            size="large"
            endSpace={SylvoSpace.three}
            label={texts.label}
            value={password ?? ''}
            secureTextEntry={isMasked}
            hasError={isWrong}
            returnKeyType="done"
            testID="password-text"
            onChangeText={onChange}
          />
          <View style={styles.eye}>
            <Button
              buttonStyle="minimal"
              buttonType="subtle"
              accessibilityLabel={OstrelI18n.t(isMasked ? 'labels.showPassword' : 'labels.hidePassword')}
              icon={isMasked ? <IconUIShow /> : <IconUIHide />}
              onPress={onEyePress}
            />
          </View>
        </View>
        {isWrong && <PasswordErrorContent />}
      </View>
    </WifiLayoutWithBottomButton>
  );
}

/**
 * A component of its own because hooks can't be called conditionally: it exists only while the
 * password is wrong, so the message is handed over for speech only then.
 */
function PasswordErrorContent() {
  const { text } = useI18n({ text: 'connection.incorrectPassword' });
  useSpokenMessage(text);
  return (
    <View testID="password-error-content" style={styles.error}>
      <IconCritical color="critical" />
      <Text color="critical" style={styles.errorText}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The eye is placed against the View around the field, not against the page.
 */
const styles = StyleSheet.create({
  form: { width: '100%', gap: SylvoSpace.one, paddingTop: SylvoSpace.one },
  eye: { position: 'absolute', right: 0, bottom: 0 },
  error: { flexDirection: 'row', alignItems: 'center', gap: SylvoSpace.half },
  errorText: { flex: 1 },
});
