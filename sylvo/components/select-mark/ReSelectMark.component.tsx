/*
 * Draws a select mark whose motion follows the selectedState prop. Four shared values hold the
 * progress of fill, border, check and pop; an effect starts their animations when the state
 * changes, and the animated styles read them without a new React render. onPress goes untouched to
 * SelectMarkTouchBox with the other props, so a press moves nothing until the caller changes the
 * state.
 */
import Animated, {
  Easing,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useColors } from '@/sylvo/components/theme/theme';
import { useEffectAfterMount } from '@/sylvo/components/utilities/useEffectAfterMount';
import {
  BORDER_MS,
  CHECK_BOUNCINESS,
  Check,
  checkBoxes,
  circles,
  FILL_MS,
  POP_SCALES,
  POP_STEP_MS,
  type SelectMarkProps,
  SelectMarkTouchBox,
} from './SelectMarkDrawing';

const easing = Easing.linear;

/** Moves on the UI thread, and only when its state changes: a press is for the caller to answer. */
export default function ReSelectMark({ size = 'medium', selectedState, ...touchBox }: SelectMarkProps) {
  const { selectmarkSelected, selectmarkUnselected } = useColors();
  const isSelected = selectedState === 'selected';
  const target = isSelected ? 1 : 0;
  // The argument counts for the first render only. Later renders keep the running value, which is
  // why a new target has to be set in the effect.
  const fill = useSharedValue(target);
  const border = useSharedValue(target);
  const check = useSharedValue(target);
  const pop = useSharedValue(1);

  useEffectAfterMount(() => {
    fill.set(withTiming(target, { duration: FILL_MS, easing }));
    border.set(withTiming(target, { duration: BORDER_MS, easing }));
    // The check springs in beyond its full size, but disappears at once without a motion.
    check.set(
      isSelected ? withTiming(1, { duration: FILL_MS, easing: Easing.elastic(CHECK_BOUNCINESS) }) : 0,
    );
    pop.set(withSequence(...POP_SCALES.map(scale => withTiming(scale, { duration: POP_STEP_MS, easing }))));
  }, [isSelected]);

  const circle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(fill.get(), [0, 1], ['transparent', selectmarkSelected]),
    borderColor: interpolateColor(border.get(), [0, 1], [selectmarkUnselected, selectmarkSelected]),
    transform: [{ scale: pop.get() }],
  }));
  const checkScale = useAnimatedStyle(() => ({ transform: [{ scale: check.get() }] }));

  return (
    <SelectMarkTouchBox {...touchBox} size={size} isSelected={isSelected}>
      <Animated.View style={[circles[size], circle]} />
      <Animated.View style={[checkBoxes[size], checkScale]}>
        <Check />
      </Animated.View>
    </SelectMarkTouchBox>
  );
}
