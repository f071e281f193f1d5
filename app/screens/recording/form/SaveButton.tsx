import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useIsScreenReaderOn } from '@/app/components/hooks/useIsScreenReaderOn';
import { checkOverlappingRecordingsForNewRecording } from '@/app/connectivity';
import Button from '@/sylvo/components/button/Button.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useId } from '@/sylvo/components/utilities/useId';

/** The form keeps it: while the button is at work, no row may open a page whose choices would come too late. */
export type CheckingProps = { isChecking: boolean; setIsChecking: (isChecking: boolean) => void };

type SaveButtonProps = CheckingProps & {
  text: string;
  testID: string;
  isDisabled?: boolean;
  /** Of the fade behind the button. */
  baseOpacity?: number;
  /** Asks the user first, and goes on when they agree. */
  confirm?: (goOn: () => void) => void;
  save: () => void;
};

/**
 * Floats over the list of a recording form. When another recording is in the way, the overlap sheet asks before
 * anything is saved.
 */
export function SaveButton({
  text,
  testID,
  isDisabled,
  baseOpacity,
  confirm,
  save,
  isChecking,
  setIsChecking,
}: SaveButtonProps) {
  const dispatch = useAppDispatch();
  const { height } = useSafeAreaFrame();
  const { bottom } = useSafeAreaInsets();
  const isScreenReaderOn = useIsScreenReaderOn();

  async function check() {
    setIsChecking(true);
    try {
      await dispatch(checkOverlappingRecordingsForNewRecording(save));
    } finally {
      setIsChecking(false);
    }
  }

  // No phone is lower without a keyboard. Above one every line of the list counts, and the button must not hide
  // the one that is typed in.
  const isLow = height < 640;
  // VoiceOver touches a row of the list at its middle, and would press the button that lies there.
  const isFloating = !isLow && !isScreenReaderOn;
  const distance = isLow ? 0 : DISTANCE_FROM_EDGE - bottom;
  return (
    <View pointerEvents="box-none" style={isFloating && styles.floating}>
      <Background baseOpacity={baseOpacity} style={StyleSheet.absoluteFill} />
      <View
        pointerEvents="box-none"
        style={[AppStyles.readableWidth, styles.button, { marginBottom: Math.max(distance, SylvoSpace.one) }]}
      >
        <Button
          testID={testID}
          text={text}
          // Over a slow network a second press would save twice.
          isDisabled={isDisabled || isChecking}
          staysReadable={isChecking}
          status={isChecking ? 'spinning' : undefined}
          onPress={() => (confirm ? confirm(check) : check())}
          style={styles.shadow}
        />
      </View>
    </View>
  );
}

/** Lets the list fade out towards the button. */
export function Background({ style, baseOpacity = 1 }: { style?: ViewStyle; baseOpacity?: number }) {
  const fade = useId('fade');
  return (
    <View pointerEvents="none" style={[style, { opacity: baseOpacity }]}>
      <Svg width="100%" height="100%" viewBox="0 10 375 50" preserveAspectRatio="none">
        <Defs>
          <LinearGradient id={fade} x1={0} x2={0} y1={1} y2={0}>
            <Stop offset={0.85} stopColor="#fff" stopOpacity={1} />
            <Stop offset={0.95} stopColor="#fff" stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Rect y={10} width={375} height={50} fill={`url(#${fade})`} />
      </Svg>
    </View>
  );
}

const DISTANCE_FROM_EDGE = 50;

/** What the button covers of the list. */
export const SAVE_BUTTON_SPACE = 100;

/** So that the last rows of a list can be scrolled above the button. */
export const SaveButtonSpace = () => <View style={styles.space} />;

const styles = StyleSheet.create({
  floating: { position: 'absolute', bottom: 0, width: '100%' },
  button: { paddingTop: SylvoSpace.oneAndQuarter, paddingHorizontal: SylvoSpace.oneAndQuarter },
  shadow: {
    shadowColor: '#000',
    shadowOffset: { width: -2, height: 4 },
    shadowOpacity: 0.2,
    shadowRadius: 3,
  },
  space: { height: SAVE_BUTTON_SPACE },
});
