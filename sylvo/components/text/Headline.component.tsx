/*
 * Shows a headline in one of three levels, coloured by the theme and with margins by name. Level
 * and alignment come after the caller's `style` and win over it, while a caller may replace the
 * header role.
 */
import { Text as PlainText, type TextProps as PlainTextProps } from 'react-native';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { headlineLevels, type TextAlignment, textAlignments } from './textStyles';

type HeadlineProps = PlainTextProps & { level?: '1' | '2' | '3'; alignment?: TextAlignment };

function Headline({ level = '1', alignment = 'left', style, ...others }: HeadlineProps) {
  const levels = useSylvoStyles(headlineLevels);
  return (
    <PlainText
      accessibilityRole="header"
      {...others}
      style={[style, levels[level], textAlignments[alignment]]}
    />
  );
}

export default withSpace(Headline);
