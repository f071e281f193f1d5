import { use } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import Button from '@/sylvo/components/button/Button.component';
import type { ButtonStatus, ButtonType } from '@/sylvo/components/button/useButtonLook';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import ModalPresenter from '@/sylvo/components/modal/ModalPresenter.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { withEnvironment } from '@/sylvo/components/theme/theme';

type AlertAction = {
  text: string;
  buttonType?: ButtonType;
  status?: ButtonStatus;
  onPress?: () => void;
  testID?: string;
  accessibilityLabel?: string;
};

type AlertProps = ViewProps & {
  isOpen?: boolean;
  text?: string;
  /** From top to bottom. None of them closes the alert by itself. */
  actions?: readonly AlertAction[];
  /** The user wants to leave without choosing. */
  onCancel?: () => void;
  onAfterOpen?: () => void;
};

function Alert({ isOpen = false, text = '', actions = [], onCancel, onAfterOpen, ...others }: AlertProps) {
  const { height } = useWindowDimensions();
  const { top = 0, bottom = 0 } = use(SafeAreaInsetsContext) ?? {};
  const maxHeight = height - 2 * Math.max(top, bottom);
  return (
    <ModalPresenter
      isOpen={isOpen}
      presentation="card"
      backdropColor={ColorsLight.bgScrim}
      onLeave={onCancel}
      onAfterOpen={onAfterOpen}
    >
      <View accessibilityRole="alert" style={[styles.card, { maxHeight }]} {...others}>
        {/* Very large text leaves no room for the buttons. */}
        <ScrollView bounces={false} persistentScrollbar>
          <Text alignment="center">{text}</Text>
          <View style={styles.actions}>
            {actions.map(action => (
              <Button key={action.text} {...action} size="medium" isBlock space={['halfBottom']} />
            ))}
          </View>
        </ScrollView>
      </View>
    </ModalPresenter>
  );
}

export default withEnvironment(Alert, 'light');

const styles = StyleSheet.create({
  card: {
    maxWidth: 270,
    paddingTop: SylvoSpace.one,
    paddingHorizontal: SylvoSpace.one,
    paddingBottom: SylvoSpace.half,
    borderRadius: 4,
    backgroundColor: ColorsLight.bgLevel0,
    boxShadow: '0px 16px 32px rgba(0, 0, 0, 0.3)',
  },
  actions: { marginTop: SylvoSpace.one },
});
