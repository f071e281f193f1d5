/*
 * Draws a search field with an icon at its left end and, while there is text, a clear button at
 * its right. The text lives in the component's own state; typing and clearing both go through
 * change, which stores the new text and then reports it. Unlike in Input, the settings here come
 * after the caller's and win over them.
 */
import { useEffect, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { type FieldSize, fieldColors, fieldControl, fieldFonts } from '@/sylvo/components/form/fieldStyles';
import { IconSearch } from '@/sylvo/components/icons/application/IconSearch';
import { IconUIDismissSmall } from '@/sylvo/components/icons/interface/IconUIDismissSmall';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { controlText } from '@/sylvo/components/texts/texts';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { useColors } from '@/sylvo/components/theme/theme';
import { plainTyping } from './typing';

/**
 * Whatever isn't named here, such as maxLength or placeholder, goes on to the TextInput.
 */
type SearchInputProps = Omit<TextInputProps, 'style'> & {
  size?: FieldSize;
  isDisabled?: boolean;
  /** @deprecated A search can't be wrong. */
  hasError?: boolean;
  /** Of the whole control. */
  style?: StyleProp<ViewStyle>;
  /** What stands there at first. The control keeps the text from then on. */
  value?: string;
  /** Gets the whole text after every change, and an empty one when it is cleared. */
  onChangeText?: (text: string) => void;
};

function SearchInput({
  size = 'medium',
  isDisabled = false,
  hasError = false,
  style,
  value = '',
  onChangeText,
  testID,
  accessibilityLabel,
  ...others
}: SearchInputProps) {
  const { contentSubtle, utilityAction } = useColors();
  const colors = useSylvoStyles(fieldColors);
  // useState reads value at the first draw only. If it goes from 'Ost' to 'West' later, the field
  // still shows 'Ost'; a new key on the component starts it afresh.
  const [text, setText] = useState(value);

  // Has no dependency list on purpose to the effect that it runs after every draw, and so warns
  // each time instead of once.
  useEffect(() => {
    if (__DEV__ && hasError) console.warn("'hasError' is deprecated");
  });

  // The one way to alter the text. Calling setText alone would leave the caller with an old
  // search.
  function change(newText: string) {
    setText(newText);
    onChangeText?.(newText);
  }

  // The outer View becomes a search region only if it has a name. An empty accessibilityLabel
  // counts as none, so the field then takes the placeholder or the general word for search.
  // Boolean(text) keeps an empty string from being drawn as a child, which a View can't hold. In
  // the box styles, boxBesideClear comes last so that its right padding replaces the one in
  // boxSizes.
  return (
    <View
      accessibilityRole={accessibilityLabel ? 'search' : undefined}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={[style, styles.control, isDisabled && fieldControl.disabled]}
    >
      <View>
        <TextInput
          {...others}
          {...plainTyping}
          role="searchbox"
          // The placeholder alone would be gone with the first letter.
          accessibilityLabel={accessibilityLabel || others.placeholder || controlText('search')}
          aria-disabled={isDisabled}
          editable={!isDisabled}
          placeholderTextColor={contentSubtle}
          returnKeyType="search"
          selectionColor={utilityAction}
          testID={testID && `${testID}-input`}
          value={text}
          onChangeText={change}
          style={[
            styles.box,
            colors.box,
            hasError ? [colors.criticalText, colors.errorBox] : colors.text,
            boxSizes[size],
            fieldFonts[size],
            Boolean(text) && styles.boxBesideClear,
          ]}
        />
        <View style={styles.icon}>
          <IconSearch size={size} color="subtle" />
        </View>
        {Boolean(text) && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={controlText('clear')}
            testID={testID && `${testID}-dismiss`}
            activeOpacity={ACTIVE_OPACITY}
            onPress={() => change('')}
            style={styles.clear}
          >
            <IconUIDismissSmall color="subtle" />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

export default withSpace(SearchInput);

/**
 * The clear button is as wide as boxBesideClear is padded, so the text ends where the button
 * begins; change both together. Icon and button span the full height of the field and centre what
 * they hold, and so need no sizes of their own.
 */
const styles = StyleSheet.create({
  control: { flex: 1, width: '100%' },
  box: { borderWidth: 1, borderRadius: 2 },
  boxBesideClear: { paddingRight: SylvoTouchTargetSize.UNSAFE_minimum },
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: SylvoSpace.half,
    justifyContent: 'center',
    // A touch on the icon is meant for the field.
    pointerEvents: 'none',
  },
  clear: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: SylvoTouchTargetSize.UNSAFE_minimum,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: SylvoSpace.half,
  },
});

/**
 * The left padding makes room for the icon, which grows with the size. The right one holds only
 * while the field is empty.
 */
const boxSizes = StyleSheet.create({
  small: { minHeight: 40, paddingLeft: 32, paddingRight: 8 },
  medium: { minHeight: 44, paddingLeft: 40, paddingRight: 16 },
  large: { minHeight: 48, paddingLeft: 44, paddingRight: 16 },
});
