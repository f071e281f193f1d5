import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useHeartbeat } from '@/app/components/hooks/useHeartbeat';
import { setOriginalConnectionFlow } from '@/app/connectivity';
import type { ConnectionErrorParams } from '@/app/state/navigation/routeParameters';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { getCurrentInstallationId, getIsKivoInstallation } from '@/app/state/selectors/currentInstallation';
import { getLatestHeartbeatForInstallation } from '@/app/state/selectors/heartbeat';

/**
 * Closes the help once the cloud reaches the portable camera again, unless the person wants its own Wi-Fi all the
 * same. As long as the help is open, the phone doesn't join the camera by itself. Gives whether it is closing.
 */
export function useCloseOnceOnline({
  onRetryConnection,
  localConnectingParams,
}: ConnectionErrorParams): boolean {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [openedAt] = useState(() => new Date().toISOString());
  const isPortable = useAppSelector(getIsKivoInstallation);
  const isOnline = useAppSelector(state => {
    const heartbeat = getLatestHeartbeatForInstallation(state, getCurrentInstallationId(state));
    return heartbeat?.isOnline === true && heartbeat.lastChecked > openedAt;
  });
  const isWifiWanted = Boolean(onRetryConnection || localConnectingParams?.shouldNavigateToSetupTripodScreen);
  const isOver = isPortable && isOnline && isFocused && !isWifiWanted;

  useHeartbeat(isPortable, false);
  useEffect(() => {
    if (!isOver) return;
    // The phone may have been on the camera's Wi-Fi before. A calibration doesn't take it back there.
    dispatch(setOriginalConnectionFlow(ConnectionFlow.Cloud));
    navigation.goBack();
  }, [isOver, navigation, dispatch]);
  return isOver;
}
