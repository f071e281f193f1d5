/*
 * Draws a multi-line text input inside a frame that holds its label and help text. The props
 * picked out by name decide the layout, the colours and what a screen reader hears. The rest go to
 * the native input after the defaults, so a caller can replace a default such as the placeholder
 * colour, but not the computed style or the spoken name. It keeps no state of its own.
 */
import { StyleSheet, TextInput, View } from 'react-native';
import { FieldFrame } from '@/sylvo/components/form/FieldFrame';
import { fieldColors, fieldControl, fieldFonts } from '@/sylvo/components/form/fieldStyles';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { withSpace } from '@/sylvo/components/spacing/withSpace';
import { useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { useColors } from '@/sylvo/components/theme/theme';
import type { InputProps } from './Input.component';
import { inputName, plainTyping } from './typing';

type TextareaProps = InputProps & {
  /** The height of the field itself, in place of its size's. */
  minHeight?: number;
  /** Fills the parent, as far as the `flex` of `style` says. */
  flexHeight?: boolean;
};

/** A labelled field for several lines of text. */
function Textarea({
  size = 'medium',
  label,
  isRequired = false,
  hasError = false,
  isDisabled = false,
  isReadOnly = false,
  helpText,
  minHeight,
  flexHeight = false,
  style,
  testID,
  accessibilityLabel,
  ...others
}: TextareaProps) {
  const { contentSubtle } = useColors();
  const colors = useSylvoStyles(fieldColors);

  // Two names can be at work. With the label "Notes" and isRequired, the input is called "Notes *"
  // and accessibilityLabel names only the group around it; without a label the input bears that
  // name too. The flex of flexHeight stands after style in the array and so wins: a flex of 2
  // stays 2, while 0 or none becomes 1.
  return (
    <View
      role={accessibilityLabel ? 'group' : undefined}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      style={[
        style,
        fieldControl.common,
        flexHeight && { flex: StyleSheet.flatten(style)?.flex || 1 },
        isDisabled && fieldControl.disabled,
      ]}
    >
      <FieldFrame
        size={size}
        label={label}
        isRequired={isRequired}
        hasError={hasError}
        helpText={helpText}
        testID={testID}
      >
        <TextInput
          {...plainTyping}
          multiline
          // Screen readers stop at the input, and would not hear the name of the view around it.
          accessibilityLabel={inputName(label, isRequired) || accessibilityLabel}
          accessibilityHint={helpText}
          aria-disabled={isDisabled}
          editable={!isDisabled && !isReadOnly}
          placeholderTextColor={contentSubtle}
          testID={testID && `${testID}-input`}
          {...others}
          style={[
            styles.box,
            colors.box,
            hasError ? colors.criticalText : colors.text,
            boxSizes[size],
            fieldFonts[size],
            Boolean(minHeight) && { height: minHeight },
            hasError && colors.errorBox,
            isReadOnly && colors.readOnlyBox,
            flexHeight && styles.filling,
          ]}
        />
      </FieldFrame>
    </View>
  );
}

export default withSpace(Textarea);

/**
 * Android centres the text of a tall field vertically unless it is told to start at the top.
 */
const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 2, textAlignVertical: 'top' },
  filling: { flex: 1 },
});

/**
 * Fixed heights, which minHeight replaces because it comes later in the style array: "small" with
 * a minHeight of 200 is 200 high and keeps its padding. A minHeight of 0 counts as none.
 */
const boxSizes = StyleSheet.create({
  small: { height: 88, padding: SylvoSpace.half },
  medium: { height: 110, padding: SylvoSpace.one },
  large: { height: 120, padding: SylvoSpace.one },
});
