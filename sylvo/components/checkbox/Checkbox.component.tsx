/*
 * Joins the shared `Option` with a drawn box to make a checkbox. `Option` gets the role and the
 * drawing, and the box only turns the state it is handed into colours.
 */
import { Path, Rect, Svg } from 'react-native-svg';
import { type IndicatorProps, Option, type OptionProps } from '@/sylvo/components/form/Option';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { useSylvoTheme } from '@/sylvo/components/theme/theme';

function Checkbox(properties: OptionProps<string | number>) {
  return <Option {...properties} accessibilityRole="checkbox" Indicator={Box} />;
}

export default withSpace(Checkbox);

/**
 * The square is 10 wide with a stroke of 2 centred on its edge, so it covers 2 to 14 of the 16
 * units.
 */
function Box({ isChecked, hasError }: IndicatorProps) {
  const { colors, environment } = useSylvoTheme();
  // An error beats the usual colour in both states. Checked, it fills the whole box; empty, it
  // colours only the outline, as the fill stays `formsFill`.
  const checkedColor = hasError ? colors.utilityCritical : colors.formsCheckedIndicator;
  const emptyColor = hasError ? colors.utilityCritical : colors.formsStroke;
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16">
      <Rect
        x={3}
        y={3}
        width={10}
        height={10}
        rx={1}
        strokeWidth={2}
        stroke={isChecked ? checkedColor : emptyColor}
        fill={isChecked ? checkedColor : colors.formsFill}
      />
      {isChecked && (
        <Path
          d="M4.48 8.48L6.4 10.15L11.39 4.25C11.6 3.99 11.98 3.96 12.23 4.17L12.77 4.63C13.02 4.84 13.05 5.22 12.84 5.47L7 12.38C6.78 12.64 6.4 12.67 6.14 12.45L3.23 9.91C2.98 9.69 2.95 9.31 3.17 9.06L3.63 8.54C3.85 8.29 4.23 8.26 4.48 8.48Z"
          fill={environment === 'dark' ? colors.baseBlack : colors.baseWhite}
        />
      )}
    </Svg>
  );
}
