import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { ActionSheet } from '@/app/components/sheet/ActionSheet';
import { Toast } from '@/app/components/Toast';
import { extendRecording, generateShareData, shareRestream, stopRecording } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { RootState } from '@/app/state/RootState';
import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { getIsGame, getKey } from '@/app/state/rules/publishEvents';
import {
  getOpponentNameMatchupInSentence,
  getOpponentNameWithLocation,
} from '@/app/state/rules/publishEventTexts';
import { getInstallation } from '@/app/state/selectors/installations';
import { getPublishEvent } from '@/app/state/selectors/publishEvents';
import { alert } from '@/platform/alert';

const SHARE_PAUSE_MS = 500;
const { t } = OstrelI18n;

const extensions = [
  { minutes: 90, text: 'recordingCrud.extend90Min' },
  { minutes: 60, text: 'recordingCrud.extend60Min' },
  { minutes: 30, text: 'recordingCrud.extend30Min' },
] as const;

/** What keeps the buttons from being pressed: one of them at work, or a question that is open. */
type Work = 'extend' | 'stop' | 'question';

/** What can be done about a running recording. After a successful stop it stays at work until the recording is gone. */
export function useRecordingControls(
  installationId: string,
  installationName: string,
  publishEvent: PublishEvent,
) {
  const { getState } = useStore<RootState>();
  const dispatch = useAppDispatch();
  const [work, setWork] = useState<Work | null>(null);
  const [isSharing, setIsSharing] = useState(false);
  const closeSheet = useRef<() => void>(undefined);
  useEffect(() => () => closeSheet.current?.(), []);
  useEffect(() => {
    if (!isSharing) return;
    const timer = setTimeout(() => setIsSharing(false), SHARE_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isSharing]);

  const isGame = getIsGame(publishEvent);
  const opponent = getOpponentNameWithLocation(publishEvent);
  const findInstallation = () => getInstallation(getState(), installationId);

  function offerExtensions() {
    if (!findInstallation()) return;
    closeSheet.current = ActionSheet.show({
      title: isGame ? opponent : t('recordingCrud.recording'),
      options: [...extensions.map(({ text }) => t(text)), t('recordingCrud.cancel')],
      cancelIndex: extensions.length,
      onChoose(index) {
        const choice = extensions[index];
        if (choice) extend(choice.minutes);
      },
    });
  }

  /** A repeated attempt needs the recording as it was at the first one. */
  function extend(minutes: number, attempted?: PublishEvent) {
    const installation = findInstallation();
    // Others may have changed its end while the sheet was open.
    const recording = attempted ?? getPublishEvent(getState(), getKey(publishEvent)) ?? publishEvent;
    setWork(installation && 'extend');
    if (!installation) return;
    const onSuccess = () => {
      showSuccess(
        isGame
          ? opponent + t('recordingCrud.recordingExtendedPart')
          : t('recordingCrud.recordingExtendedFull'),
      );
      setWork(null);
    };
    const onError = () =>
      offerRetry(t('recordingCrud.unableToExtend1'), t('recordingCrud.unableToExtend2'), () =>
        extend(minutes, recording),
      );
    const callbacks = { onSuccess, onError };
    dispatch(extendRecording(recording, installation, minutes, callbacks, attempted !== undefined));
  }

  function askToStop() {
    setWork('question');
    const matchup = getOpponentNameMatchupInSentence(installationName, publishEvent);
    alert.show({
      title: t('recordingCrud.stopRecordingAlert'),
      message: isGame
        ? t('recordingCrud.stopGameText') + matchup + t('recordingCrud.questionMark')
        : t('recordingCrud.stopRecordingText'),
      buttons: [
        { text: t('recordingCrud.closeSheetButton'), style: 'cancel', onPress: () => setWork(null) },
        { text: t('recordingCrud.stop'), style: 'destructive', onPress: () => stop() },
      ],
    });
  }

  function stop(isRepeated = false) {
    const installation = findInstallation();
    setWork(installation && 'stop');
    if (!installation) return;
    const onSuccess = () =>
      showSuccess(
        isGame ? opponent + t('recordingCrud.recordingStoppedPart') : t('recordingCrud.recordingStoppedFull'),
      );
    const onError = () =>
      offerRetry(t('recordingCrud.unableToStop1'), t('recordingCrud.unableToStop2'), () => stop(true));
    dispatch(stopRecording(publishEvent, installation, { onSuccess, onError }, isRepeated));
  }

  function offerRetry(title: string, message: string, retry: () => void) {
    setWork('question');
    // Without the camera there is nothing left to try it on.
    if (!findInstallation()) return;
    alert.show({
      title,
      message,
      buttons: [
        {
          text: t('recordingCrud.closeSheetButton'),
          style: 'destructive',
          onPress: () => setWork(null),
        },
        { text: t('recordingCrud.retryConfirm'), style: 'default', onPress: retry },
      ],
    });
  }

  function share(watchUrl: string) {
    if (isSharing) return;
    setIsSharing(true);
    const shareData = generateShareData(installationName, publishEvent, watchUrl);
    dispatch(shareRestream(shareData, installationId, publishEvent));
  }

  return { work, isSharing, offerExtensions, askToStop, share };
}

function showSuccess(text: string) {
  Toast.show({ text, mode: 'success', position: 'top' });
}
