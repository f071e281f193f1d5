import { useIsFocused } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { AppStyles } from '@/app/components/AppStyles';
import { commonHeaderOptions } from '@/app/components/header/commonHeaderOptions';
import { PageTitle, type PageTitleProps } from '@/app/components/header/PageTitle';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { Banner, BannerType } from '@/app/components/layout/Banner';
import { LoadingContainer } from '@/app/components/layout/LoadingContainer';
import { BackButton } from '@/app/components/navigationButtons/BackButton';
import { HeaderStyles } from '@/app/components/screen/HeaderStyles';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import {
  clearEditRecording,
  clearOverlappingRecordingsSheet,
  fetchLivestreamingAccountList,
  getChangedFields,
  setInstallationIdOnEditRecording,
  setLengthOnEditRecording,
  setNameOnEditRecording,
  setOpponentTeamAndNameOnEditRecording,
  setStartDateTimeOnEditRecording,
  showFailure,
  validateScheduleEntryCanBeDeleted,
} from '@/app/connectivity';
import { OstrelI18n, type TextKey } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { getErrorMessage, logError } from '@/app/logging/logging';
import { DeleteRecordingSheet } from '@/app/screens/recording/sheets/DeleteRecordingSheet';
import { OverlappingRecordingSheet } from '@/app/screens/recording/sheets/OverlappingRecordingSheet';
import { subscribeToSeconds } from '@/app/screens/recording/subscribeToSeconds';
import type { LinkedScheduleEntryData } from '@/app/services/api/getLinkedScheduleEntryData';
import { RecordingDataRoutes, SlideFromRightModalRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { type PublishEvent, PublishEventType } from '@/app/state/records/PublishEvent';
import { getLivestreamAccount, isAccountUnlinked } from '@/app/state/rules/livestreamAccounts';
import { getIsGame, getStartDate, hasStarted } from '@/app/state/rules/publishEvents';
import { getOpponentNameMatchup } from '@/app/state/rules/publishEventTexts';
import { activeRestreamsForEvent } from '@/app/state/rules/restreams';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getEthernetIpAddress } from '@/app/state/selectors/cameraNetworkInterfaces';
import { getInstallation } from '@/app/state/selectors/installations';
import { getLivestreamAccounts, getLivestreamLoading } from '@/app/state/selectors/livestreamAccounts';
import { getIsLivestreamingAllowed } from '@/app/state/selectors/livestreaming';
import { getPublishEvent } from '@/app/state/selectors/publishEvents';
import { getIsSeasonMissing } from '@/app/state/selectors/recordingTeams';
import { getTeam } from '@/app/state/selectors/teams';
import type { EditRecordingState } from '@/app/state/slices/editRecording';
import Colors from '@/sylvo/components/colors/Colors';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { editRecordingSections } from './EditRecordingSections';
import { OptionsList } from './OptionsList';
import { SaveButtonSpace } from './SaveButton';
import { UpdateButton } from './UpdateButton';
import { useCloseScreen } from './useCloseScreen';
import { useOpponentSelector } from './useOpponentSelector';

const { t } = OstrelI18n;

type EditRecordingProps = ScreenProps<typeof SlideFromRightModalRoutes.EDIT_RECORDING>;

/** Changes a recording that is scheduled or under way, or deletes it before it begins. */
export function EditRecording({ navigation, route: { params } }: EditRecordingProps) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const form = useAppSelector(({ editRecording }) => editRecording);

  // A notification can open this same screen again, with another recording or with this one, and has then filled
  // the form anew. What it opens the screen with lacks the flag that the screen adds.
  const { formNumber } = form;
  const [opening, setOpening] = useState({ params, formNumber });
  if (params.hasPendingUpdate === undefined && params !== opening.params) setOpening({ params, formNumber });

  const clearOwnForm = useEffectEvent(() => {
    // By now the store may hold the form of a screen that was opened in place of this one.
    if (getState().editRecording.formNumber === opening.formNumber) dispatch(clearEditRecording());
  });
  useEffect(() => () => clearOwnForm(), []);

  return (
    <EditForm
      key={opening.formNumber}
      navigation={navigation}
      form={form}
      isMarkedAsChanged={params.hasPendingUpdate}
    />
  );
}

type EditFormProps = Pick<EditRecordingProps, 'navigation'> & {
  form: EditRecordingState;
  /** What the header goes by when it asks before changes are lost. */
  isMarkedAsChanged: boolean | undefined;
};

/** Finding out what goes with the recording, and then asking for a last time. */
type Deletion = 'preparing' | { linkedData: LinkedScheduleEntryData | null } | undefined;

function EditForm({ navigation, form, isMarkedAsChanged }: EditFormProps) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const {
    installationId,
    openedInstallationId,
    openedRecording,
    publishEventKey,
    publishEventType,
    selectedLivestreamAccountId,
  } = form;
  const recording = useAppSelector(state => getPublishEvent(state, publishEventKey));
  const installation = useAppSelector(state => getInstallation(state, installationId));
  const team = useAppSelector(state => getTeam(state, form.selectedTeamId));
  const isSeasonMissing = useAppSelector(getIsSeasonMissing);
  const accounts = useAppSelector(getLivestreamAccounts);
  const isLoadingAccounts = useAppSelector(getLivestreamLoading);
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  const isLivestreamingAllowed = useAppSelector(state => getIsLivestreamingAllowed(state, publishEventType));
  const isWired = useAppSelector(state => getEthernetIpAddress(state) !== null);
  const texts = useI18n({ error: 'recordingCrud.newRecordingErrorBanner' });
  const { titleKey, openOpponentSelector } = useOpponentSelector(navigation, opponent =>
    dispatch(setOpponentTeamAndNameOnEditRecording(opponent)),
  );
  const canEdit = useCanEdit(recording);
  const [deletion, setDeletion] = useState<Deletion>();
  // It may begin before the question is answered.
  const isDeletionTooLate = deletion !== undefined && !canEdit;
  useEffect(() => {
    if (!isDeletionTooLate) return;
    setDeletion(undefined);
    showHasStarted();
  }, [isDeletionTooLate]);
  const [isChecking, setIsChecking] = useState(false);

  // What has begun can no longer be moved.
  const hasPendingUpdate = getChangedFields(form).some(
    field => canEdit || !['installationId', 'startDateTime'].includes(field),
  );
  // Who leaves while the changes are being saved doesn't give them up, and is told what became of them.
  const hasChangesToLose = hasPendingUpdate && !isChecking && !form.saving;
  // A screen that is on its way out has no parameters any more.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || hasChangesToLose === isMarkedAsChanged) return;
    navigation.setParams({ hasPendingUpdate: hasChangesToLose });
  }, [navigation, isFocused, hasChangesToLose, isMarkedAsChanged]);

  useFormOrNothing(form, team?.school?.schoolId);
  const isTeamMissing = !team && !recording;
  useEffect(() => {
    if (!isTeamMissing) return;
    logError('No selectedTeam when trying to edit a publish event', 'EditRecording::mapStateToProps');
  }, [isTeamMissing]);

  // What has begun can neither begin later nor go on elsewhere. A save that is on its way finds that out by itself,
  // and may also be what has begun it: then the screen is closing.
  const hasBegun = isFocused && recording !== null && !canEdit && !isChecking && !form.saving;
  const takeBackMove = useEffectEvent(() => {
    if (!recording) return;
    const start = getStartDate(recording);
    const isMoved = installationId !== openedInstallationId;
    if (!isMoved && form.startDateTime.getTime() === start.getTime()) return;
    if (isMoved || form.isStartChosen) showHasStarted();
    dispatch(setStartDateTimeOnEditRecording(start));
    if (openedInstallationId) dispatch(setInstallationIdOnEditRecording(openedInstallationId));
    // What it asks about no longer comes to pass.
    dispatch(clearOverlappingRecordingsSheet());
  });
  useEffect(() => {
    if (hasBegun) takeBackMove();
  }, [hasBegun]);

  function changeStart(start: Date | null) {
    // Asked anew: the recording may have begun while the phone lay in a pocket.
    if (start && isToCome(recording)) dispatch(setStartDateTimeOnEditRecording(start));
  }

  function chooseCamera(id: string) {
    // The list of cameras may have been open since before the game began.
    const isStillToCome = isToCome(getPublishEvent(getState(), publishEventKey));
    if (isStillToCome) dispatch(setInstallationIdOnEditRecording(id));
    else if (id !== installationId) showHasStarted();
  }

  async function askToDelete() {
    if (deletion) return;
    setDeletion('preparing');
    try {
      const linkedData = await dispatch(validateScheduleEntryCanBeDeleted(recording));
      setDeletion(current => current && { linkedData });
    } catch (error) {
      logError(getErrorMessage(error), 'validateScheduleEntryCanBeDeleted');
      setDeletion(undefined);
      if (navigation.isFocused()) showFailure(t('recordingCrud.unableToSaveChanges'));
    }
  }

  const schoolId = recording?.team?.school?.schoolId;
  const ofSchool = schoolId ? accounts.filter(account => account.schoolId === schoolId) : accounts;
  const hadAccount = openedRecording !== null && activeRestreamsForEvent(openedRecording).length > 0;
  const hasAccount =
    Boolean(selectedLivestreamAccountId) &&
    !isAccountUnlinked(selectedLivestreamAccountId, accounts, team?.school?.schoolId);
  // Laid over the form, which keeps its place: another camera has the accounts loaded anew.
  const isCovered = isLoadingAccounts || deletion === 'preparing';

  return (
    <EnvironmentProvider envOverride="light">
      <OstrelStatusBar contentType="transparent" />
      <SafeAreaView edges={['bottom']} style={[AppStyles.safeArea, styles.page]}>
        <LoadingContainer loading={form.saving || !recording}>
          {/* Once it has begun it can't be deleted, and without changes there is nothing left to try again. */}
          {form.error && (canEdit || hasPendingUpdate) && (
            <Banner type={BannerType.RED} message={texts.error} />
          )}
          <OverlappingRecordingSheet />
          {typeof deletion === 'object' && (
            <DeleteRecordingSheet
              linkedScheduleEntryData={deletion.linkedData}
              onClose={() => setDeletion(undefined)}
            />
          )}
          <OptionsList
            sections={editRecordingSections({
              form,
              recording,
              canEdit,
              team,
              isSeasonMissing,
              installation,
              titleKey,
              isOnCameraWifi,
              isLivestreamingAllowed,
              livestreamAccountName: getLivestreamAccount(selectedLivestreamAccountId, ofSchool)?.name,
              isWired,
              openOpponentSelector,
              // Pushed, because a new recording's selector can be open further down.
              openLivestreamSelector: () =>
                navigation.push(RecordingDataRoutes.LIVESTREAM_SELECTOR, { isEdit: true }),
              openBroadcast: () => navigation.push(SlideFromRightModalRoutes.BROADCAST),
              openInstallationSelector: () =>
                navigation.push(RecordingDataRoutes.INSTALLATION_SELECTOR, {
                  installationId,
                  onSelectInstallation: chooseCamera,
                }),
              askToDelete,
            })}
            footerComponent={<SaveButtonSpace />}
            isDisabled={isChecking || isCovered}
            loggingAttributes={{
              operation: 'edit',
              scheduleLinkedGame: recording?.gameId ?? '',
              publishEvent: publishEventKey,
              team: recording?.teamId ?? '',
              publishEventType,
            }}
            onSelectLength={minutes => dispatch(setLengthOnEditRecording(minutes))}
            onSelectStartDateTime={changeStart}
            onSetName={name => dispatch(setNameOnEditRecording(name))}
          />
          <UpdateButton
            livestreamingAdded={hasAccount && !hadAccount}
            livestreamingRemoved={hadAccount && !hasAccount}
            disabled={!hasPendingUpdate || isCovered}
            isChecking={isChecking}
            setIsChecking={setIsChecking}
          />
          {isCovered && (
            <View style={[StyleSheet.absoluteFill, AppStyles.centerContent, styles.cover]}>
              <Spinner />
            </View>
          )}
        </LoadingContainer>
      </SafeAreaView>
    </EnvironmentProvider>
  );
}

export const EditRecordingOptions = ({
  route: {
    params: { publishEventKey = '', installationId = '', hasPendingUpdate = false },
  },
}: EditRecordingProps): StackNavigationOptions => ({
  ...commonHeaderOptions,
  headerTitle: props => (
    <EditRecordingHeaderTitle {...props} publishEventKey={publishEventKey} installationId={installationId} />
  ),
  headerTitleStyle: HeaderStyles.leTitleText,
  headerStyle: HeaderStyles.leHeader,
  headerLeft: () => (
    <EnvironmentProvider envOverride="light">
      <BackButton testID="edit-recording-back-button" confirm={hasPendingUpdate} />
    </EnvironmentProvider>
  ),
});

type EditRecordingHeaderTitleProps = Omit<PageTitleProps, 'children'> & {
  publishEventKey: string;
  installationId: string;
};

export function EditRecordingHeaderTitle({
  publishEventKey,
  installationId,
  ...props
}: EditRecordingHeaderTitleProps) {
  const recording = useAppSelector(state => getPublishEvent(state, publishEventKey));
  const installation = useAppSelector(state => getInstallation(state, installationId));
  return <PageTitle {...props}>{titleOf(recording, installation)}</PageTitle>;
}

function titleOf(recording: PublishEvent | null, installation: InstallationRecord | null): string {
  if (!recording) return t('recordingCrud.editRecording');
  if (getIsGame(recording)) {
    if (recording.publishEventName) return recording.publishEventName;
    return installation?.name
      ? getOpponentNameMatchup(installation.name, recording)
      : t('recordingCrud.editRecording');
  }
  return t(titles[recording.publishEventType ?? PublishEventType.Unknown] ?? 'recordings.editOther');
}

const titles: Partial<Record<PublishEventType, TextKey>> = {
  [PublishEventType.Game]: 'recordings.editGame',
  [PublishEventType.Practice]: 'recordings.editPractice',
};

/** Only until the recording begins, which it may do while its form is open. */
function useCanEdit(recording: PublishEvent | null): boolean {
  return useSyncExternalStore(subscribeToSeconds, () => isToCome(recording));
}

function showHasStarted() {
  showFailure(t('recordingCrud.eventHasStarted'));
}

function isToCome(recording: PublishEvent | null): boolean {
  return recording !== null && !hasStarted(getStartDate(recording));
}

/** Loads the accounts that the recording can be streamed to. Without a recording there is nothing to show. */
function useFormOrNothing({ publishEventKey, installationId }: EditRecordingState, schoolId?: string) {
  const dispatch = useAppDispatch();
  const isOnCameraWifi = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  const close = useEffectEvent(useCloseScreen());
  useEffect(() => {
    if (!publishEventKey) logError('No publishEventKey when trying to edit a publish event', 'EditRecording');
    if (!installationId) {
      logError('No selected installation when trying to edit a publish event', 'EditRecording');
    }
    if (!publishEventKey || !installationId) close();
    else if (!isOnCameraWifi) dispatch(fetchLivestreamingAccountList(schoolId));
  }, [dispatch, publishEventKey, installationId, isOnCameraWifi, schoolId]);
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.leBgLevel1 },
  cover: { backgroundColor: 'rgba(255, 255, 255, 0.7)' },
});
