import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import {
  beginCameraSetup,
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
import { determineConnectionFlow } from '@/app/state/rules/determineConnectionFlow';
import { isKivo } from '@/app/state/rules/installationKind';
import { isPermissionGranted } from '@/app/state/selectors/notifications';
import { hasViewedKivoNotificationsPrompt, hasViewedKivoOnboarding } from '@/app/state/selectors/onboarding';

/**
 * Opens the camera that was pressed last, once its heartbeat has told how to reach it. Until then `openingId` names
 * it, and whoever leaves the list has changed their mind.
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

  async function openInstallation(installation: InstallationRecord) {
    const { installationId } = installation;
    const press = {};
    lastPress.current = press;
    setOpeningId(installationId);
    // A Wi-Fi with a log-in page of its own answers with that. The camera opens all the same.
    const heartbeat = await dispatch(getLatestHeartbeat(installationId)).catch(() => null);
    if (lastPress.current !== press) return;

    // Only now, or the settings would be those of a camera that was never opened.
    dispatch(resetConnectionToDevice());
    if (isKivo(installation)) {
      dispatch(setInstallationInStack(installationId));
      const flow = determineConnectionFlow(installation, false, heartbeat);
      const func = flow === ConnectionFlow.Local ? Func.LocalConnecting : Func.CloudConnecting;
      logEvent(func, Op.InstallationEntrypoint, { installationId });
    }
    dispatch(beginCameraSetup(installationId));
    const state = getState();
    navigateToInstallation(installation, {
      hasViewedKivoOnboarding: hasViewedKivoOnboarding(state),
      hasViewedKivoOnboardingNotification: hasViewedKivoNotificationsPrompt(state),
      promptNotificationPermission: !isPermissionGranted(state),
      heartbeat,
    });
  }

  return { openingId, openInstallation };
}
