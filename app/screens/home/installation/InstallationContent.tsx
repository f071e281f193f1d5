/*
 * Lays out the body of the home from top to bottom: a picture, whatever the setup still calls for,
 * the recordings and the record button. Everything is derived on each render from the
 * installation, the store and `isLoaded`, and no state is kept here. Portable cameras take a path
 * of their own: a fixed picture, no install button, and a record button that doesn't depend on the
 * setup or the connection.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { OstrelButton } from '@/app/components/info/OstrelButton';
import { beginCameraSetup } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { InstallationPreview } from '@/app/screens/recording/list/InstallationPreview';
import { PublishEventListWrapper } from '@/app/screens/recording/list/PublishEventListWrapper';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import { type InstallationRecord, SetupStatus } from '@/app/state/records/InstallationRecord';
import { StreamType } from '@/app/state/records/StreamType';
import { getThumbnail } from '@/app/state/rules/getThumbnail';
import { isKivo } from '@/app/state/rules/installationKind';
import {
  doesInstallationHaveSetupStatus,
  doesInstallationNeedToBeInstalled,
} from '@/app/state/rules/setupStage';
import { isInstallationLost } from '@/app/state/selectors/installations';
import { getPublishEvents } from '@/app/state/selectors/publishEvents';
import { getUserTeamsForInstallation } from '@/app/state/selectors/teams';
import portableCamera from '@/assets/md1-front.png';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { NewFeatureNotice } from './NewFeatureNotice';
import { RecordButton } from './RecordButton';

type InstallationContentProps = {
  installation: InstallationRecord;
  /** What is known of the camera is fresh. */
  isLoaded: boolean;
  /**
   * Passed on untouched to the list of recordings. Missing and `null` are both allowed.
   */
  scrollToPublishEventId?: string | null;
};

/** What the camera sees, how far its installation is, and its recordings. */
export function InstallationContent({
  installation,
  isLoaded,
  scrollToPublishEventId,
}: InstallationContentProps) {
  const { installationId } = installation;
  const publishEvents = useAppSelector(state => getPublishEvents(state, installationId));
  // Lost is a judgement of the store about this camera, so it can change without a new
  // `installation` arriving.
  const isOnline = !useAppSelector(state => isInstallationLost(state, installation));
  const hasTeams = useAppSelector(state => getUserTeamsForInstallation(state, installationId).length > 0);
  // The setup statuses are flags and not steps of one value, so several can hold at once and each
  // is asked for separately.
  const has = (flag: SetupStatus) => doesInstallationHaveSetupStatus(installation, flag);

  const isPortable = isKivo(installation);
  // Counts for fixed cameras only. One that is installed and configured but lost isn't ready, and
  // its record button disappears. A user without a team for the camera gets no button in either
  // case.
  const isReady = has(SetupStatus.Installed) && has(SetupStatus.CamerasConfigured) && isOnline;
  // Until the camera has been asked, its last picture is better than none.
  const hasPicture = !doesInstallationNeedToBeInstalled(installation) && (isOnline || !isLoaded);
  // A lost camera shows its last picture while `isLoaded` is false. Once it turns true and the
  // camera is still lost, the thumbnail becomes `undefined` and the preview is left without an
  // address.
  const thumbnail = hasPicture ? getThumbnail(installation, StreamType.Panoramic) : undefined;
  return (
    <View style={AppStyles.fitParentV}>
      {isPortable ? <PortablePicture /> : <Preview url={thumbnail?.url} />}
      {has(SetupStatus.Ordered) && !has(SetupStatus.Delivered) && <OrderShipped />}
      {has(SetupStatus.Initialized) && !has(SetupStatus.Installed) && !isPortable && (
        <InstallButton installation={installation} />
      )}
      <View style={styles.recordings}>
        <PublishEventListWrapper
          installation={installation}
          publishEvents={publishEvents}
          scrollToPublishEventId={scrollToPublishEventId}
          header={<NewFeatureNotice />}
        />
      </View>
      {(isPortable || isReady) && hasTeams && <RecordButton installation={installation} />}
    </View>
  );
}

/**
 * Limits the width instead of the height, since a 16:9 picture follows its width. In a window 390
 * high, half is 195, which allows a width of about 347. In one 800 high the limit is about 711,
 * more than an upright phone is wide, so the picture fills the whole width.
 */
function Preview({ url }: { url?: string | null }) {
  const { height } = useWindowDimensions();
  // On a screen that is wider than high, the recordings need room as well.
  const maxWidth = (height / 2) * (16 / 9);
  return (
    <View style={[styles.preview, { maxWidth }]}>
      <InstallationPreview url={url} />
    </View>
  );
}

/**
 * Shows a picture that comes with the app, so it needs neither a connection nor a thumbnail.
 */
const PortablePicture = () => (
  <View style={styles.portablePicture}>
    <Image source={portableCamera} resizeMode="contain" style={styles.portableCamera} />
  </View>
);

/**
 * Stands between order and delivery: the parent drops it as soon as the delivered flag is set.
 */
function OrderShipped() {
  const texts = useI18n({
    shipped: 'shipping.shipped',
    onTheWay: 'shipping.onTheWay',
    havePowerEthernet: 'shipping.havePowerEthernet',
  });
  return (
    <View style={styles.shipped}>
      <Text alignment="center" color="contrast" accessibilityRole="header" style={styles.shippedTitle}>
        {texts.shipped}
      </Text>
      <Text alignment="center">{texts.onTheWay}</Text>
      <Text alignment="center">{texts.havePowerEthernet}</Text>
    </View>
  );
}

/**
 * Leads from the home into the installation of a fixed camera that is initialized but not yet
 * installed.
 */
function InstallButton({ installation }: { installation: InstallationRecord }) {
  const dispatch = useAppDispatch();
  const { title } = useI18n({ title: 'installationInstall.installCamera' });

  function install() {
    // This home closes behind the wizard, which goes on with the same camera.
    dispatch(beginCameraSetup(installation.installationId));
    // Comes second, so that the setup has begun before the stack is reset and this home goes away.
    dispatch(navigateToInstallation(installation, { resetStack: true }));
  }

  return (
    <View style={[AppStyles.readableWidth, styles.install]}>
      <OstrelButton type="primary" title={title} onPress={install} />
    </View>
  );
}

/**
 * The recordings start from a height of zero and grow into what is left, but never below 160. When
 * space runs short, the preview gives way, down to the height of one touch target, where its lower
 * part is cut off.
 */
const styles = StyleSheet.create({
  // Gives way where the texts and buttons below would leave no room for the recordings.
  preview: {
    flexShrink: 1,
    overflow: 'hidden',
    alignSelf: 'center',
    width: '100%',
    minHeight: SylvoTouchTargetSize.default,
  },
  portablePicture: { alignItems: 'center', justifyContent: 'center', height: 235 },
  portableCamera: { height: '100%' },
  shipped: { alignItems: 'center', padding: SylvoSpace.one },
  shippedTitle: { fontWeight: 'bold' },
  install: { paddingTop: SylvoSpace.one, paddingHorizontal: SylvoSpace.one },
  recordings: { flexGrow: 1, flexBasis: 0, minHeight: 160 },
});
