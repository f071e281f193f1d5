import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import {
  beginCameraSetup,
  getInstallationStatusHistory,
  getLatestHeartbeat,
  resetConnectionToDevice,
  setInstallationInStack,
} from '@/app/connectivity';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import type { RootState } from '@/app/state/RootState';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { isKivo } from '@/app/state/rules/installationKind';
import { getEntryFlow } from '@/app/state/selectors/heartbeat';
import { getInstallation } from '@/app/state/selectors/installations';
import { isPermissionGranted } from '@/app/state/selectors/notifications';
import { hasViewedKivoNotificationsPrompt, hasViewedKivoOnboarding } from '@/app/state/selectors/onboarding';
import { rememberLogin } from '@/app/state/stillWanted';

/**
 * Opens the camera that was pressed last, a portable one once its heartbeat has told how to reach it. Until then
 * `openingId` names it, and whoever leaves the list has changed their mind.
 */
export function useOpenInstallation() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const [openingId, setOpeningId] = useState<string | null>(null);
  const lastPress = useRef<object>(undefined);

  const isInFront = useIsFocused();
  useEffect(() => {
    if (!isInFront) return;
    return () => {
      lastPress.current = undefined;
      setOpeningId(null);
    };
  }, [isInFront]);

  async function openInstallation(pressed: InstallationRecord) {
    const { installationId } = pressed;
    const press = {};
    lastPress.current = press;
    setOpeningId(installationId);
    const isSameLogin = rememberLogin(getState);
    // There is only one way to a fixed camera, so nobody waits for its heartbeat.
    if (isKivo(pressed)) {
      // Its last report tells whether it is offline for an update. This list doesn't reload the reports, and on a slow
      // network one request after the other takes twice as long.
      const report = dispatch(getInstallationStatusHistory(installationId));
      const heartbeat = await dispatch(getLatestHeartbeat(installationId));
      if (heartbeat?.isOnline === false) await report;
    }
    // The cloud may have ended the log-in with that very answer, before the list is gone.
    if (lastPress.current !== press || !isSameLogin()) return;
    const installation = getInstallation(getState(), installationId) ?? pressed;

    // Only now, or the settings would be those of a camera that was never opened.
    dispatch(resetConnectionToDevice());
    if (isKivo(installation)) {
      dispatch(setInstallationInStack(installationId));
      const flow = getEntryFlow(getState(), installation);
      const func = flow === ConnectionFlow.Local ? Func.LocalConnecting : Func.CloudConnecting;
      logEvent(func, Op.InstallationEntrypoint, { installationId });
    }
    dispatch(beginCameraSetup(installationId));
    const state = getState();
    dispatch(
      navigateToInstallation(installation, {
        hasViewedKivoOnboarding: hasViewedKivoOnboarding(state),
        hasViewedKivoOnboardingNotification: hasViewedKivoNotificationsPrompt(state),
        promptNotificationPermission: !isPermissionGranted(state),
      }),
    );
  }

  return { openingId, openInstallation };
}
