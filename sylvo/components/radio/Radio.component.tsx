/*
 * Draws a single radio button by giving the shared Option a role and a ring as its mark.
 */
import { Circle, Svg } from 'react-native-svg';
import { type IndicatorProps, Option, type OptionProps } from '@/sylvo/components/form/Option';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { useSylvoTheme } from '@/sylvo/components/theme/theme';

/**
 * Role and indicator follow the spread, so callers can't replace them.
 */
function Radio(properties: OptionProps<string>) {
  return <Option {...properties} accessibilityRole="radio" Indicator={Ring} />;
}

export default withSpace(Radio);

/**
 * Circles laid over one another: radius 7 in the stroke colour, radius 5 in the background colour,
 * which leaves a ring 2 wide, and a dot of radius 3 if checked. An error colours ring and dot
 * alike.
 */
function Ring({ isChecked, hasError }: IndicatorProps) {
  const { colors, environment } = useSylvoTheme();
  const checkedColor = hasError ? colors.utilityCritical : colors.formsCheckedIndicator;
  const emptyColor = hasError ? colors.utilityCritical : colors.formsStroke;
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16">
      <Circle cx={8} cy={8} r={7} fill={isChecked ? checkedColor : emptyColor} />
      <Circle cx={8} cy={8} r={5} fill={environment === 'dark' ? colors.baseBlack : colors.baseWhite} />
      {isChecked && <Circle cx={8} cy={8} r={3} fill={checkedColor} />}
    </Svg>
  );
}
