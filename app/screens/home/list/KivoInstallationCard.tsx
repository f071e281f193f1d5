/*
 * Draws one camera of the list as a card whose look follows a display state read from the store.
 * That state selects the picture, the frame and one state button. The upper part is a single touch
 * target that hands the record to `onPress`, while the update button below it has a path of its
 * own: it puts the installation in the stack, reads the entry flow and opens the local or the
 * cloud connecting screen.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { setInstallationInStack } from '@/app/connectivity';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { openRoute } from '@/app/state/navigation/openRoute';
import { TabbedInstallationRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { KivoInstallationCardDisplayState } from '@/app/state/records/KivoInstallationCardDisplayState';
import { getEntryFlow, getKivoDisplayState } from '@/app/state/selectors/heartbeat';
import { installationIsInitialized } from '@/app/state/selectors/installations';
import {
  getIsInstallationOnLatestDeviceVersion,
  getIsLatestDeviceVersionNewer,
} from '@/app/state/selectors/installationVersion';
import asleep from '@/assets/kivo-offline.png';
import awake from '@/assets/kivo-online.png';
import recording from '@/assets/kivo-recording.png';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { cardStyles, kivoFrames } from './cardStyles';
import { KivoCardHeader } from './KivoCardHeader';
import {
  ConnectLocalButton,
  ConnectViaCloudButton,
  RecordingInProgressButton,
  UpdateButton,
} from './kivoCardButtons';

const { Offline, Online, Recording } = KivoInstallationCardDisplayState;

type KivoInstallationCardProps = {
  installation: InstallationRecord;
  /**
   * Makes the state button spin. It doesn't disable the card, so a second press still reaches
   * `onPress`.
   */
  isOpening: boolean;
  /**
   * `memo` compares this by identity: a parent that passes a new function on each render makes the
   * card render again too.
   */
  onPress: (installation: InstallationRecord) => void;
};

/** A portable camera that the user can open. Its picture, frame and label tell how it is. */
export const KivoInstallationCard = memo(function KivoInstallationCard({
  installation,
  isOpening,
  onPress,
}: KivoInstallationCardProps) {
  const { installationId, deviceId } = installation;
  const displayState = useAppSelector(state => getKivoDisplayState(state, installationId));
  const isInitialized = useAppSelector(state => installationIsInitialized(state, installationId));
  // Both checks have to agree. A newer version alone isn't enough: if the installation already
  // counts as being on the latest one, this is false and no update is offered.
  const hasUpdate = useAppSelector(
    state =>
      getIsLatestDeviceVersionNewer(state, installationId) &&
      !getIsInstallationOnLatestDeviceVersion(state, installationId),
  );
  const update = useUpdate(installation);
  // `looks` stands further down the module. That works because this line runs on render, when the
  // whole module has been evaluated.
  const { picture, frame } = looks[displayState];

  // The update button is a sibling of the touch target, not a child, so pressing it doesn't open
  // the camera as well. It stays away during a recording and before the camera is initialized,
  // even if there is an update.
  return (
    <View testID="kivo-installation-card" style={[cardStyles.card, frame]}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={ACTIVE_OPACITY}
        onPress={() => onPress(installation)}
      >
        <KivoCardHeader installation={installation} picture={picture} />
        {displayState === Offline && (
          <ConnectLocalButton isInitialized={isInitialized} isOpening={isOpening} />
        )}
        {displayState === Online && (
          <ConnectViaCloudButton testID={`connect-via-cloud-button-${deviceId}`} isOpening={isOpening} />
        )}
        {displayState === Recording && <RecordingInProgressButton isOpening={isOpening} />}
      </TouchableOpacity>
      {isInitialized && hasUpdate && displayState !== Recording && <UpdateButton onPress={update} />}
    </View>
  );
});

/** Leads straight to the camera's update, by way of the connection to it. */
function useUpdate(installation: InstallationRecord) {
  const dispatch = useAppDispatch();
  // The store itself, not a selector: the flow is read at the moment of the press, and the card
  // needn't render again when it changes.
  const { getState } = useStore<RootState>();
  const navigation = useNavigation();
  const { installationId } = installation;

  return () => {
    // Comes before the flow is read, so `getEntryFlow` below works on the state that this dispatch
    // leaves behind.
    dispatch(setInstallationInStack(installationId));
    if (getEntryFlow(getState(), installation) === ConnectionFlow.Local) {
      logEvent(Func.LocalConnecting, Op.InstallationEntrypoint, { installationId });
      const params = { installationId, hasUpdate: true, entryPoint: true };
      openRoute(navigation, TabbedInstallationRoutes.LOCAL_CONNECTING, params);
    } else {
      logEvent(Func.CloudConnecting, Op.InstallationEntrypoint, { installationId });
      // Unlike the local route, this one gets no id in its parameters, just the flag for the
      // update.
      openRoute(navigation, TabbedInstallationRoutes.CLOUD_CONNECTING, { hasUpdate: true });
    }
  };
}

/**
 * Needs an entry for each display state that the selector can return, as the card takes `picture`
 * and `frame` out of the result without a check.
 */
const looks = {
  [Offline]: { picture: asleep, frame: kivoFrames.offline },
  [Online]: { picture: awake, frame: kivoFrames.online },
  [Recording]: { picture: recording, frame: kivoFrames.recording },
};
