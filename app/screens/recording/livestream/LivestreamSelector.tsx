/*
 * Lets the user switch the livestream of the open recording form on or off and pick its account.
 * The same screen serves new and edited recordings: the state tells which form is open, and that
 * decides which set of actions the changes go through. The screen keeps no state of its own. A
 * switch or a tap dispatches an action, and the new form values come back through the selectors
 * and are passed on to the list.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { Banner, BannerType } from '@/app/components/layout/Banner';
import { LoadingContainer } from '@/app/components/layout/LoadingContainer';
import { CreateLivestreamSelectorHeader } from '@/app/components/livestream/CreateLivestreamSelectorHeader';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import {
  fetchLivestreamingAccountList,
  setLivestreamAccountOnEditRecording,
  setLivestreamAccountOnNewRecording,
  setLivestreamDisabledOnEditRecording,
  setLivestreamDisabledOnNewRecording,
  setLivestreamEnabledOnEditRecording,
  setLivestreamEnabledOnNewRecording,
} from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { OptionsList } from '@/app/screens/recording/form/OptionsList';
import { OverlappingRecordingSheet } from '@/app/screens/recording/sheets/OverlappingRecordingSheet';
import {
  accountIsValid,
  isAccountUnlinked,
  livestreamAuthenticationIdSelection,
} from '@/app/state/rules/livestreamAccounts';
import { getYouTubeAuthEnabled } from '@/app/state/selectors/featurePrivileges';
import {
  getAreLivestreamAccountsMissing,
  getLastAccountId,
  getLivestreamAccounts,
  getLivestreamLoading,
} from '@/app/state/selectors/livestreamAccounts';
import { getIsLivestreamingAllowed, getIsLivestreamingAvailable } from '@/app/state/selectors/livestreaming';
import { getIsEditingRecording, getOpenForm } from '@/app/state/selectors/recordingForms';
import { getTeam } from '@/app/state/selectors/teams';
import Colors from '@/sylvo/components/colors/Colors';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { LivestreamSelectionSection } from './LivestreamSelectionSection';

/**
 * Both tables have the same keys, so the component picks one of them once and needn't ask again
 * which form is open. A new kind of change has to be added to both.
 */
const changesOfNewRecording = {
  enable: setLivestreamEnabledOnNewRecording,
  disable: setLivestreamDisabledOnNewRecording,
  choose: setLivestreamAccountOnNewRecording,
};
const changesOfEditRecording = {
  enable: setLivestreamEnabledOnEditRecording,
  disable: setLivestreamDisabledOnEditRecording,
  choose: setLivestreamAccountOnEditRecording,
};

/** Whether the recording of the open form is livestreamed, to which account, and which angle. */
export function LivestreamSelector() {
  const dispatch = useAppDispatch();
  const form = useAppSelector(getOpenForm);
  const isEditing = useAppSelector(getIsEditingRecording);
  // Must follow the same form that getOpenForm returns, or a choice would be shown for one
  // recording and stored on another.
  const change = isEditing ? changesOfEditRecording : changesOfNewRecording;
  const loadedAccounts = useAppSelector(getLivestreamAccounts);
  const lastAccountId = useAppSelector(getLastAccountId);
  const isLoading = useAppSelector(getLivestreamLoading);
  const areAccountsMissing = useAppSelector(getAreLivestreamAccountsMissing);
  const canLinkYouTube = useAppSelector(getYouTubeAuthEnabled);
  // Depends on the type of the recording as well as on the camera, so it can change while the form
  // is open, for instance when a game becomes a practice over mobile data.
  const isAllowed = useAppSelector(state => getIsLivestreamingAllowed(state, form.publishEventType));
  const isCloudInReach = useAppSelector(getIsLivestreamingAvailable);
  // Undefined as long as no team is selected, or when the team or its school isn't known.
  const schoolId = useAppSelector(state => getTeam(state, form.selectedTeamId)?.school?.schoolId);
  const texts = useI18n({
    error: 'recordingCrud.newRecordingErrorBanner',
    withYouTube: 'recordingCrud.livestreamSelectorText',
    withoutYouTube: 'recordingCrud.livestreamOstrelTVSelectorText',
  });

  // A team may belong to another school than the camera, and only its own school's accounts are
  // offered. Without a known school there is nothing to filter by, so all loaded accounts are
  // listed.
  const accounts = schoolId
    ? loadedAccounts.filter(account => account.schoolId === schoolId)
    : loadedAccounts;
  const { selectedLivestreamAccountId, recordingStreams } = form;
  // Before the accounts are loaded, only a recording that exists can be livestreamed to one that nobody knows.
  const isLivestreamed = isEditing
    ? !isAccountUnlinked(selectedLivestreamAccountId, loadedAccounts, schoolId)
    : accountIsValid(selectedLivestreamAccountId, loadedAccounts);
  // The id in the form may point to an account that can't be used any more. It is then treated as
  // no choice here, which shows the switch as off and lets turning it on store a new account over
  // the old id.
  const selectedAccountId = isLivestreamed ? selectedLivestreamAccountId : null;

  // An effect event reads the values of the latest render without being a dependency of the effect
  // that calls it.
  const loadMissing = useEffectEvent(() => {
    if (areAccountsMissing) dispatch(fetchLivestreamingAccountList(schoolId));
  });
  // The empty list allows one attempt for each mount. If the effect depended on the missing flag,
  // a load that fails again could set off the next one, over and over.
  useEffect(() => loadMissing(), []);

  // Switching off is always passed on, while switching on does nothing when an account is already
  // chosen.
  function turn(isOn: boolean) {
    if (!isOn) {
      dispatch(change.disable());
    } else if (!selectedAccountId) {
      // Prefers the account used last if it is valid, and otherwise takes the first valid one.
      // With accounts "0" expired, "1" valid and "2" unfinished but used last, the result is "1".
      const accountId = livestreamAuthenticationIdSelection(accounts, lastAccountId);
      // Without a valid account nothing is dispatched. The switch takes its value from the state
      // and so remains off.
      if (accountId) dispatch(change.enable(accountId));
    }
  }

  return (
    <EnvironmentProvider envOverride="light">
      <OstrelStatusBar contentType="transparent" />
      <SafeAreaView edges={['bottom']} style={[AppStyles.safeArea, styles.page]}>
        <LoadingContainer loading={form.saving || isLoading}>
          {form.error && <Banner type={BannerType.RED} message={texts.error} />}
          <OverlappingRecordingSheet isAboveForm />
          <View style={styles.explanation}>
            <Text level="small" color="subtle">
              {canLinkYouTube ? texts.withYouTube : texts.withoutYouTube}
            </Text>
          </View>
          <OptionsList
            sections={[
              LivestreamSelectionSection({
                isAllowed,
                isCloudInReach,
                accounts,
                selectedAccountId,
                recordingStreams,
                canLinkYouTube,
                schoolId,
              }),
            ]}
            onLiveStreamValueChange={turn}
            onSelectLivestreamAccount={accountId => dispatch(change.choose(accountId))}
          />
        </LoadingContainer>
      </SafeAreaView>
    </EnvironmentProvider>
  );
}

/**
 * A function, so that the title is translated when the options are asked for and not when the
 * module is loaded.
 */
export const LivestreamSelectorOptions = () =>
  CreateLivestreamSelectorHeader(OstrelI18n.t('recordingCrud.livestreamText'));

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.leBgLevel1 },
  explanation: { padding: SylvoSpace.one },
});
