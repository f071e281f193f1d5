/*
 * Draws one or two texts without a container, so they become children of the caller's row and
 * share its width. The parent has to lay its children out side by side.
 */
import { StyleSheet, Text } from 'react-native';
import { useColors } from '@/sylvo/components/theme/theme';

type RowTextsProps = {
  title: string;
  /** What is chosen now. A long one is cut. */
  value?: string | null;
  /**
   * Colours both texts but doesn't stop presses, which is up to the row around them.
   */
  isGrey?: boolean;
  /**
   * Of the title alone. The value keeps its own size.
   */
  size?: keyof typeof titleSizes;
};

/** A row's title at the left, and its value at the right. */
export function RowTexts({ title, value, isGrey = false, size = 'medium' }: RowTextsProps) {
  const { contentContrast, contentNonessential, contentSubtle } = useColors();
  return (
    <>
      <Text
        style={[
          titleSizes[size],
          value ? styles.titleBesideValue : styles.titleAlone,
          { color: isGrey ? contentNonessential : contentContrast },
        ]}
      >
        {title}
      </Text>
      {Boolean(value) && (
        <Text
          numberOfLines={1}
          style={[styles.value, { color: isGrey ? contentNonessential : contentSubtle }]}
        >
          {value}
        </Text>
      )}
    </>
  );
}

/**
 * The keys are also the sizes the props allow, so an entry added here can be used at once.
 */
const titleSizes = StyleSheet.create({
  small: { fontSize: 14 },
  medium: { fontSize: 17 },
});

/**
 * Beside a value the title takes what it needs up to 60%, which is 180 points of a 300 point row,
 * and the value fills the rest.
 */
const styles = StyleSheet.create({
  titleAlone: { flex: 1 },
  titleBesideValue: { maxWidth: '60%' },
  value: { flex: 1, fontSize: 17, textAlign: 'right' },
});
