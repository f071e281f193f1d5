/*
 * Draws a log-in form and holds what is typed into it: username, password, server and, for support
 * staff, the ID of another user. With each draw these values go to useOstrelLogin, which talks to
 * the server and gives back the progress, and to useResetPassword, which serves the help panel.
 * The button and the keyboard call the log-in directly, while a host's request goes through a
 * counter and an effect, so that it sees fields set just before. The state of the network decides
 * whether the button works and which error box is drawn.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import {
  Dimensions,
  Image,
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  type TextInput,
  TouchableOpacity,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import faceID from '@/assets/face-id.png';
import logomark from '@/assets/logomark.png';
import touchID from '@/assets/touch-id.png';
import { network } from '@/platform/network';
import { orientation } from '@/platform/orientation';
import { os } from '@/platform/os';
import { FadeInView } from '@/quorvel/components/motion/FadeInView';
import { SlideUpView } from '@/quorvel/components/motion/SlideUpView';
import { authText, logInLabel } from '@/quorvel/components/texts/texts';
import { DEFAULT_API_URL, slashes, toHTTPSURL } from '@/quorvel/http/urls';
import { useHTTPClient } from '@/quorvel/http/useHTTPClient';
import Button from '@/sylvo/components/button/Button.component';
import Checkbox from '@/sylvo/components/checkbox/Checkbox.component';
import Colors from '@/sylvo/components/colors/Colors';
import Input from '@/sylvo/components/input/Input.component';
import ToastMessenger from '@/sylvo/components/notifications/toast/ToastMessenger.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { ErrorBox } from './ErrorBox';
import { GetHelp } from './GetHelp';
import { isEmail } from './isEmail';
import { LoginBackground } from './LoginBackground';
import type { SignedInUser } from './loginRequests';
import { OstrelAuthTestID } from './OstrelAuthTestID';
import { type Credentials, useOstrelLogin } from './useOstrelLogin';
import { AUTH_MESSENGER_ID, useResetPassword } from './useResetPassword';

/**
 * What a host reaches through the ref. It may call setCredentials and then login at once: the
 * log-in waits in an effect until the new values have been drawn.
 */
export type OstrelAuthHandle = {
  /**
   * Takes both values as they are. The trimming that a typed username gets isn't applied here.
   */
  setCredentials(username: string, password: string): void;
  /** Does what the log-in button does. */
  login(): void;
  /**
   * Unlocks the form while an attempt runs. After a success it drops the user too, so the welcome
   * text goes and the fields can be edited again.
   */
  cancelLogin(): void;
};

type OstrelAuthProps = {
  /**
   * The handle behind it is rebuilt with each draw, so a host should call through the ref and not
   * keep the functions.
   */
  ref?: Ref<OstrelAuthHandle>;
  /** Another server, and signing in as another user. */
  showAdminOptions?: boolean;
  /**
   * Gets the credentials with which the attempt began, not what the fields hold by then. A
   * cancelled attempt doesn't call it.
   */
  onLoginSuccess?: (user: SignedInUser, credentials: Credentials) => void;
  /**
   * Adds a picture button at the bottom. The screen checks no face or finger itself, it only
   * passes the press on.
   */
  biometricButton?: 'face' | 'touch';
  onBiometricPress?: () => void;
  /**
   * Counts only once the network is known to be down. While that is still unknown, the screen
   * doesn't treat itself as offline.
   */
  allowOfflineLogin?: boolean;
  /** Gets the credentials that nobody can check without a network. Ends with `cancelLogin` or `login`. */
  onOfflineLoginAttempt?: (credentials: Credentials) => void;
  /**
   * False leaves out the help button and the help panel alike.
   */
  getHelpVisible?: boolean;
  /** Takes the place of the help that this screen brings along. */
  onGetHelpPress?: () => void;
  getHelpText?: string;
  /**
   * Makes the button wait for a username that isEmail accepts. Otherwise one that isn't empty will
   * do.
   */
  validateEmail?: boolean;
  // What the fields and the form start with:
  username?: string;
  password?: string;
  server?: string;
  /**
   * Needs a username and a password among the props as well. If either is empty, the screen opens
   * and waits.
   */
  autoLogin?: boolean;
};

/** The maker's log-in screen. It asks the cloud; what a log-in means is up to the host. */
export function OstrelAuth({
  ref,
  showAdminOptions = false,
  onLoginSuccess,
  biometricButton,
  onBiometricPress,
  allowOfflineLogin = false,
  onOfflineLoginAttempt,
  getHelpVisible = true,
  onGetHelpPress,
  getHelpText = authText('needHelpLoggingIn'),
  validateEmail = false,
  username: initialUsername = '',
  password: initialPassword = '',
  server: initialServer = DEFAULT_API_URL,
  autoLogin = false,
}: OstrelAuthProps) {
  // The props only seed these states. When a host changes them later, the fields stay as they are,
  // so it has to use setCredentials.
  const [username, setUsername] = useState(initialUsername);
  const [password, setPassword] = useState(initialPassword);
  const [server, setServer] = useState(initialServer);
  // Unticking the box keeps the typed ID, but the log-in then gets undefined instead of it and
  // signs in as the typed user.
  const [isBackdoor, setIsBackdoor] = useState(false);
  const [backdoorUserID, setBackdoorUserID] = useState('');
  // Also decides where the toast messenger is mounted: inside the help or over the form.
  const [isHelpVisible, setIsHelpVisible] = useState(false);
  // Log-ins that the host asks for start after the next draw, so with the credentials that it has just set.
  const [requestedLogins, setRequestedLogins] = useState(
    autoLogin && initialUsername && initialPassword ? 1 : 0,
  );
  // Lets the "next" key of the username's keyboard move on to the password.
  const passwordField = useRef<TextInput>(null);
  // Infinite until the first layout, so the logo is there from the first draw. A measured height
  // of 500 keeps it, one of 320 takes it away.
  const [formHeight, setFormHeight] = useState(Number.POSITIVE_INFINITY);
  const insets = useSafeAreaInsets();
  // Null and false both keep an online log-in from the button, but only false is read as being
  // offline.
  const isConnected = useIsConnected();
  const isOffline = allowOfflineLogin && isConnected === false;

  // The log-in and the password reset share this client, so both go by the server field.
  const client = useHTTPClient(server);
  const { isLoggingIn, user, error, login, cancelLogin } = useOstrelLogin({
    client,
    credentials: { username, password, server: slashes(server, true) },
    backdoorUserID: isBackdoor ? backdoorUserID : undefined,
    isOffline,
    onLoginSuccess,
    onOfflineLoginAttempt,
  });
  const { isResettingPassword, resetPassword } = useResetPassword(client, username, () =>
    setIsHelpVisible(false),
  );

  // The user stays set after a success, which keeps the fields and the button locked while the
  // host moves on.
  const isBusy = isLoggingIn || Boolean(user);
  // Spaces count as a password, since only the username is trimmed. With the backdoor box ticked
  // and no ID typed, this is false however complete the rest is.
  const isComplete =
    (validateEmail ? isEmail(username) : username !== '') &&
    password !== '' &&
    server !== '' &&
    (!isBackdoor || backdoorUserID !== '');

  // With isConnected null the last part is null or false, so the button is off. With false and
  // allowOfflineLogin it is true, and the button hands the credentials to the host.
  const canLogIn = !isBusy && isComplete && (isConnected || isOffline);

  // Undefined when there is nothing to tell. The button then shows its usual text and isn't kept
  // readable while disabled.
  const progress = progressText(isLoggingIn, user);

  // Trims with each change, so a space that a keyboard adds after a suggestion never reaches the
  // state. The help's username field uses it too, and both fields show the same value.
  const updateUsername = (text: string) => setUsername(text.trim());
  const toggleHelp = () => setIsHelpVisible(!isHelpVisible);

  // Without a list of dependencies this runs after each draw, so cancelLogin is that of the latest
  // one.
  useImperativeHandle(ref, () => ({
    setCredentials(newUsername, newPassword) {
      setUsername(newUsername);
      setPassword(newPassword);
    },
    // A counter and not a flag: going from 1 to 2 is a change and runs the effect again, where
    // setting true twice would do nothing.
    login: () => setRequestedLogins(count => count + 1),
    cancelLogin,
  }));

  // Calls the login of the latest draw without making it a dependency. It is a new function on
  // each draw, so listing it would start another log-in with every keystroke after the first
  // request.
  const startLogin = useEffectEvent(login);
  useEffect(() => {
    // The count starts at 0 without autoLogin, and mounting must not send anything then.
    if (requestedLogins > 0) startLogin();
  }, [requestedLogins]);

  // Tablets keep their freedom to turn.
  useEffect(() => {
    if (isPhone()) orientation.lockToPortrait();
  }, []);

  // A toast on the form would stay hidden behind the help.
  const messenger = <ToastMessenger id={AUTH_MESSENGER_ID} />;

  // The biometric button lies outside the part that avoids the keyboard, and over the form. That
  // is why the form's bottom padding reserves its area whenever there is one.
  return (
    <EnvironmentProvider envOverride="dark">
      <View style={styles.screen}>
        <FadeInView duration={500} style={styles.fill}>
          <LoginBackground>
            <KeyboardAvoidingView
              behavior="padding"
              // On Android the whole app already makes room.
              enabled={os.name === 'ios'}
              style={[styles.column, { paddingTop: insets.top + HEADER_HEIGHT }]}
            >
              <SlideUpView style={styles.fill}>
                <ScrollView
                  testID={OstrelAuthTestID.scrollView}
                  keyboardShouldPersistTaps="handled"
                  // Moves only when there is more than fits: other servers' fields, or a keyboard on a small phone.
                  alwaysBounceVertical={false}
                  onLayout={({ nativeEvent }) => setFormHeight(nativeEvent.layout.height)}
                  contentContainerStyle={[
                    styles.form,
                    {
                      paddingBottom:
                        insets.bottom + (biometricButton ? BIOMETRIC_AREA_HEIGHT : SylvoSpace.one),
                    },
                  ]}
                >
                  {formHeight >= HEIGHT_WITH_LOGO && <Image source={logomark} style={styles.logo} />}
                  <Input
                    label={authText('email')}
                    accessibilityLabel={logInLabel('email')}
                    value={username}
                    onChangeText={updateUsername}
                    isDisabled={isBusy}
                    keyboardType="email-address"
                    textContentType="username"
                    autoComplete="username"
                    returnKeyType="next"
                    submitBehavior="submit"
                    onSubmitEditing={() => passwordField.current?.focus()}
                    testID={OstrelAuthTestID.usernameInput}
                  />
                  <Input
                    ref={passwordField}
                    label={authText('password')}
                    accessibilityLabel={logInLabel('password')}
                    value={password}
                    onChangeText={setPassword}
                    isDisabled={isBusy}
                    secureTextEntry
                    textContentType="password"
                    autoComplete="current-password"
                    returnKeyType="go"
                    onSubmitEditing={() => canLogIn && login()}
                    testID={OstrelAuthTestID.passwordInput}
                  />
                  {showAdminOptions && isBackdoor && (
                    <Input
                      label={authText('backdoorUserID')}
                      value={backdoorUserID}
                      onChangeText={setBackdoorUserID}
                      isDisabled={isBusy}
                      keyboardType="numeric"
                      textContentType="none"
                      autoComplete="off"
                      testID={OstrelAuthTestID.backdoorUserIDInput}
                    />
                  )}
                  {showAdminOptions && (
                    <Input
                      label={authText('server')}
                      value={server}
                      onChangeText={text => setServer(toHTTPSURL(text))}
                      isDisabled={isBusy}
                      keyboardType="url"
                      textContentType="none"
                      autoComplete="off"
                      testID={OstrelAuthTestID.serverInput}
                    />
                  )}
                  {/* Without a network nobody can try again, so that comes before what went wrong last. */}
                  {isConnected && error !== undefined && (
                    <ErrorBox message={error} testID={OstrelAuthTestID.errorContainer} />
                  )}
                  {!isConnected && !isLoggingIn && (
                    <ErrorBox
                      message={authText('noInternet')}
                      // At first the phone doesn't know yet, and mostly finds that it is connected.
                      isSpoken={isConnected === false}
                      testID={OstrelAuthTestID.noInternetContainer}
                    />
                  )}
                  <Button
                    text={progress ?? authText('login')}
                    accessibilityLabel={logInLabel('logIn')}
                    isDisabled={!canLogIn}
                    staysReadable={progress !== undefined}
                    onPress={login}
                    testID={OstrelAuthTestID.logInButton}
                  />
                  {getHelpVisible && (
                    <Button
                      buttonType="secondary"
                      buttonStyle="minimal"
                      text={getHelpText}
                      onPress={onGetHelpPress ?? toggleHelp}
                      testID={OstrelAuthTestID.getHelpButton}
                    />
                  )}
                  {showAdminOptions && (
                    <Checkbox
                      label={authText('backdoor')}
                      value={authText('backdoor')}
                      isChecked={isBackdoor}
                      onPress={() => setIsBackdoor(!isBackdoor)}
                      testID={OstrelAuthTestID.backdoorCheckbox}
                      style={styles.centered}
                    />
                  )}
                </ScrollView>
              </SlideUpView>
            </KeyboardAvoidingView>
            {biometricButton && <BiometricButton kind={biometricButton} onPress={onBiometricPress} />}
          </LoginBackground>
        </FadeInView>
        {getHelpVisible && (
          <GetHelp
            isVisible={isHelpVisible}
            onBackButtonPress={toggleHelp}
            username={username}
            onUsernameUpdated={updateUsername}
            isResettingPassword={isResettingPassword}
            onResetPasswordClicked={resetPassword}
          >
            {isHelpVisible && messenger}
          </GetHelp>
        )}
        {!isHelpVisible && messenger}
      </View>
    </EnvironmentProvider>
  );
}

/**
 * Placed absolutely, so it takes no room of its own. Changes to its size or distance belong in the
 * constants below, from which the form's padding is worked out.
 */
function BiometricButton({ kind, onPress }: { kind: 'face' | 'touch'; onPress?: () => void }) {
  // Decides picture, spoken label and test ID together, so they can't disagree.
  const isFace = kind === 'face';
  return (
    <FadeInView duration={500} style={styles.biometricArea}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={isFace ? 'Face ID' : 'Touch ID'}
        hitSlop={SylvoSpace.half}
        onPress={onPress}
        testID={isFace ? 'OstrelAuth_FaceID' : 'OstrelAuth_TouchID'}
      >
        <Image source={isFace ? faceID : touchID} style={styles.biometricPicture} />
      </TouchableOpacity>
    </FadeInView>
  );
}

/** What came of the log-in so far. */
function progressText(isLoggingIn = false, user?: SignedInUser): string | undefined {
  // Comes first because a running attempt outranks a name.
  if (isLoggingIn) return authText('loggingIn');
  // A user whose first name is missing, null or empty gets no welcome. The button then falls back
  // to its log-in text but stays disabled, as the user is set.
  if (!user?.firstName) return undefined;
  // For the first name "Jo" the text ends in ", Jo", and in ", Jo*" when support staff act as that
  // user.
  return `${authText('welcome')}, ${user.firstName}${user.backdooredUserId ? '*' : ''}`;
}

/** Null until the phone has found out. */
function useIsConnected(): boolean | null {
  const [isConnected, setIsConnected] = useState<boolean | null>(null);
  // What subscribe returns becomes the effect's clean-up, which React calls on unmounting, so it
  // has to be the function that ends the subscription.
  useEffect(() => network.subscribe(state => setIsConnected(state.isConnected)), []);
  return isConnected;
}

/**
 * Goes by the shorter side, so the answer is the same however the device is held: 390 by 844 and
 * 844 by 390 both give 390, a phone, while 768 by 1024 gives 768.
 */
function isPhone(): boolean {
  const { width, height } = Dimensions.get('screen');
  return Math.min(width, height) < 600;
}

/** Room for the back button that hosts lay over the screen. */
const HEADER_HEIGHT = 56;
/** On a small phone the keyboard leaves less. What can be filled in and pressed comes first then. */
const HEIGHT_WITH_LOGO = 390;
const BIOMETRIC_SIZE = 40;
const BIOMETRIC_BOTTOM = 40;
/**
 * 40 below the picture and 40 for the picture make 80, plus one space between it and the form. The
 * inset of the screen is added where this is used.
 */
const BIOMETRIC_AREA_HEIGHT = BIOMETRIC_BOTTOM + BIOMETRIC_SIZE + SylvoSpace.one;

/**
 * The column stops growing at 450 and stays centred on wide screens. The form has flexGrow instead
 * of flex, so it fills the height when it is short and can still outgrow it and scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.deBgLevel0Accent },
  fill: { flex: 1 },
  column: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 450, paddingHorizontal: 25 },
  form: { flexGrow: 1, justifyContent: 'center', gap: SylvoSpace.one },
  logo: { alignSelf: 'center', width: 73.5, height: 73.5 },
  centered: { alignSelf: 'center' },
  biometricArea: { position: 'absolute', bottom: BIOMETRIC_BOTTOM, alignSelf: 'center' },
  biometricPicture: { width: BIOMETRIC_SIZE, height: BIOMETRIC_SIZE },
});
