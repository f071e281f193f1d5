import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { createRef, PureComponent, type ReactNode, use } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { os } from '@/platform/os';
import { speech } from '@/platform/speech';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { IconUIDismissMedium } from '@/sylvo/components/icons/interface/IconUIDismissMedium';
import UtilityIcon from '@/sylvo/components/icons/UtilityIcon.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { AppStyles, squareDefaultHitSlop } from './AppStyles';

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
  /** Gives what closes this toast, but none that has taken its place. */
  static show(options: ToastOptions): () => void {
    return toastInstance.current?.showToast(options) ?? (() => {});
  }

  static hide(): void {
    toastInstance.current?.closeToast();
  }

  override state: ToastState = { isVisible: false, options: {} };
  private readonly opacity = new Animated.Value(0);
  private closeTimer?: ReturnType<typeof setTimeout>;
  /** The toast whose button was pressed. */
  private answered?: ToastOptions;

  showToast(options: ToastOptions): () => void {
    // A copy, because the same options may be shown again.
    const toast = { ...options };
    this.setState({ isVisible: true, options: toast });
    speech.speak([options.title, options.text].filter(Boolean).join(' '));
    clearTimeout(this.closeTimer);
    const { duration = DEFAULT_DURATION_MS } = options;
    if (duration !== 0) {
      this.closeTimer = setTimeout(this.closeToast, duration > 0 ? duration : DEFAULT_DURATION_MS);
    }
    this.fadeTo(1);
    return () => {
      if (this.state.isVisible && this.state.options === toast) this.closeToast();
    };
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
        <Place position={position || 'bottom'} opacity={this.opacity}>
          <View
            accessibilityRole="alert"
            testID={`${testID}-body`}
            style={[AppStyles.readableWidth, styles.toastBody]}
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
                    onPress={() => this.pressButton(options, onButtonPress)}
                    style={styles.button}
                  />
                </View>
              )}
            </View>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={OstrelI18n.t('controls.dismiss')}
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
        </Place>
      </EnvironmentProvider>
    );
  }

  private pressButton(toast: ToastOptions, act: () => void): void {
    // It can still be hit while the toast fades.
    if (this.answered === toast) return;
    this.answered = toast;
    // First of all, because the next toast may be what comes of the press.
    this.closeToast();
    act();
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

type PlaceProps = { position: 'top' | 'bottom'; opacity: Animated.Value; children: ReactNode };

/** Keeps clear of the screen's header, and of the phone's own bars. */
function Place({ position, opacity, children }: PlaceProps) {
  const window = useWindowDimensions();
  const { top, bottom, left, right } = use(SafeAreaInsetsContext) ?? { top: 0, bottom: 0, left: 0, right: 0 };
  const edge =
    position === 'top'
      ? { top: getDefaultHeaderHeight(window, false, top) + SylvoSpace.half }
      : { bottom: bottom + 10 };
  const sides = {
    paddingLeft: Math.max(left, SIDE_MARGIN),
    paddingRight: Math.max(right, SIDE_MARGIN),
  };
  return <Animated.View style={[styles.banner, edge, sides, { opacity }]}>{children}</Animated.View>;
}

const SIDE_MARGIN = os.name === 'ios' ? 20 : 0;

const modeColors = StyleSheet.create({
  success: { backgroundColor: ColorsLight.utilityConfirmation },
  critical: { backgroundColor: ColorsLight.utilityCritical },
});

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    width: '100%',
    elevation: 9,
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
