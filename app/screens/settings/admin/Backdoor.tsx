import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles, fontWeight } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useSpokenChanges } from '@/app/components/hooks/useSpoken';
import { Toast } from '@/app/components/Toast';
import { doBackdoor, loadUserData } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { getUser } from '@/app/state/selectors/user';
import { os } from '@/platform/os';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import Input from '@/sylvo/components/input/Input.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** Signs an administrator in as the user whom they help. */
export function Backdoor() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const user = useAppSelector(getUser);
  const [userId, setUserId] = useState('');
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [status, setStatus] = useState('');
  const [isRunning, setIsRunning] = useState(false);
  const texts = useI18n({
    userId: 'settings.backdoor.backdoorUserID',
    email: 'settings.backdoor.adminEmail',
    password: 'settings.backdoor.adminPassword',
    signIn: 'settings.backdoor.backdoorIn',
    signingIn: 'settings.backdoor.backdooringIn',
    notComplete: 'settings.backdoor.fieldsNotComplete',
    noUser: 'settings.backdoor.noAuthFailed',
    success: 'settings.backdoor.backdoorSuccess',
    failure: 'settings.backdoor.authFailed',
  });

  useSpokenChanges(status);

  function signIn() {
    if (!userId || !email || !password) {
      setStatus(texts.notComplete);
      return;
    }
    if (!user?.token) {
      setStatus(texts.noUser);
      return;
    }
    const end = (outcome: string) => {
      setStatus(outcome);
      setIsRunning(false);
    };
    setStatus('');
    setIsRunning(true);
    const onSuccess = () => {
      end(texts.success);
      // The page stays open for whoever uses the app next.
      setPassword('');
      // From now on everything is done in the other user's name.
      if (!navigation.isFocused()) {
        Toast.show({ text: texts.success, position: 'top', mode: 'success', duration: 0 });
      }
      // Any earlier it would load what the administrator sees.
      dispatch(loadUserData());
    };
    dispatch(doBackdoor(user.token, userId, email, password, onSuccess, () => end(texts.failure)));
  }

  return (
    <EnvironmentProvider envOverride="light">
      <KeyboardAvoidingView
        style={styles.page}
        behavior="padding"
        enabled={os.name === 'ios'}
        keyboardVerticalOffset={100}
      >
        <SafeAreaView edges={['left', 'right']} style={styles.page}>
          <ScrollView
            contentContainerStyle={[AppStyles.readableWidth, styles.content]}
            keyboardShouldPersistTaps="handled"
          >
            <Input label={texts.userId} value={userId} onChangeText={setUserId} />
            <Input label={texts.email} value={email} onChangeText={setEmail} keyboardType="email-address" />
            <Input label={texts.password} value={password} onChangeText={setPassword} secureTextEntry />
            <Button
              size="medium"
              buttonType="primary"
              text={isRunning ? texts.signingIn : texts.signIn}
              isDisabled={isRunning}
              onPress={signIn}
            />
            <Text alignment="center" style={styles.status}>
              {status}
            </Text>
          </ScrollView>
        </SafeAreaView>
      </KeyboardAvoidingView>
    </EnvironmentProvider>
  );
}

export const BackdoorOptions = () => ({ tabBarLabel: OstrelI18n.t('settings.backdoor.backdoor') });

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorsLight.bgLevel0 },
  content: { gap: SylvoSpace.one, padding: SylvoSpace.one },
  status: { fontSize: 18, fontWeight: fontWeight.semibold },
});
