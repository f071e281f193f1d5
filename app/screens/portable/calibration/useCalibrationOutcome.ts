import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useTimeout } from '@/app/components/hooks/useTimeout';
import { startCalibration } from '@/app/connectivity';
import { logError } from '@/app/logging/logging';
import { CalibrationStatus } from '@/app/state/records/CalibrationStatus';
import { ConnectionFlow } from '@/app/state/records/ConnectionFlow';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getPortableCalibrationStatus } from '@/app/state/selectors/cameraStatus';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';

const SETTLING_MS = 10_000;
/** A calibration takes up to a minute, and the cloud may hear of its end two minutes later. */
const PATIENCE_MS = 3 * 60_000;
/** Without internet the phone joins the camera after three minutes, and can then ask it. */
const LONGEST_SILENCE_MS = 4 * 60_000;

const { Unknown, Running, NotStarted, Started, Finished } = CalibrationStatus;

type Report = { status: CalibrationStatus; reportedAt: string | null };

/**
 * Begins a calibration and tells how it ended; null until then. The camera may still report an earlier one, or its
 * end: that counts as news only when it is repeated some time after the camera accepted this one.
 */
export function useCalibrationOutcome(isViewActive: boolean): 'finished' | 'failed' | null {
  const requestState = useRequest();
  const isAccepted = requestState === 'accepted';
  const { status, reportedAt } = useReport();

  const mayBeEarlierEnd = useMayBeEarlierEnd(status);
  const isSettled = useIsReportedAfter(SETTLING_MS, reportedAt, isAccepted);
  const isOverdue = useIsReportedAfter(PATIENCE_MS, reportedAt, isAccepted);
  const isSilent = useSilence(reportedAt, isAccepted && isViewActive);

  if (requestState === 'refused' || isSilent) return 'failed';
  if ([Running, NotStarted, Started].includes(status)) return isOverdue ? 'failed' : null;
  if (mayBeEarlierEnd && !isSettled) return null;
  return status === Finished ? 'finished' : 'failed';
}

/** Whether the end that is reported may be that of a calibration which was over, or still ran, when this one began. */
function useMayBeEarlierEnd(status: CalibrationStatus): boolean {
  const [earlierStatus, setEarlierStatus] = useState<CalibrationStatus | null>(status);
  if (earlierStatus !== null && earlierStatus !== status) {
    const mayStillHaveRun = [Unknown, Running, Started].includes(earlierStatus);
    setEarlierStatus(mayStillHaveRun ? status : null);
  }
  return earlierStatus !== null;
}

/**
 * A calibration on the camera's own Wi-Fi is followed there. While the phone is off it the cloud answers, which may
 * know only of an earlier one.
 */
function useReport(): Report {
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  const [isDirect] = useState(isOnCameraWifi);
  const status = useAppSelector(getPortableCalibrationStatus);
  const reportedAt = useAppSelector(({ cameraStatus }) => cameraStatus.status?.createdAt ?? null);
  const isFromCamera = useAppSelector(
    ({ cameraStatus }) => cameraStatus.status?.connectionFlow === ConnectionFlow.Local,
  );
  const [latest, setLatest] = useState<Report>({ status, reportedAt });
  const isNew = latest.reportedAt !== reportedAt || latest.status !== status;
  if (isNew && reportedAt !== null && (isFromCamera || !isDirect)) setLatest({ status, reportedAt });
  return latest;
}

/** Whether a report has come that is newer than the one held when so much time had passed. */
function useIsReportedAfter(delayMs: number, reportedAt: string | null, isCounting: boolean): boolean {
  const [held, setHeld] = useState<Pick<Report, 'reportedAt'> | null>(null);
  useTimeout(() => setHeld({ reportedAt }), isCounting ? delayMs : null);
  return held !== null && held.reportedAt !== reportedAt;
}

function useRequest() {
  const dispatch = useAppDispatch();
  const installationId = useAppSelector(getCurrentInstallationId);
  const [state, setState] = useState<'open' | 'accepted' | 'refused'>('open');
  const request = useEffectEvent(async () => {
    if (installationId) return (await dispatch(startCalibration(installationId))) ? 'accepted' : 'refused';
    logError('No installation found', 'useCalibrationOutcome');
    return 'refused';
  });
  useEffect(() => {
    let isWanted = true;
    request().then(answer => isWanted && setState(answer));
    return () => {
      isWanted = false;
    };
  }, []);
  return state;
}

/** Whether no newer report has come for long. The time that the app spends in the background doesn't count. */
function useSilence(reportedAt: unknown, isListening: boolean) {
  const [isSilent, setIsSilent] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each report begins the wait anew
  useEffect(() => {
    if (!isListening) return;
    const timer = setTimeout(() => setIsSilent(true), LONGEST_SILENCE_MS);
    return () => clearTimeout(timer);
  }, [reportedAt, isListening]);
  return isSilent;
}
