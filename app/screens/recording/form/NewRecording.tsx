/*
 * Builds the screen that creates a recording. The store holds the form, and the screen reads it
 * and dispatches an action when a row reports an edit. The form, its team, its camera and some
 * permissions go through newRecordingSections, which turns them into rows for OptionsList. Saving
 * runs through AddButton, which shares a checking flag with that list. The header is built apart
 * from the screen, so its parts read the store themselves. Leaving the screen clears the form,
 * unless a newer one has taken its place.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { AppStyles } from '@/app/components/AppStyles';
import { commonHeaderOptions } from '@/app/components/header/commonHeaderOptions';
import { PageTitle, type PageTitleProps } from '@/app/components/header/PageTitle';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { Banner, BannerType } from '@/app/components/layout/Banner';
import { LoadingContainer } from '@/app/components/layout/LoadingContainer';
import { CancelButton as HeaderCancelButton } from '@/app/components/navigationButtons/CancelButton';
import { HeaderStyles } from '@/app/components/screen/HeaderStyles';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import {
  clearNewRecording,
  fetchLivestreamingAccountList,
  requireOpponent,
  saveNewRecording,
  setLengthOnNewRecording,
  setNameOnNewRecording,
  setOpponentTeamAndNameOnNewRecording,
  setShowOpponentRequiredOnNewRecording,
  setStartDateTimeOnNewRecording,
  setTypeOnNewRecording,
} from '@/app/connectivity';
import { OstrelI18n, type TextKey } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { OverlappingRecordingSheet } from '@/app/screens/recording/sheets/OverlappingRecordingSheet';
import {
  type ModalRoutes,
  RecordingDataRoutes,
  SlideFromRightModalRoutes,
} from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { PublishEventType } from '@/app/state/records/PublishEvent';
import { isKivo } from '@/app/state/rules/installationKind';
import { getEthernetIpAddress } from '@/app/state/selectors/cameraNetworkInterfaces';
import { getMutedVideoEnabled } from '@/app/state/selectors/featurePrivileges';
import { getInstallation } from '@/app/state/selectors/installations';
import { getLivestreamAccountForAuthenticationId } from '@/app/state/selectors/livestreamAccounts';
import { getIsLivestreamingAllowed, getIsLivestreamingAvailable } from '@/app/state/selectors/livestreaming';
import { getNewRecordingData } from '@/app/state/selectors/recordingForms';
import { getTeam } from '@/app/state/selectors/teams';
import type { NewRecordingState } from '@/app/state/slices/newRecording';
import Colors from '@/sylvo/components/colors/Colors';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { newRecordingSections } from './NewRecordingSections';
import { OptionsList } from './OptionsList';
import { type CheckingProps, SaveButton, SaveButtonSpace } from './SaveButton';
import { useCloseScreen } from './useCloseScreen';
import { useOpponentSelector } from './useOpponentSelector';

type NewRecordingProps = ScreenProps<typeof ModalRoutes.NEW_RECORDING>;

/** Schedules a recording, or starts it at once. */
export function NewRecording({ navigation }: NewRecordingProps) {
  const dispatch = useAppDispatch();
  // The stand-by form keeps the destructuring and the selectors below free of null checks. It is
  // one constant object, so it can also be recognised by identity further down.
  const form = useAppSelector(getForm) ?? noForm;
  const { error, installationId, publishEventType, saving, selectedLivestreamAccountId, selectedTeamId } =
    form;
  const installation = useAppSelector(state => getInstallation(state, installationId));
  const team = useAppSelector(state => getTeam(state, selectedTeamId));
  const isMuted = useAppSelector(state => getMutedVideoEnabled(state, selectedTeamId ?? ''));
  // The stand-by form carries the type Practice, so without the identity test the selector would
  // be asked about a practice that nobody is creating.
  const isLivestreamingAllowed = useAppSelector(
    state => form !== noForm && getIsLivestreamingAllowed(state, publishEventType),
  );
  const isWired = useAppSelector(state => getEthernetIpAddress(state) !== null);
  const account = useAppSelector(state =>
    getLivestreamAccountForAuthenticationId(state, selectedLivestreamAccountId),
  );
  const texts = useI18n({ error: 'recordingCrud.newRecordingErrorBanner' });
  // The first callback stores the chosen opponent. The second sets showOpponentRequired, which
  // newRecordingSections turns into a warning row as long as a game has no opponent.
  const { titleKey, openOpponentSelector } = useOpponentSelector(
    navigation,
    opponent => dispatch(setOpponentTeamAndNameOnNewRecording(opponent)),
    () => dispatch(setShowOpponentRequiredOnNewRecording()),
  );
  // Kept here and not in the button because two siblings need it: AddButton gets the setter, and
  // OptionsList is disabled while it is true, so the form can't be edited during the check.
  const [isChecking, setIsChecking] = useState(false);
  useClearedForm();
  // Both ids are undefined until the team is known, and the hook then waits.
  useAccountsOf(team?.teamId, team?.school?.schoolId);

  return (
    <EnvironmentProvider envOverride="light">
      <OstrelStatusBar contentType="transparent" />
      <SafeAreaView edges={['bottom']} style={[AppStyles.safeArea, styles.page]}>
        <LoadingContainer loading={saving}>
          {error && <Banner type={BannerType.RED} message={texts.error} />}
          <OverlappingRecordingSheet />
          <OptionsList
            sections={newRecordingSections({
              form,
              team,
              installation,
              // Another team takes the opponent out of the title.
              titleKey: `${selectedTeamId} ${titleKey}`,
              isMuted,
              isLivestreamingAllowed,
              livestreamAccountName: account?.name,
              isWired,
              openOpponentSelector,
              openLivestreamSelector: () => navigation.push(RecordingDataRoutes.LIVESTREAM_SELECTOR, {}),
              openBroadcast: () => navigation.push(SlideFromRightModalRoutes.BROADCAST),
            })}
            footerComponent={<SaveButtonSpace />}
            isDisabled={isChecking}
            loggingAttributes={{
              operation: 'create',
              scheduleLinkedGame: '',
              publishEvent: '',
              team: selectedTeamId,
              publishEventType,
            }}
            onSelectType={type => dispatch(setTypeOnNewRecording(type))}
            onSelectLength={minutes => dispatch(setLengthOnNewRecording(minutes))}
            onSelectStartDateTime={start => dispatch(setStartDateTimeOnNewRecording(start))}
            onSetName={name => dispatch(setNameOnNewRecording(name))}
          />
          <AddButton isKivo={isKivo(installation)} isChecking={isChecking} setIsChecking={setIsChecking} />
        </LoadingContainer>
      </SafeAreaView>
    </EnvironmentProvider>
  );
}

/**
 * This is a plain function and not a component, so it can't call hooks itself. Whatever depends on
 * the store sits in the components that it returns.
 */
export const NewRecordingOptions = ({ navigation }: NewRecordingProps): StackNavigationOptions => ({
  ...commonHeaderOptions,
  headerTitle: props => <NewRecordingHeaderTitle {...props} />,
  headerTitleStyle: HeaderStyles.leTitleText,
  headerStyle: HeaderStyles.leHeader,
  headerLeft: () => <CancelButton onPress={() => navigation.goBack()} />,
});

/**
 * Partial on purpose: a type without an entry here falls back to the general title, so a new type
 * needs no change unless it should have a title of its own.
 */
const titles: Partial<Record<PublishEventType, TextKey>> = {
  [PublishEventType.Game]: 'recordings.newGame',
  [PublishEventType.Practice]: 'recordings.newPractice',
};

/**
 * Reads the form data directly and not through getForm, so the title follows the type even while
 * the team is not yet known. Game gives 'recordings.newGame'; no form, or a type without an entry,
 * gives 'recordings.new'.
 */
export function NewRecordingHeaderTitle(props: Omit<PageTitleProps, 'children'>) {
  const type = useAppSelector(state => getNewRecordingData(state)?.publishEventType);
  return <PageTitle {...props}>{OstrelI18n.t((type && titles[type]) || 'recordings.new')}</PageTitle>;
}

/**
 * Hidden while the form is being saved, so that the user can't leave by it halfway. Without a
 * form, saving counts as false and the button stays, which leaves a way out of an empty screen.
 */
function CancelButton({ onPress }: { onPress: () => void }) {
  const isSaving = useAppSelector(state => getNewRecordingData(state)?.saving ?? false);
  return <HeaderCancelButton env="light" visible={!isSaving} onPress={onPress} />;
}

/**
 * Inside this component isKivo is the boolean prop and hides the imported function of the same
 * name. The remaining props, isChecking and its setter, pass unchanged to SaveButton.
 */
function AddButton({ isKivo, ...checking }: CheckingProps & { isKivo: boolean }) {
  const dispatch = useAppDispatch();
  const close = useCloseScreen();
  const texts = useI18n({
    start: 'recordingCrud.startRecordingKivo',
    add: 'recordingCrud.addRecordingIndoorOutdoor',
  });
  // goOn runs only if requireOpponent returns something truthy; otherwise the press ends there.
  // The close callback is handed to saveNewRecording and not called here, so the screen does not
  // close merely because the button was pressed.
  return (
    <SaveButton
      testID="add-button"
      text={isKivo ? texts.start : texts.add}
      baseOpacity={0.9}
      // Not after a slow look for overlaps, when the coach may have put the phone away.
      confirm={goOn => dispatch(requireOpponent()) && goOn()}
      save={() => dispatch(saveNewRecording(close))}
      {...checking}
    />
  );
}

/** Shown when no form could be opened, and until its team is known. */
const noForm = {
  error: false,
  installationId: null,
  lengthInMinutes: 0,
  publishEventName: '',
  publishEventType: PublishEventType.Practice,
  recordingStreams: [],
  saving: false,
  selectedLivestreamAccountId: null,
  selectedOpponent: null,
  selectedTeamId: null,
  showOpponentRequired: false,
  startDateTime: null,
} satisfies Partial<NewRecordingState>;

/**
 * A form whose team can't be found counts as no form. The component then renders noForm, and
 * changes to the real form by itself once the team is in the store.
 */
function getForm(state: RootState): NewRecordingState | null {
  const form = getNewRecordingData(state);
  return form && getTeam(state, form.selectedTeamId) ? form : null;
}

/** Leaves the next form alone, which can be open before this one has left the screen. */
function useClearedForm() {
  const dispatch = useAppDispatch();
  // The store itself is needed, not a selected value: the cleanup has to see the state at the
  // moment of leaving, and a selector would only give the value of some earlier render.
  const { getState } = useStore<RootState>();
  useEffect(() => {
    // Remembers which form this screen was opened for. If it opened with number 4 and number 5 has
    // begun by the time it unmounts, the numbers differ and form 5 keeps its data.
    const { formNumber } = getState().newRecording;
    return () => {
      if (getState().newRecording.formNumber === formNumber) dispatch(clearNewRecording());
    };
  }, [dispatch, getState]);
}

function useAccountsOf(teamId: string | undefined, schoolId: string | undefined) {
  const dispatch = useAppDispatch();
  const isAvailable = useAppSelector(getIsLivestreamingAvailable);
  // Depends on the ids and not on the team object, so other changes to the team cause no new
  // request. It fetches again when the team or school changes, or when livestreaming becomes
  // available. A team without a school still fetches, with schoolId undefined.
  useEffect(() => {
    if (teamId && isAvailable) dispatch(fetchLivestreamingAccountList(schoolId));
  }, [dispatch, teamId, schoolId, isAvailable]);
}

const styles = StyleSheet.create({ page: { backgroundColor: Colors.leBgLevel1 } });
