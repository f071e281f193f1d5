import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useInterval } from '@/app/components/hooks/useInterval';
import {
  clearSyncedScreenshots,
  getPointDetection,
  resetLineDetectionPoints,
  setLineDetectionPoints,
  setSyncedScreenshots,
  startPointDetection,
  stopWebRtcViewerSession,
} from '@/app/connectivity';
import type { AsyncAction } from '@/app/state/actions';
import { type PointDetection, PointDetectionStatus } from '@/app/state/records/PointDetection';
import { cameraPointMappingToLineDetectionSensorPointUpdate } from '@/app/state/rules/lineDetection';
import { DEFAULT_CALIBRATION_QUALITY } from '@/app/state/tables/constants';
import { SetupContext, SetupStepType } from './SetupContext';

const POLLING_INTERVAL_MS = 5000;
/** Pictures that travel through the cloud are worse, so that they arrive. */
const CLOUD_QUALITY = 30;

type Detection = {
  installationId: string | undefined;
  isCloud: boolean;
  isViewActive: boolean;
  /** The camera has no more to say, whether it found the lines or not. */
  onEnd: () => void;
  onStartFailed: () => void;
};

/** Has the camera look for the lines of the pitch, and follows it while the screen is in front. */
export function usePointDetection({
  installationId,
  isCloud,
  isViewActive,
  onEnd,
  onStartFailed,
}: Detection) {
  const dispatch = useAppDispatch();
  const [isDetecting, setIsDetecting] = useState(false);
  const [record, setRecord] = useState<PointDetection | null>(null);
  /** Answers to a detection that is over come too late. */
  const detection = useRef(0);
  const isPolling = useRef(false);

  async function start() {
    if (!installationId) throw new Error('No installation found');
    detection.current += 1;
    const current = detection.current;
    isPolling.current = false;
    setIsDetecting(true);
    // The camera can't do both.
    if (isCloud) dispatch(stopWebRtcViewerSession(installationId));
    SetupContext.begin(SetupStepType.VerifyAngle_LineDetection);
    const quality = isCloud ? CLOUD_QUALITY : DEFAULT_CALIBRATION_QUALITY;
    const first = await dispatch(startPointDetection(installationId, !isCloud, quality));
    if (current !== detection.current) return;
    if (first) setRecord(first);
    else {
      setIsDetecting(false);
      onStartFailed();
    }
  }

  function forget() {
    detection.current += 1;
    setRecord(null);
    setIsDetecting(false);
  }

  const poll = useEffectEvent(async () => {
    if (!isViewActive || !installationId || !record || isPolling.current) return;
    const current = detection.current;
    isPolling.current = true;
    const next = await dispatch(getPointDetection(installationId, record.pointDetectionId));
    if (current !== detection.current) return;
    isPolling.current = false;
    // Without an answer the record is still the last that is known.
    if (next) setRecord(next);
  });
  useInterval(() => poll(), POLLING_INTERVAL_MS);

  const end = useEffectEvent((last: PointDetection) => {
    dispatch(keepResult(last));
    SetupContext.end(SetupStepType.VerifyAngle_LineDetection);
    forget();
    onEnd();
  });
  useEffect(() => {
    if (isViewActive && record && hasEnded(record)) end(record);
  }, [isViewActive, record]);

  const leave = useEffectEvent(() => {
    detection.current += 1;
  });
  useEffect(() => () => leave(), []);

  return { isDetecting, start, forget };
}

const hasEnded = ({ status }: PointDetection) =>
  status === PointDetectionStatus.Finished || status === PointDetectionStatus.Failed;

function keepResult({ status, cameras, syncScreenshots }: PointDetection): AsyncAction {
  return dispatch => {
    // The tripod may have been turned since the last detection.
    dispatch(resetLineDetectionPoints());
    dispatch(syncScreenshots ? setSyncedScreenshots(syncScreenshots) : clearSyncedScreenshots());
    if (status !== PointDetectionStatus.Finished) return;
    for (const camera of cameras ?? []) {
      const points = cameraPointMappingToLineDetectionSensorPointUpdate(camera);
      if (points) dispatch(setLineDetectionPoints(points.sensor, points.pointMappings));
    }
  };
}
