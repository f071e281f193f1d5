/*
 * Draws a thin coloured line as an empty view, stretched along its orientation and one or two
 * units thick. The colour is looked up by name among the tones of the current theme.
 */
import { View, type ViewProps } from 'react-native';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';

type DividerProps = ViewProps & {
  /**
   * Taken from the keys of the tones below, so a tone added there is accepted here at once.
   */
  color?: keyof ReturnType<typeof tones>;
  orientation?: 'horizontal' | 'vertical';
  /** The thickness. */
  width?: 'one' | 'two';
};

function Divider({
  color = 'divider',
  orientation = 'horizontal',
  width = 'one',
  style,
  ...others
}: DividerProps) {
  const colors = useSylvoStyles(tones);
  const thickness = width === 'one' ? 1 : 2;
  const line =
    orientation === 'horizontal'
      ? ({ width: '100%', height: thickness } as const)
      : ({ width: thickness, height: '100%' } as const);
  // Later styles win: the caller can add margins, but can't change the colour or the two measures
  // of the line.
  return <View {...others} style={[style, colors[color], line]} />;
}

/**
 * The tones are declared further down. That works because they are read only when a divider
 * renders, not while the module loads.
 */
export default withSpace(Divider);

const tones = SylvoStyleSheet.create(colors => ({
  divider: { backgroundColor: colors.divider },
  'level0-accent': { backgroundColor: colors.bgLevel0Accent },
  'level1-accent': { backgroundColor: colors.bgLevel1Accent },
  'level2-accent': { backgroundColor: colors.bgLevel2Accent },
  'level3-accent': { backgroundColor: colors.bgLevel3Accent },
}));
