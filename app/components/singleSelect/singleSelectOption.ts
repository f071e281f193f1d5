import type { StyleProp, TextStyle } from 'react-native';
import { DisplayStatus } from '@/app/state/records/DisplayStatus';
import type { TextColor } from '@/sylvo/components/text/Text.component';

export type SingleSelectOption<Key extends string | number = string> = {
  key: Key;
  /** The text shown. */
  value: string;
  /** A second, smaller line. Only radio rows have one. */
  subDescription?: string;
  status?: DisplayStatus;
  testID?: string;
};

export type SubDescriptionStyle = { color?: TextColor; style?: StyleProp<TextStyle> };

/** An option in good order needs no icon. */
export function hasIssue({ status }: { status?: DisplayStatus }): boolean {
  return status === DisplayStatus.Warning || status === DisplayStatus.Critical;
}
