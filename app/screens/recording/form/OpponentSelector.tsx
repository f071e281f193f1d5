/*
 * Lets the user search for an opponent and hands the choice to whoever opened the screen. Typed
 * text is kept locally and, after a pause, sent as a search; the results arrive through the store,
 * and opponentSections combines them with the text into items that renderItem draws. Pressing a
 * result or the typed name calls a callback from the route's parameters and then goes back, so the
 * screen itself never writes the choice to a form.
 */
import { useEffect, useRef, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { CreateTitledHeader } from '@/app/components/header/CreateSettingsHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { SectionListItemSeparator } from '@/app/components/list/SectionListItemSeparator';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { clearSearchResults, searchOpponentTeams, startSearchLoading } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { RecordingDataRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { getIsEditingRecording } from '@/app/state/selectors/recordingForms';
import SearchInput from '@/sylvo/components/input/SearchInput.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import Text from '@/sylvo/components/text/Text.component';
import { ChooserPage } from './ChooserPage';
import { OpponentRow } from './OpponentRow';
import {
  KEYBOARD_SPACER,
  LOADING_OPPONENTS,
  NO_SEARCH_RESULTS,
  NON_OSTREL_OPPONENT,
  OPPONENT_SEARCH,
  type OpponentItem,
  OSTREL_OPPONENT,
} from './opponentItem';
import { isLongEnough, opponentSections } from './opponentSections';
import { SectionHeader } from './SectionHeader';

type OpponentSelectorProps = ScreenProps<typeof RecordingDataRoutes.OPPONENT_SELECTOR>;

/**
 * Counted from the last change that was long enough to search for, not from the first.
 */
const SEARCH_DELAY_MS = 500;
const { t } = OstrelI18n;

/** Finds a game's opponent among the teams that the cloud knows, or takes a name as it is typed. */
export function OpponentSelector({ navigation, route }: OpponentSelectorProps) {
  const { onOstrelOpponentPress, onNonOstrelOpponentPress } = route.params;
  const dispatch = useAppDispatch();
  const teamId = useAppSelector(getRecordingTeamId);
  const search = useAppSelector(state => state.search.opponentSelector);
  const [text, setText] = useState('');
  // A ref and not state, because a new timer needs no render and the cleanup must see the latest
  // one.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      // Without this, a search still waiting would be sent after the screen has gone.
      clearTimeout(timer.current);
      // The results live in the store and outlast the component, so the next opening would
      // otherwise begin with the old ones.
      dispatch(clearSearchResults());
    },
    [dispatch],
  );

  function change(newText: string) {
    setText(newText);
    // The field still shows the short text, since setText has already run; only the results are
    // dropped, and no new search is scheduled.
    if (!isLongEnough(newText)) {
      dispatch(clearSearchResults());
      return;
    }
    // Marks the search as loading before the pause begins, not when the request goes out, so the
    // wait already counts as loading. The test spares a dispatch for each further letter.
    if (!search.isLoading) dispatch(startSearchLoading());
    // Replaces the search that was waiting. With searchable texts at 0, 200 and 400 ms, only the
    // last one is sent, at 900 ms.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => dispatch(searchOpponentTeams(teamId, newText)), SEARCH_DELAY_MS);
  }

  function renderItem(item: OpponentItem) {
    // There is no default case, so an item type added to the union needs its own case here or its
    // row stays empty.
    switch (item.type) {
      case OPPONENT_SEARCH:
        return (
          <View style={styles.search}>
            <SearchInput
              testID={item.testID}
              placeholder={t('opponentSelector.searchInputPlaceholder')}
              maxLength={100}
              value={text}
              onChangeText={change}
            />
          </View>
        );
      case LOADING_OPPONENTS:
        return (
          <View testID={item.testID} style={styles.spinner}>
            <Spinner size="small" />
          </View>
        );
      case NO_SEARCH_RESULTS:
        return (
          <View testID={item.testID}>
            <SectionListItemSeparator />
            <Text style={styles.noResults}>{t('recordingCrud.noSearchResultsItemText')}</Text>
            <SectionListItemSeparator />
          </View>
        );
      case OSTREL_OPPONENT: {
        // The lines between results are drawn by the rows themselves. The first also draws one
        // above it, each draws one below, and only the last has that lower line at full width; the
        // others are inset.
        const { opponent, isFirst, isLast } = item;
        const { shortName, city, state } = opponent.school;
        return (
          <>
            {isFirst && <SectionListItemSeparator />}
            <OpponentRow
              testID={item.testID}
              title={shortName}
              subtitle={`${opponent.teamName} - ${city}, ${state}`}
              onPress={() => {
                onOstrelOpponentPress(opponent);
                navigation.goBack();
              }}
            />
            <View style={!isLast && styles.inset}>
              <SectionListItemSeparator />
            </View>
          </>
        );
      }
      case NON_OSTREL_OPPONENT: {
        // Taken from the item and not from the text state, so the name on the button is exactly
        // the one that is handed over.
        const { typedName } = item;
        return (
          <>
            <SectionListItemSeparator />
            <OpponentRow
              testID={item.testID}
              buttonTestID="custom-opponent"
              title={t('recordingCrud.addNonOstrelOpponentButtonText', { opponentName: typedName })}
              subtitle={t('recordingCrud.nonOstrelOpponentSubtleText')}
              onPress={() => {
                onNonOstrelOpponentPress(typedName);
                navigation.goBack();
              }}
            />
          </>
        );
      }
      case KEYBOARD_SPACER:
        // The last rows can be scrolled above the keyboard.
        return <View testID={item.testID} style={{ height: 275 }} />;
    }
  }

  // The keys join type and testID, so two items of one type need different testIDs. With taps set
  // to "handled", a row reacts to the first tap while the keyboard is open; by default that tap
  // would only close the keyboard.
  return (
    <ChooserPage>
      <SectionList
        testID="opponent-scroll-view"
        sections={opponentSections(text, search)}
        keyExtractor={({ type, testID }) => `${type}-${testID}`}
        renderSectionHeader={({ section }) => (
          <View style={styles.header}>
            <SectionHeader title={section.title} />
          </View>
        )}
        renderItem={({ item }) => renderItem(item)}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
      />
    </ChooserPage>
  );
}

/**
 * Going back by the header runs the caller's onBack and neither of the two choice callbacks, so
 * the caller can tell that nothing was chosen.
 */
export const OpponentOptions = ({ route }: OpponentSelectorProps) =>
  CreateOpponentSelectorHeader(t('recordingCrud.opponentText'), route.params.onBack);

export const CreateOpponentSelectorHeader = (title: string, onBack: () => void) =>
  CreateTitledHeader(title, 'opponent-selector-back-button', onBack);

/** The new form keeps its team after it is closed, and can be open below the other one. */
function getRecordingTeamId(state: RootState): string {
  // Editing has to be tested first: a team id in state.newRecording does not prove that its form
  // is the one in use.
  const form = getIsEditingRecording(state) ? state.editRecording : state.newRecording;
  return form.selectedTeamId ?? '';
}

const styles = StyleSheet.create({
  header: { paddingTop: 15 },
  search: { paddingHorizontal: SylvoSpace.one },
  spinner: { alignItems: 'center', paddingVertical: SylvoSpace.one },
  noResults: { paddingVertical: SylvoSpace.threeQuarter, paddingHorizontal: SylvoSpace.one },
  inset: { marginLeft: SylvoSpace.one },
});
