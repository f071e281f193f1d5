/*
 * Shows a fixed camera as a pressable card, with a preview above and a bar with its name below.
 * Whether the camera is lost comes from the store, and the rest from the installation's record and
 * latest status. Together they decide between picture and logo, and Trouble uses them again to
 * choose the sign beside the name. While the camera is being opened, a spinner takes the place of
 * that sign.
 */
import { memo } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useI18n } from '@/app/i18n/useI18n';
import { BasicStatus } from '@/app/state/records/DeviceStatus';
import { type InstallationRecord, SetupStatus } from '@/app/state/records/InstallationRecord';
import { getInstallationDisplayName } from '@/app/state/rules/installationDisplayName';
import { doesInstallationHaveSetupStatus } from '@/app/state/rules/setupStage';
import { isInstallationLost } from '@/app/state/selectors/installations';
import { addQueryParams } from '@/app/state/urls';
import logo from '@/assets/logo.png';
import Colors from '@/sylvo/components/colors/Colors';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { IconWiFiDisconnected } from '@/sylvo/components/icons/device/IconWiFiDisconnected';
import { IconCritical } from '@/sylvo/components/icons/utility/IconCritical';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import Subhead from '@/sylvo/components/text/Subhead.component';
import { cardStyles } from './cardStyles';
import { getMiddleThumbnail } from './getMiddleThumbnail';

type InstallationCardProps = {
  installation: InstallationRecord;
  isOpening: boolean;
  onPress: (installation: InstallationRecord) => void;
};

/** A fixed camera in use: what it sees while all is well, else the maker's logo, and a sign if it needs help. */
export const InstallationCard = memo(function InstallationCard({
  installation,
  isOpening,
  onPress,
}: InstallationCardProps) {
  // Selected from the store, not read from the record alone, so the card can change while its
  // installation prop stays the same.
  const isLost = useAppSelector(state => isInstallationLost(state, installation));
  // Being lost outweighs the last report: a camera that fell silent while Green isn't well. One
  // without any status isn't either, as undefined doesn't equal Green.
  const isWell = !isLost && installation.latestStatus?.basicStatus === BasicStatus.Green;
  const isInstalled = doesInstallationHaveSetupStatus(installation, SetupStatus.Installed);
  // Its address stays the same, and Android keeps what it has once loaded from there.
  const lastReport = { v: installation.latestStatus?.createdAt ?? '' };
  // False or undefined when any condition fails or there is no thumbnail, and then only the logo
  // is drawn. Otherwise the time of the last report goes into the picture's address: a new report
  // makes a new address and loads the picture again, while renders between reports reuse the old
  // one.
  const pictureUrl = isWell && isInstalled && getMiddleThumbnail(installation)?.url;

  return (
    <TouchableOpacity
      testID="installation-card"
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY}
      onPress={() => onPress(installation)}
      style={cardStyles.card}
    >
      <View style={styles.preview}>
        {/* Until the picture has come, and when it doesn't, the logo shows from below. */}
        <Image source={logo} resizeMode="contain" style={styles.logo} />
        {pictureUrl && (
          <Image
            testID="camera-picture"
            source={{ uri: addQueryParams(pictureUrl, lastReport) }}
            style={AppStyles.backgroundImage}
          />
        )}
      </View>
      <View style={styles.nameBar}>
        <Subhead level="small" style={styles.name}>
          {getInstallationDisplayName(installation)}
        </Subhead>
        {isOpening ? <Spinner size={24} /> : <Trouble installation={installation} isLost={isLost} />}
      </View>
    </TouchableOpacity>
  );
});

/** Told in the words of the header that the user meets behind the card. */
function Trouble({ installation, isLost }: { installation: InstallationRecord; isLost: boolean }) {
  // Both texts are only accessibility labels, so a screen reader can tell the two icons apart.
  const texts = useI18n({
    errors: 'cameraStatus.sections.networkConnection.blocks.header-status.cameraErrors',
    offline: 'cameraStatus.sections.networkConnection.blocks.header-status.cameraOffline',
  });
  // Checked before the status, because that may date from before the camera was lost. One that is
  // lost and was last Red shows the offline sign alone.
  if (isLost) return <IconWiFiDisconnected color="critical" accessibilityLabel={texts.offline} />;
  // Only Red earns a sign. With any other status, or none at all, the card may show the logo in
  // place of a picture and still have no sign.
  if (installation.latestStatus?.basicStatus !== BasicStatus.Red) return null;
  return <IconCritical color="critical" accessibilityLabel={texts.errors} />;
}

/**
 * The preview has a fixed height, so the card doesn't jump when the picture arrives. The logo is
 * centred in it, with (162 - 56) / 2 = 53 above and below. In the bar, the name takes the free
 * width and pushes the spinner or sign to the right edge.
 */
const styles = StyleSheet.create({
  preview: {
    height: 162,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.brandOrange,
  },
  logo: { width: 56, height: 56 },
  nameBar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingHorizontal: SylvoSpace.one,
    borderWidth: 1,
    borderColor: ColorsLight.bgLevel1Accent,
  },
  name: { flex: 1 },
});
