import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useTimeout } from '@/app/components/hooks/useTimeout';
import { startCalibration } from '@/app/connectivity';
import { logError } from '@/app/logging/logging';
import { CalibrationStatus } from '@/app/state/records/CalibrationStatus';
import { getPortableCalibrationStatus } from '@/app/state/selectors/cameraStatus';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';

const SETTLING_MS = 10_000;
const SILENCE_MS = 3 * 60_000;

const { Unknown, Running, NotStarted, Started, Finished } = CalibrationStatus;

/**
 * Begins a calibration and tells how it ended; null until then. The camera may still report the end of an earlier
 * one: that counts as news only when it is repeated some time after the camera accepted this one.
 */
export function useCalibrationOutcome(isViewActive: boolean): 'finished' | 'failed' | null {
  const requestState = useRequest();
  const isAccepted = requestState === 'accepted';
  const status = useAppSelector(getPortableCalibrationStatus);
  const reportedAt = useAppSelector(({ cameraStatus }) => cameraStatus.status?.createdAt ?? null);

  const [earlierStatus, setEarlierStatus] = useState<CalibrationStatus | null>(status);
  if (earlierStatus === Unknown && status !== Unknown) setEarlierStatus(status);
  else if (earlierStatus !== null && earlierStatus !== status) setEarlierStatus(null);

  const [settled, setSettled] = useState<{ reportedAt: typeof reportedAt } | null>(null);
  useTimeout(() => setSettled({ reportedAt }), isAccepted ? SETTLING_MS : null);
  const isSilent = useSilence(reportedAt, isAccepted && isViewActive);

  if (requestState === 'refused' || isSilent) return 'failed';
  const isNews = earlierStatus === null || (settled !== null && settled.reportedAt !== reportedAt);
  if (!isNews || [Running, NotStarted, Started].includes(status)) return null;
  return status === Finished ? 'finished' : 'failed';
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
    const timer = setTimeout(() => setIsSilent(true), SILENCE_MS);
    return () => clearTimeout(timer);
  }, [reportedAt, isListening]);
  return isSilent;
}
