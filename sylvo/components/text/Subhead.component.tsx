/*
 * Shows a bold subhead that counts as a header for screen readers unless the caller passes another
 * role. The theme gives its colour, and level and alignment win over the caller's `style`.
 */
import { Text as PlainText, type TextProps as PlainTextProps } from 'react-native';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { subheadLevels, type TextAlignment, textAlignments } from './textStyles';

type SubheadProps = PlainTextProps & { level?: 'default' | 'small' | 'subtle'; alignment?: TextAlignment };

function Subhead({ level = 'default', alignment = 'left', style, ...others }: SubheadProps) {
  const levels = useSylvoStyles(subheadLevels);
  return (
    <PlainText
      accessibilityRole="header"
      {...others}
      style={[style, levels[level], textAlignments[alignment]]}
    />
  );
}

export default withSpace(Subhead);
