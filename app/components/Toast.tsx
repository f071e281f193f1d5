import { createRef, PureComponent } from 'react';
import { Animated, StatusBar, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { os } from '@/platform/os';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { IconUIDismissMedium } from '@/sylvo/components/icons/interface/IconUIDismissMedium';
import UtilityIcon from '@/sylvo/components/icons/UtilityIcon.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { squareDefaultHitSlop } from './AppStyles';

export type ToastOptions = {
  text?: string;
  /** Bold, in front of the text. */
  title?: string;
  /** What the colour and the picture at the left tell. */
  mode?: 'success' | 'critical';
  position?: 'top' | 'bottom';
  /** In milliseconds. 0 keeps the toast until it is closed. */
  duration?: number;
  /** Called when the toast has gone, but not when another one took its place. */
  onClose?: () => void;
  /** The button needs both: a text and something to do. */
  buttonText?: string;
  onButtonPress?: () => void;
  testID?: string;
};

type ToastState = { isVisible: boolean; options: ToastOptions };

const DEFAULT_DURATION_MS = 4000;
const FADE_MS = 200;

/** Belongs to the one toast that the root component mounts above all screens. */
export const toastInstance = createRef<Toast>();

/** The app's banner for short messages. It shows one at a time, the newest. */
export class Toast extends PureComponent<object, ToastState> {
  static show(options: ToastOptions): void {
    toastInstance.current?.showToast(options);
  }

  static hide(): void {
    toastInstance.current?.closeToast();
  }

  override state: ToastState = { isVisible: false, options: {} };
  private readonly opacity = new Animated.Value(0);
  private closeTimer?: ReturnType<typeof setTimeout>;

  showToast(options: ToastOptions): void {
    this.setState({ isVisible: true, options });
    clearTimeout(this.closeTimer);
    const { duration = DEFAULT_DURATION_MS } = options;
    if (duration !== 0) {
      this.closeTimer = setTimeout(this.closeToast, duration > 0 ? duration : DEFAULT_DURATION_MS);
    }
    this.fadeTo(1);
  }

  closeToast = (): void => {
    clearTimeout(this.closeTimer);
    this.fadeTo(0, () => {
      const { onClose } = this.state.options;
      this.setState({ isVisible: false });
      onClose?.();
    });
  };

  override componentWillUnmount(): void {
    clearTimeout(this.closeTimer);
    this.opacity.stopAnimation();
  }

  override render() {
    const { isVisible, options } = this.state;
    if (!isVisible) return null;
    const { text, title, mode, position, buttonText, onButtonPress } = options;
    const testID = options.testID || 'toast';

    return (
      <EnvironmentProvider envOverride="light">
        <Animated.View style={[styles.banner, places[position || 'bottom'], { opacity: this.opacity }]}>
          <View
            accessibilityRole="alert"
            accessibilityLiveRegion="polite"
            testID={`${testID}-body`}
            style={styles.toastBody}
          >
            <View style={[styles.modeContainer, mode && modeColors[mode]]}>
              {mode && (
                <UtilityIcon utilityName={mode === 'success' ? 'confirmation' : 'warning'} color="white" />
              )}
            </View>
            <View style={styles.textContainer}>
              <Text style={styles.text}>
                {Boolean(title) && <Text style={styles.title}>{title} </Text>}
                {text}
              </Text>
              {Boolean(buttonText) && onButtonPress && (
                <View style={styles.buttonContainer}>
                  <Button
                    size="small"
                    buttonType="subtle"
                    isBlock={false}
                    text={buttonText}
                    testID={`${testID}-button`}
                    onPress={() => {
                      onButtonPress();
                      this.closeToast();
                    }}
                    style={styles.button}
                  />
                </View>
              )}
            </View>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="Dismiss"
              hitSlop={squareDefaultHitSlop}
              onPress={this.closeToast}
              style={styles.dismissButton}
            >
              <IconUIDismissMedium
                color={ColorsLight.contentSubtle}
                testID={`${testID}-close`}
                style={styles.iconClose}
              />
            </TouchableOpacity>
          </View>
        </Animated.View>
      </EnvironmentProvider>
    );
  }

  private fadeTo(opacity: 0 | 1, onEnd?: () => void): void {
    Animated.timing(this.opacity, { toValue: opacity, duration: FADE_MS, useNativeDriver: false }).start(
      ({ finished }) => {
        // A toast that came in the meantime has taken over.
        if (finished) onEnd?.();
      },
    );
  }
}

const modeColors = StyleSheet.create({
  success: { backgroundColor: ColorsLight.utilityConfirmation },
  critical: { backgroundColor: ColorsLight.utilityCritical },
});

const statusBarHeight = StatusBar.currentHeight ?? 0;

const places = StyleSheet.create({
  // A status bar around a camera notch can be so high that the banner would slip under it.
  top: { top: Math.max(80 - statusBarHeight, statusBarHeight) },
  bottom: { bottom: 10 },
});

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    width: '100%',
    elevation: 9,
    paddingHorizontal: os.name === 'ios' ? 20 : 0,
  },
  toastBody: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    paddingRight: SylvoSpace.half,
    borderRadius: SylvoSpace.quarter,
    backgroundColor: ColorsLight.bgLevel0,
    // Most screens are white as well.
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.3)',
  },
  modeContainer: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SylvoSpace.half,
  },
  textContainer: { flex: 1 },
  text: {
    marginVertical: SylvoSpace.one,
    marginHorizontal: SylvoSpace.threeQuarter,
    fontSize: 16,
    color: ColorsLight.contentDefault,
  },
  title: { fontSize: 14, fontWeight: 'bold' },
  buttonContainer: { paddingHorizontal: SylvoSpace.one, paddingBottom: SylvoSpace.one },
  button: { minWidth: 110 },
  dismissButton: {
    width: SylvoSpace.two,
    height: SylvoSpace.two,
    alignItems: 'center',
    justifyContent: 'center',
  },
  iconClose: { width: SylvoSpace.two, height: SylvoSpace.two },
});
