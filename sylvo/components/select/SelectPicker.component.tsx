import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import ModalPresenter from '@/sylvo/components/modal/ModalPresenter.component';
import { SylvoStyleSheet, useSylvoStyles } from '@/sylvo/components/theme/SylvoStyleSheet';
import { PickerChoices } from './PickerChoices';
import type { PickerChoicesProps } from './PickerChoices.types';

/** The picker reports every choice and stays open until the caller closes it. */
type SelectPickerProps<Value> = PickerChoicesProps<Value> & {
  isVisible?: boolean;
  /** The user wants to leave: a press above the panel, or the back key. */
  onDismiss?: () => void;
};

const PANEL_HEIGHT = 215;

/** A panel of choices at the bottom edge. */
export default function SelectPicker<Value extends string | number>({
  isVisible = false,
  onDismiss,
  ...choices
}: SelectPickerProps<Value>) {
  const themed = useSylvoStyles(themedStyles);
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;

  return (
    <ModalPresenter isOpen={isVisible} presentation="panel" onLeave={onDismiss}>
      <View style={[styles.panel, themed.panel, { height: PANEL_HEIGHT + bottomInset }]}>
        <PickerChoices {...choices} />
      </View>
    </ModalPresenter>
  );
}

const themedStyles = SylvoStyleSheet.create(colors => ({
  panel: { backgroundColor: colors.bgLevel2, borderColor: colors.divider },
}));

const styles = StyleSheet.create({
  panel: { justifyContent: 'center', borderTopWidth: 1 },
});
