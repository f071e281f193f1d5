/*
 * Shows the small bold title of an item, with margins by name. Level and alignment come after the
 * caller's `style` and win over it.
 */
import { Text as PlainText, type TextProps as PlainTextProps } from 'react-native';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { itemTitleLevels, type TextAlignment, textAlignments } from './textStyles';

type ItemTitleProps = PlainTextProps & {
  level?: 'default' | 'small';
  /** Shows the text in capitals. */
  isCaps?: boolean;
  alignment?: TextAlignment;
};

function ItemTitle({ level, isCaps = false, alignment = 'left', style, ...others }: ItemTitleProps) {
  const levels = useSylvoStyles(itemTitleLevels);
  // Without isCaps the list holds false, which React Native skips. The capitals are a matter of
  // style; the text itself stays as given.
  return (
    <PlainText
      {...others}
      style={[
        style,
        level === 'small' ? levels.small : levels.default,
        isCaps && { textTransform: 'uppercase' },
        textAlignments[alignment],
      ]}
    />
  );
}

export default withSpace(ItemTitle);
