/*
 * Shows the switch for a livestream and, below it, the accounts as radio buttons. It holds no
 * selection itself: the switch and the taps are reported to the caller, whose selected id comes
 * back as a prop. A tap on an account that needs attention isn't reported, and opens an
 * explanation instead. When there is neither an account to list nor a livestream to end, a single
 * row with a warning takes the place of it all.
 */
import { StyleSheet, Switch, View } from 'react-native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { SectionListItemSeparator } from '@/app/components/list/SectionListItemSeparator';
import { SingleSelectGroup, SingleSelectGroupType } from '@/app/components/singleSelect/SingleSelectGroup';
import { displayYouTubeInfoModalForAccount } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { LiveStreamPlatforms, type LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import {
  getLivestreamAccount,
  livestreamAccountNeedsAttention,
  mapAccountStatusToDisplayStatus,
} from '@/app/state/rules/livestreamAccounts';
import {
  getAreLivestreamAccountsMissing,
  getLivestreamAccountsNeedAttention,
} from '@/app/state/selectors/livestreamAccounts';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { useColors } from '@/sylvo/components/theme/theme';

type YouTubeAccountRadioGroupProps = {
  accounts: readonly LivestreamAccount[];
  /**
   * May name an account that isn't in the list, for instance before the accounts are loaded.
   */
  selectedAccountId?: string | null;
  /**
   * Called only for accounts that need no attention, so the caller doesn't have to check that
   * again.
   */
  onSelectAccount: (accountId: string) => void;
  /**
   * Gets the wanted position. The switch moves only if the caller then changes the selected id.
   */
  onSwitch: (isOn: boolean) => void;
};

/** Whether a recording is livestreamed, and to which account. */
export function YouTubeAccountRadioGroup({
  accounts,
  selectedAccountId,
  onSelectAccount,
  onSwitch,
}: YouTubeAccountRadioGroupProps) {
  const dispatch = useAppDispatch();
  const { bgLevel0 } = useColors();
  const someNeedAttention = useAppSelector(getLivestreamAccountsNeedAttention);
  const areMissing = useAppSelector(getAreLivestreamAccountsMissing);
  // An empty list has two meanings. If loading failed, the text says that the accounts couldn't be
  // fetched. Otherwise the school really has none, and the text tells whom to contact.
  const texts = useI18n({
    noAccount: areMissing
      ? 'recordingCrud.unableToGetStreamingAccounts'
      : 'recordingCrud.contactOstrelTvText',
    livestreamThisEvent: 'recordingCrud.livestreamThisEventText',
    attention: 'recordingCrud.youtubeAttention',
    poweredByOstrelTv: 'recordingCrud.poweredByOstrelTVText',
    youTube: 'recordingCrud.youtubeText',
    notSupported: 'words.platformNotSupported',
  });
  const row = [styles.row, { backgroundColor: bgLevel0 }];

  // Also to an account that isn't listed, and then the switch is the only way to end it.
  const isLivestreamed = Boolean(selectedAccountId);
  // Both conditions are needed. With an empty list but a selected id, the code goes on to the
  // switch, because returning here would leave the user no way to end that livestream.
  if (accounts.length === 0 && !isLivestreamed) {
    return (
      <View style={row}>
        <IconWarning color="warning" />
        <Text style={styles.text}>{texts.noAccount}</Text>
      </View>
    );
  }

  // Finds nothing for an id that isn't listed. The switch is then on while no radio button is
  // marked.
  const selectedAccount = getLivestreamAccount(selectedAccountId, accounts);
  // Partial, because a platform may have no entry. The list falls back to the text for unsupported
  // platforms in that case.
  const platformTexts: Partial<Record<LiveStreamPlatforms, string>> = {
    [LiveStreamPlatforms.OstrelTV]: texts.poweredByOstrelTv,
    [LiveStreamPlatforms.YouTube]: texts.youTube,
  };

  // Stands between the radio buttons and the caller, so that an account that can't be streamed to
  // at the moment never becomes the choice.
  function select(accountId: string) {
    if (livestreamAccountNeedsAttention(getLivestreamAccount(accountId, accounts))) {
      // Explains what is wrong with the account. The selection stays as it was.
      dispatch(displayYouTubeInfoModalForAccount(accountId));
    } else {
      onSelectAccount(accountId);
    }
  }

  return (
    <View>
      <SectionListItemSeparator />
      <View style={row}>
        <Text color="contrast" style={styles.text}>
          {texts.livestreamThisEvent}
        </Text>
        <Switch
          accessibilityLabel={texts.livestreamThisEvent}
          testID="livestream-toggle"
          value={isLivestreamed}
          onValueChange={onSwitch}
        />
      </View>
      {someNeedAttention && (
        <Text level="small" color="critical" style={styles.attention}>
          {texts.attention}
        </Text>
      )}
      <SectionListItemSeparator />
      <SingleSelectGroup
        type={SingleSelectGroupType.Radio}
        options={accounts.map(({ id, name, platform, status }) => ({
          key: id,
          value: name,
          status: mapAccountStatusToDisplayStatus(status),
          subDescription: platformTexts[platform] ?? texts.notSupported,
        }))}
        selectedOption={selectedAccount && { key: selectedAccount.id }}
        onSelectOption={select}
      />
      <SectionListItemSeparator />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SylvoSpace.half,
    minHeight: 50,
    paddingVertical: SylvoSpace.half,
    paddingHorizontal: SylvoSpace.one,
  },
  text: { flex: 1 },
  attention: { paddingVertical: SylvoSpace.half, paddingHorizontal: SylvoSpace.one },
});
