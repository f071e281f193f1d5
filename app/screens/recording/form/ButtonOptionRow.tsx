import { View } from 'react-native';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import {
  type ButtonOption,
  LIST_ITEM_TYPE_TEXT_BUTTON,
  LIST_ITEM_TYPE_WARNING_ICON_BUTTON,
  OSTREL_TV_HELPER_OPTION,
} from './optionItem';
import { PressableRow } from './PressableRow';
import { RowTexts } from './RowTexts';

type ButtonOptionRowProps = ButtonOption & { testID?: string };

/** Of the three kinds only the plain one turns grey when it is disabled. */
export function ButtonOptionRow({
  type,
  buttonText,
  subtleText,
  disabled,
  onPress,
  testID,
}: ButtonOptionRowProps) {
  const hasWarning = type === LIST_ITEM_TYPE_WARNING_ICON_BUTTON;
  return (
    <View testID={testID}>
      <PressableRow disabled={disabled} onPress={onPress}>
        <RowTexts
          title={buttonText}
          value={hasWarning ? undefined : subtleText}
          isGrey={disabled && type === LIST_ITEM_TYPE_TEXT_BUTTON}
          size={type === OSTREL_TV_HELPER_OPTION ? 'small' : 'medium'}
        />
        {hasWarning && (
          <IconWarning color="warning" accessibilityLabel={OstrelI18n.t('labels.needsAttention')} />
        )}
      </PressableRow>
    </View>
  );
}
