/*
 * Turns sections of plain data into one scrolling column: a heading or gap for each section, then
 * its rows, then the footer. Each item carries a type, from which OptionRow picks the component,
 * handing it the item's fields and the callbacks that kind of row needs. A choice is not kept
 * here. It goes out through a callback and shows once the caller passes sections that hold it.
 */
import { Fragment, type ReactElement } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { SectionListItemSeparator } from '@/app/components/list/SectionListItemSeparator';
import { YouTubeSignInListItem } from '@/app/components/livestream/YouTubeSignInListItem';
import { TeamRadioGroup } from '@/app/screens/recording/livestream/TeamRadioGroup';
import { YouTubeAccountRadioGroup } from '@/app/screens/recording/livestream/YouTubeAccountRadioGroup';
import type { PublishEventType } from '@/app/state/records/PublishEvent';
import { RECORDING_LENGTHS_MINUTES } from '@/app/state/tables/constants';
import type { LogAttributes } from '@/platform/nativeLogger.types';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { ButtonOptionRow } from './ButtonOptionRow';
import { DeleteRecordingButton } from './DeleteRecordingButton';
import { HomeTeamSelectionItem } from './HomeTeamSelectionItem';
import { LiveStreamAngleGroup } from './LiveStreamAngleGroup';
import { NameField } from './NameField';
import {
  DELETE_RECORDING,
  ERROR_TEXT_OPTION,
  HOME_TEAM_OPTION,
  HOME_TEAM_OPTION_BY_SCHOOL,
  INFORMATION_TEXT_OPTION,
  LENGTH_OPTION,
  LIST_ITEM_TYPE_TEXT_BUTTON,
  LIST_ITEM_TYPE_WARNING_ICON_BUTTON,
  LIVE_STREAM_ACCOUNT_OPTION,
  LIVE_STREAM_ANGLE_TO_STREAM,
  LIVE_STREAM_CONNECT_SUBTITLE,
  LIVE_STREAM_YOUTUBE_STATE_OPTION,
  NAME_OPTION,
  type OptionItem,
  type OptionsListSection,
  OSTREL_TV_HELPER_OPTION,
  PADDING_OPTION,
  PUBLISH_EVENT_TYPE_OPTION,
  RECORDING_ANGLE_OPTION,
  WARNING_TEXT_OPTION,
} from './optionItem';
import { PublishEventTypeSelector } from './PublishEventTypeSelector';
import { RecordingAngleListItem } from './RecordingAngleListItem';
import { RecordingLength } from './RecordingLength';
import { SectionHeader } from './SectionHeader';
import { SectionSubHeader } from './SectionSubHeader';
import { SectionTopPadding } from './SectionTopPadding';
import { TextOptionRow } from './TextOptionRow';
import { useScrollToGrown } from './useScrollToGrown';

/**
 * Every callback may be left out, since a chooser shows just some kinds of rows. OptionRow fills
 * the gaps with an empty function.
 */
type OptionsListProps = {
  sections: readonly OptionsListSection[];
  /**
   * Scrolls along with the rows instead of staying at the bottom of the screen, and takes no
   * presses either while isDisabled is set.
   */
  footerComponent?: ReactElement;
  /** No row takes presses. */
  isDisabled?: boolean;
  /** Go with the usage events of the start and length editor. */
  loggingAttributes?: LogAttributes;
  onSelectType?: (type: PublishEventType) => void;
  onSelectTeam?: (teamId: string) => void;
  onSetName?: (name: string) => void;
  onSelectLength?: (minutes: number) => void;
  /** Null: at once. */
  onSelectStartDateTime?: (start: Date | null) => void;
  onSelectLivestreamAccount?: (accountId: string) => void;
  onLiveStreamValueChange?: (isOn: boolean) => void;
};

/** Draws the rows of the recording forms and of their choosers, which are light on every phone. */
export function OptionsList({
  sections,
  footerComponent,
  isDisabled = false,
  ...callbacks
}: OptionsListProps) {
  // Both parts must come from the same call: list goes onto the ScrollView, and onBlockLayout goes
  // through OptionRow to the start and length block, which grows when something opens in it.
  const { list, onBlockLayout } = useScrollToGrown();
  return (
    <EnvironmentProvider envOverride="light">
      <View
        // A screen reader presses rows that can't be touched.
        aria-hidden={isDisabled}
        pointerEvents={isDisabled ? 'none' : 'auto'}
        style={styles.list}
      >
        <ScrollView
          {...list}
          testID="recording-scroll-view"
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
        >
          {withKeys(sections).map(([key, section]) => (
            <Fragment key={key}>
              <OptionsSectionHeader section={section} />
              {section.data.map((item, index) => (
                <OptionRow key={item.key ?? index} item={item} onBlockLayout={onBlockLayout} {...callbacks} />
              ))}
            </Fragment>
          ))}
          {footerComponent}
        </ScrollView>
      </View>
    </EnvironmentProvider>
  );
}

/** What the rows remember must not get lost when another section appears above theirs. */
function withKeys(sections: readonly OptionsListSection[]): [key: string, section: OptionsListSection][] {
  // Counts the sections by the type of their first item. Sections that begin with a name, a length
  // and another name get count 0, 0 and 1. A warning section put on top gets a key of its own and
  // leaves those three as they were, while plain indexes would all shift by one. Within a section,
  // an item without a key still goes by its index.
  const counts = new Map<string | undefined, number>();
  return sections.map(section => {
    // An empty section has no first item. Such sections share the type undefined and are told
    // apart by their count alone.
    const type = section.data[0]?.type;
    const count = counts.get(type) ?? 0;
    counts.set(type, count + 1);
    return [`${type} ${count}`, section];
  });
}

/**
 * A title wins over topPadding, so a section with both gets no extra gap. The subtitle depends on
 * neither of them.
 */
function OptionsSectionHeader({ section }: { section: OptionsListSection }) {
  const { title, topPadding, subtitle } = section;
  return (
    <>
      {title ? (
        <SectionHeader title={title} />
      ) : (
        topPadding && <View style={{ height: paddingHeights[topPadding] }} />
      )}
      {subtitle ? <SectionSubHeader subtitle={subtitle} /> : null}
    </>
  );
}

/**
 * The height is looked up directly by the section's topPadding, so each value a section may carry
 * needs an entry here.
 */
const paddingHeights = {
  [SectionTopPadding.Small]: SylvoSpace.one,
  [SectionTopPadding.Medium]: SylvoSpace.two,
};

/**
 * Derived from the list's props, so a callback added there gets here through the spread. It still
 * has to be taken out below and handed to a row.
 */
type OptionRowProps = {
  item: OptionItem;
  onBlockLayout: (event: LayoutChangeEvent) => void;
} & Omit<OptionsListProps, 'sections' | 'footerComponent' | 'isDisabled'>;

/**
 * Shared by all rows whose callback was left out, so that components which require one can still
 * be drawn. Their presses then change nothing for the caller.
 */
const nothing = () => {};

function OptionRow({
  item,
  onBlockLayout,
  loggingAttributes,
  onSelectType = nothing,
  onSelectTeam = nothing,
  onSetName = nothing,
  onSelectLength = nothing,
  onSelectStartDateTime = nothing,
  onSelectLivestreamAccount = nothing,
  onLiveStreamValueChange = nothing,
}: OptionRowProps) {
  // The type narrows the item, so each case can read the fields of its own kind. A new kind of
  // item needs a case here before it shows.
  switch (item.type) {
    // These four are drawn by the same component, which is given the type to tell them apart.
    case ERROR_TEXT_OPTION:
    case INFORMATION_TEXT_OPTION:
    case LIVE_STREAM_CONNECT_SUBTITLE:
    case WARNING_TEXT_OPTION:
      return <TextOptionRow type={item.type} text={item.text} testID={item.testID} />;
    // The press handler comes with the item, not from the list's props, so a new button needs no
    // further callback here.
    case LIST_ITEM_TYPE_TEXT_BUTTON:
    case LIST_ITEM_TYPE_WARNING_ICON_BUTTON:
    case OSTREL_TV_HELPER_OPTION:
      return (
        <ButtonOptionRow
          type={item.type}
          buttonText={item.buttonText}
          subtleText={item.subtleText}
          disabled={item.disabled}
          onPress={item.onPress}
          testID={item.testID}
        />
      );
    // The selector leaves itself out when the type is neither practice nor game.
    case PUBLISH_EVENT_TYPE_OPTION:
      return (
        <PublishEventTypeSelector
          publishEventType={item.publishEventType}
          onSelectType={onSelectType}
          testID={item.testID}
        />
      );
    // Has no part in onSelectTeam. That callback belongs to the groups by school below.
    case HOME_TEAM_OPTION:
      return (
        <HomeTeamSelectionItem selectedTeam={item.selectedTeam} isNew={item.isNew} disabled={item.disabled} />
      );
    // SchoolOptionsList gives every school's group the same selected team, so in the groups of the
    // other schools this id matches none of the teams.
    case HOME_TEAM_OPTION_BY_SCHOOL:
      return (
        <>
          <SectionListItemSeparator />
          <TeamRadioGroup
            teams={item.teams}
            selectedTeamId={item.selectedTeam?.teamId}
            onSelectTeam={onSelectTeam}
            testID={item.testID}
          />
        </>
      );
    case NAME_OPTION:
      return <NameField name={item.name} onSetName={onSetName} testID={item.testID} />;
    // The one kind of row that gets loggingAttributes and onBlockLayout. What it offers as lengths
    // is a constant and doesn't come with the item, unlike the rest of its data.
    case LENGTH_OPTION:
      return (
        <RecordingLength
          startDateTime={item.startDateTime}
          lengthInMinutes={item.lengthInMinutes}
          optionsInMinutes={RECORDING_LENGTHS_MINUTES}
          canEdit={item.canEdit}
          canStartNow={item.canStartNow}
          overlappingEvents={item.overlappingEvents}
          loggingAttributes={loggingAttributes}
          onStartDateTimeChange={onSelectStartDateTime}
          onLengthChange={onSelectLength}
          onLayout={onBlockLayout}
          testID={item.testID}
        />
      );
    case RECORDING_ANGLE_OPTION:
      return <RecordingAngleListItem recordingStreams={item.recordingStreams} />;
    // Reports in two ways: an account's id when one is chosen, and a boolean when streaming is
    // switched on or off.
    case LIVE_STREAM_ACCOUNT_OPTION:
      return (
        <YouTubeAccountRadioGroup
          accounts={item.accounts}
          selectedAccountId={item.selectedAccountId}
          onSelectAccount={onSelectLivestreamAccount}
          onSwitch={onLiveStreamValueChange}
        />
      );
    case LIVE_STREAM_YOUTUBE_STATE_OPTION:
      return <YouTubeSignInListItem livestreamAccounts={item.accounts} schoolId={item.schoolId} />;
    // Streams that are not there yet become an empty list here, whereas RecordingAngleListItem has
    // such a default of its own.
    case LIVE_STREAM_ANGLE_TO_STREAM:
      return <LiveStreamAngleGroup recordingStreams={item.recordingStreams ?? []} />;
    case DELETE_RECORDING:
      return (
        <DeleteRecordingButton
          connectedToLocalDevice={item.connectedToLocalDevice}
          startDateTime={item.startDateTime}
          publishEventType={item.publishEventType}
          hasStarted={item.hasStarted}
          getPublishEventTypeString={item.getPublishEventTypeString}
          enableDeleteScheduleEntrySheet={item.enableDeleteScheduleEntrySheet}
        />
      );
    // A gap that is an item can stand anywhere within a section, while topPadding works only above
    // one.
    case PADDING_OPTION:
      return <View style={{ height: 50 }} />;
    // An item of a type without a case takes no room in the list and raises no error.
    default:
      return null;
  }
}

/**
 * Bounds the height of the ScrollView inside. Without it the wrapper would become as tall as its
 * rows, and the lower ones would run off the screen with nothing to scroll.
 */
const styles = StyleSheet.create({ list: { flex: 1 } });
