import type { TextInputProps } from 'react-native';

/** Names, passwords and addresses stay as they are typed. */
export const plainTyping = {
  autoCorrect: false,
  autoCapitalize: 'none',
  underlineColorAndroid: 'transparent',
} as const satisfies TextInputProps;

/** What a screen reader calls a text input: the same as the eye sees above it. */
export function inputName(label: string | undefined, isRequired: boolean): string | undefined {
  return label && isRequired ? `${label} *` : label;
}
