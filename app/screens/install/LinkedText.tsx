import { type ComponentProps, Fragment } from 'react';
import { Text as PlainText, StyleSheet } from 'react-native';
import Colors from '@/sylvo/components/colors/Colors';
import Text from '@/sylvo/components/text/Text.component';

type LinkedTextProps = Omit<ComponentProps<typeof Text>, 'children' | 'onPress'> & {
  text: string;
  /** Becomes a link wherever it stands in the text. */
  phrase: string;
  onPress: () => void;
};

/** A text in which one phrase is a link. */
export function LinkedText({ text, phrase, onPress, ...textProps }: LinkedTextProps) {
  const [beginning, ...rest] = text.split(phrase);
  return (
    <Text {...textProps}>
      {beginning}
      {rest.map((part, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text have nothing but their order.
        <Fragment key={index}>
          <PlainText accessibilityRole="link" onPress={onPress} style={styles.link}>
            {phrase}
          </PlainText>
          {part}
        </Fragment>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  link: { color: Colors.leLinkArticleText, textDecorationLine: 'underline' },
});
