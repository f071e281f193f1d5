import { Animated, Easing } from 'react-native';
import { useColors } from '@/sylvo/components/theme/theme';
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

/** Moves on the script thread when it is pressed, and tells the caller afterwards. */
export default function LegacySelectMark({
  size = 'medium',
  selectedState,
  onPress,
  ...touchBox
}: SelectMarkProps) {
  // Every draw has to begin with values of its own, at rest in the state that the caller gives: kept ones
  // would go on showing a press that the caller didn't accept.
  'use no memo';
  const { selectmarkSelected, selectmarkUnselected } = useColors();
  const isSelected = selectedState === 'selected';
  const state = isSelected ? 1 : 0;
  const fill = new Animated.Value(state);
  const border = new Animated.Value(state);
  const check = new Animated.Value(state);
  const pop = new Animated.Value(1);

  function press() {
    const target = isSelected ? 0 : 1;
    Animated.parallel([
      linear(fill, target, FILL_MS),
      linear(border, target, BORDER_MS),
      Animated.timing(check, {
        toValue: target,
        duration: target ? FILL_MS : 0,
        easing: Easing.elastic(CHECK_BOUNCINESS),
        useNativeDriver: false,
      }),
      Animated.sequence(POP_SCALES.map(scale => linear(pop, scale, POP_STEP_MS))),
    ]).start(() => onPress?.());
  }

  const circle = {
    backgroundColor: fill.interpolate({
      inputRange: [0, 1],
      outputRange: ['transparent', selectmarkSelected],
    }),
    borderColor: border.interpolate({
      inputRange: [0, 1],
      outputRange: [selectmarkUnselected, selectmarkSelected],
    }),
    transform: [{ scale: pop }],
  };

  return (
    <SelectMarkTouchBox {...touchBox} size={size} isSelected={isSelected} onPress={onPress && press}>
      <Animated.View style={[circles[size], circle]} />
      <Animated.View style={[checkBoxes[size], { transform: [{ scale: check }] }]}>
        <Check />
      </Animated.View>
    </SelectMarkTouchBox>
  );
}

function linear(value: Animated.Value, toValue: number, duration: number) {
  return Animated.timing(value, { toValue, duration, easing: Easing.linear, useNativeDriver: false });
}
