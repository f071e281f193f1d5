import { ScrollView } from 'react-native';
import { CreateTitledHeader } from '@/app/components/header/CreateSettingsHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { setRecordingStreamsOnEditRecording, setRecordingStreamsOnNewRecording } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { getIsEditingRecording } from '@/app/state/selectors/recordingForms';
import { AdjustCameraAngleList } from './AdjustCameraAngleList';
import { ChooserPage } from './ChooserPage';

/** Which of the camera's angles a recording keeps. Every change goes straight into the open form. */
export function AdjustCameraAngleScreen() {
  const dispatch = useAppDispatch();
  const isEditing = useAppSelector(getIsEditingRecording);
  const recordingStreams = useAppSelector(
    ({ editRecording, newRecording }) => (isEditing ? editRecording : newRecording).recordingStreams,
  );
  const setRecordingStreams = isEditing
    ? setRecordingStreamsOnEditRecording
    : setRecordingStreamsOnNewRecording;
  return (
    <ChooserPage>
      <ScrollView>
        <AdjustCameraAngleList
          recordingStreams={recordingStreams}
          onUpdate={streams => dispatch(setRecordingStreams(streams))}
        />
      </ScrollView>
    </ChooserPage>
  );
}

export const AdjustRecordingAnglesScreenOptions = () =>
  CreateTitledHeader(OstrelI18n.t('recordingCrud.adjustRecordingAngles'));
