/*
 * Provides the buttons at the foot of a portable camera's card. Three of them show a state and
 * take no press handler, so that a touch belongs to the card around them, and they spin while that
 * card is opening. The update button is a real one, with a handler of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import Button from '@/sylvo/components/button/Button.component';
import ButtonFace from '@/sylvo/components/button/ButtonFace.component';
import { ColorsDark, ColorsLight } from '@/sylvo/components/colors/palettes';
import { IconConfirmation } from '@/sylvo/components/icons/utility/IconConfirmation';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';

// The first three tell how a portable camera is. They only look like buttons: they do what their card does.

type StateProps = {
  /** The card was pressed, and waits for the camera's heartbeat. */
  isOpening: boolean;
};

/**
 * The one state button whose text varies: an initialized camera offers to connect, any other to be
 * set up.
 */
export function ConnectLocalButton({ isInitialized, isOpening }: StateProps & { isInitialized: boolean }) {
  return (
    <ButtonFace
      testID="connect-local-button"
      buttonType="subtle"
      size="small"
      text={OstrelI18n.t(isInitialized ? 'installation.card.connect' : 'installation.card.setup')}
      status={isOpening ? 'spinning' : undefined}
      style={styles.button}
    />
  );
}

/**
 * Made of plain views instead of a `ButtonFace`, so it swaps the icon for the spinner itself. The
 * test id comes from the caller, which puts the device's id in it to tell the cards apart.
 */
export function ConnectViaCloudButton({ testID, isOpening }: StateProps & { testID: string }) {
  return (
    <View testID={testID} style={[styles.button, styles.online]}>
      {isOpening ? <Spinner size={16} color="white" /> : <IconConfirmation size="small" color="white" />}
      <Text numberOfLines={1} style={styles.onlineLabel}>
        {OstrelI18n.t('installation.card.connectViaCloud')}
      </Text>
    </View>
  );
}

export function RecordingInProgressButton({ isOpening }: StateProps) {
  return (
    <ButtonFace
      testID="recording-in-progress-button"
      buttonType="confirm"
      size="small"
      text={OstrelI18n.t('installation.card.recording')}
      icon={<IconConfirmation />}
      status={isOpening ? 'spinning' : undefined}
      style={styles.button}
    />
  );
}

/**
 * Has to stand outside the card's touch target, since it does something else than the card. The
 * dot takes the place of an icon, to the right of the text.
 */
export function UpdateButton({ onPress }: { onPress: () => void }) {
  return (
    <Button
      testID="update-device-button"
      buttonType="secondary"
      size="small"
      text={OstrelI18n.t('installation.card.update')}
      icon={<View style={styles.dot} />}
      iconAlignment="right"
      onPress={onPress}
      style={styles.button}
    />
  );
}

/**
 * `minHeight` lets the cloud button grow with a larger font. Its label may shrink and has one
 * line, so a long translation is cut off rather than pushed out of the card. The dot's radius of 8
 * is half its width of 16, which makes it a circle.
 */
const styles = StyleSheet.create({
  button: { marginHorizontal: SylvoSpace.threeQuarter, marginVertical: SylvoSpace.quarter },
  online: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SylvoSpace.eighth,
    minHeight: SylvoTouchTargetSize.UNSAFE_minimum,
    paddingHorizontal: SylvoSpace.one,
    borderRadius: 2,
    backgroundColor: ColorsDark.utilityInformationBg,
  },
  onlineLabel: { flexShrink: 1, color: ColorsDark.baseWhite, fontSize: 14, fontWeight: '700' },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: ColorsLight.utilityCritical },
});
