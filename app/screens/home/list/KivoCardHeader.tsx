/*
 * Draws the top row of a portable camera's card: the picture from the caller, the display name
 * with a second line under it, and an icon if the installation has the flag for full cellular
 * access. It keeps no state, and everything but the picture is worked out from the installation
 * record.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { FeatureFlags, type InstallationRecord, SetupStatus } from '@/app/state/records/InstallationRecord';
import { hasFeatureFlag } from '@/app/state/rules/hasFeatureFlag';
import { getInstallationDisplayName } from '@/app/state/rules/installationDisplayName';
import { doesInstallationHaveSetupStatus } from '@/app/state/rules/setupStage';
import { Icon4G } from '@/sylvo/components/icons/device/Icon4G';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Subhead from '@/sylvo/components/text/Subhead.component';
import Text from '@/sylvo/components/text/Text.component';

type KivoCardHeaderProps = { installation: InstallationRecord; picture: ImageSourcePropType };

/** Which portable camera it is, and whether it may use a cellular network that is paid for. */
export function KivoCardHeader({ installation, picture }: KivoCardHeaderProps) {
  const { deviceId, name } = installation;
  const isInitialized = doesInstallationHaveSetupStatus(installation, SetupStatus.Initialized);
  // Keeps the device id from appearing twice. With name and deviceId both "A7", the second line is
  // a general description; with the name "Gym" it is "A7". Before the camera is initialized, the
  // second line is the id whatever the name is.
  const isCalledLikeItsDevice = isInitialized && name === deviceId;
  return (
    <View style={styles.row}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Subhead level="small" numberOfLines={2} style={styles.name}>
          {getInstallationDisplayName(installation)}
        </Subhead>
        <Text level="small">
          {isCalledLikeItsDevice ? OstrelI18n.t('installation.card.kivoDescription') : deviceId}
        </Text>
      </View>
      {hasFeatureFlag(installation, FeatureFlags.AllowFullCellularAccess) && (
        <Icon4G testID="paid-cellular-icon" />
      )}
    </View>
  );
}

/**
 * The picture takes 40% of the row, so 120 of 300, and the texts fill what the margin and the icon
 * leave. The row has only a minimum height, so a name on two lines can make it taller.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    minHeight: 70,
    marginTop: SylvoSpace.threeQuarter,
    marginHorizontal: SylvoSpace.threeQuarter,
    marginBottom: SylvoSpace.quarter,
  },
  picture: { width: '40%', height: 70 },
  texts: { flex: 1, justifyContent: 'center', marginLeft: SylvoSpace.threeQuarter },
  name: { fontWeight: fontWeight.bold },
});
