/*
 * Shows text in the level, colour and alignment the caller names. The caller's `style` comes first
 * in the list, so it can add a width, say, but can't change what the names decide.
 */
import { Text as PlainText, type TextProps as PlainTextProps } from 'react-native';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { type TextAlignment, textAlignments, textColors, textLevels, tightTextLevels } from './textStyles';

export type TextLevel = keyof typeof textLevels;
/**
 * The colours are a function of the palette, so the names come from what it returns.
 */
export type TextColor = keyof ReturnType<typeof textColors>;

type TextProps = PlainTextProps & {
  level?: TextLevel;
  /** Brings the lines closer together. */
  isTight?: boolean;
  color?: TextColor;
  alignment?: TextAlignment;
};

function Text({
  level = 'default',
  isTight = false,
  color = 'default',
  alignment = 'left',
  style,
  ...others
}: TextProps) {
  const colors = useSylvoStyles(textColors);
  // The tight form has to follow the level, whose line height it replaces: for default, 24 becomes
  // 18.
  return (
    <PlainText
      {...others}
      style={[
        style,
        textLevels[level],
        isTight && tightTextLevels[level],
        colors[color],
        textAlignments[alignment],
      ]}
    />
  );
}

export default withSpace(Text);
