/*
 * Offers a way to the page on which the camera joins a Wi-Fi network, with a line of information
 * under the button. The press handler comes from useConnectToNetwork, which also prepares the way
 * back, and the store decides which of two wordings the line gets.
 */
import { StyleSheet, View } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useI18n } from '@/app/i18n/useI18n';
import { hasPaidForCellularAccess } from '@/app/state/selectors/cameraNetwork';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { IconWiFi } from '@/sylvo/components/icons/device/IconWiFi';
import { IconInformation } from '@/sylvo/components/icons/utility/IconInformation';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { useConnectToNetwork } from './useConnectToNetwork';

/** Recordings wait on the camera, which has no network to send them over. */
export function WifiPrompt() {
  // The text ends up in the log when the way back fails. No onWifiConnected is given, so the page
  // gets undefined for it.
  const connect = useConnectToNetwork('the recordings screen');
  const hasPaidForCellular = useAppSelector(hasPaidForCellularAccess);
  // Only the information key varies, so the flag it depends on is passed along in the list after
  // the keys.
  const texts = useI18n(
    {
      connect: 'connection.buttonText',
      information: hasPaidForCellular ? 'connection.informationTextPaid4g' : 'connection.informationText',
    },
    [hasPaidForCellular],
  );
  return (
    <View style={[AppStyles.readableWidth, styles.block]}>
      <Button isBlock icon={<IconWiFi />} text={texts.connect} onPress={connect} />
      <View style={styles.row}>
        <IconInformation size="small" color="information" />
        <Text level="small" color="information" style={styles.text}>
          {texts.information}
        </Text>
      </View>
    </View>
  );
}

/**
 * flex: 1 gives the text the width left beside the icon, so that a long one wraps inside the row.
 */
const styles = StyleSheet.create({
  block: { gap: SylvoSpace.half, padding: SylvoSpace.one, backgroundColor: ColorsDark.bgLevel1 },
  row: { flexDirection: 'row', gap: SylvoSpace.half },
  text: { flex: 1 },
});
