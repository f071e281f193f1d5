/*
 * Lists the livestream accounts of one school on one platform, both of which come with the route.
 * It dispatches a fetch on opening, and shows a single loading row for as long as the store
 * reports loading. What was loaded passes through useAccountsOfSchool, which holds back lists with
 * accounts of another school, and is then narrowed down to the platform. On YouTube the accounts
 * can be deleted and a sign-in row follows them; on other platforms a button to a guide does.
 */
import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { CreateLivestreamSelectorHeader } from '@/app/components/livestream/CreateLivestreamSelectorHeader';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { fetchLivestreamingAccountList } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { getErrorMessage, logError } from '@/app/logging/logging';
import type { SettingsRoutes } from '@/app/state/navigation/routes';
import { LiveStreamPlatforms, type LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import { livestreamAccountNeedsAttention } from '@/app/state/rules/livestreamAccounts';
import { getLivestreamAccounts, getLivestreamLoading } from '@/app/state/selectors/livestreamAccounts';
import { VEYRA_SUPPORT_LIVESTREAM_URL } from '@/app/state/tables/helpLinks';
import { opener } from '@/platform/opener';
import { SettingsTemplate } from './list/SettingsTemplate';
import {
  LIST_ITEM_TYPE_LIVE_STREAM_ACCOUNT,
  LIST_ITEM_TYPE_LIVE_STREAM_LOADING,
  LIST_ITEM_TYPE_TEXT_BUTTON,
  LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_SIGN_IN,
  LIST_ITEM_TYPE_YOUTUBE_NEEDS_ATTENTION_TEXT,
  type SettingsItem,
} from './list/settingsItem';
import { getPlatformTitle } from './livestreamPlatformTitle';

type Props = ScreenProps<typeof SettingsRoutes.SCHOOL_LIVE_STREAMING_SETTINGS>;

/** The accounts on one platform that a school livestreams to. */
export function Livestreaming({ route }: Props) {
  const dispatch = useAppDispatch();
  const { school, livestreamingPlatform } = route.params;
  const { schoolId } = school;
  const isLoading = useAppSelector(getLivestreamLoading);
  const accounts = useAccountsOfSchool(schoolId);
  const texts = useI18n({ learnMore: 'settings.learnMoreAboutOstrelTV', accounts: 'words.accounts' });
  const isYouTube = livestreamingPlatform === LiveStreamPlatforms.YouTube;

  // Runs on mounting and again if the page is given another school, but not when the platform
  // alone changes, since the fetch is for the whole school.
  useEffect(() => {
    dispatch(fetchLivestreamingAccountList(schoolId));
  }, [dispatch, schoolId]);

  // Only the account rows are filtered by platform. The check for attention and the sign-in row
  // get all accounts of the school: with two YouTube accounts and one on another platform, the
  // YouTube page shows two account rows and hands three accounts to the sign-in row.
  const rows = (): SettingsItem[] => [
    ...(isYouTube && accounts.some(livestreamAccountNeedsAttention)
      ? [{ type: LIST_ITEM_TYPE_YOUTUBE_NEEDS_ATTENTION_TEXT, key: 'attention' } as const]
      : []),
    ...accounts
      .filter(({ platform }) => platform === livestreamingPlatform)
      .map(
        (account): SettingsItem => ({
          type: LIST_ITEM_TYPE_LIVE_STREAM_ACCOUNT,
          key: account.id,
          account,
          deletable: isYouTube,
        }),
      ),
    isYouTube
      ? { type: LIST_ITEM_TYPE_YOUTUBE_LIVE_STREAM_SIGN_IN, key: 'sign-in', accounts, schoolId }
      : {
          type: LIST_ITEM_TYPE_TEXT_BUTTON,
          key: 'learn-more',
          buttonText: texts.learnMore,
          testID: 'learnMoreAboutOstrelTV',
          onPress: openGuide,
        },
  ];
  // Loading takes the place of all rows, so accounts that are already known vanish during a new
  // fetch, and the sign-in row with them.
  return (
    <SettingsTemplate
      sections={[
        {
          title: isYouTube ? texts.accounts : undefined,
          data: isLoading ? [{ type: LIST_ITEM_TYPE_LIVE_STREAM_LOADING }] : rows(),
        },
      ]}
    />
  );
}

/**
 * A platform without a title of its own gets a general text instead of an empty header.
 */
export const LivestreamingOptions = ({ route }: Props) =>
  CreateLivestreamSelectorHeader(
    getPlatformTitle(route.params.livestreamingPlatform) ?? OstrelI18n.t('settings.platformNotImplemented'),
  );

/**
 * The store holds the accounts of the school that was loaded last. A camera's page below may load those of
 * another school, and these must not be linked or removed here.
 */
function useAccountsOfSchool(schoolId: string): readonly LivestreamAccount[] {
  const loaded = useAppSelector(getLivestreamAccounts);
  // Starts out empty rather than with the store's list, which may still be that of another school
  // on the first render.
  const [accounts, setAccounts] = useState<readonly LivestreamAccount[]>([]);
  // A single account of another school rules out the whole list. An empty list passes, as `every`
  // is true for it, so removing the last account empties the page too.
  const isOfSchool = loaded.every(account => account.schoolId === schoolId);
  // Set while rendering, so React renders again before anything is drawn, and the comparison ends
  // it there. If the store goes from two accounts of this school to one of another, nothing is set
  // and the two stay on the page.
  if (isOfSchool && loaded !== accounts) setAccounts(loaded);
  return accounts;
}

/**
 * A failure to open the page is only logged. Without the catch it would end as an unhandled
 * rejection.
 */
function openGuide() {
  opener
    .open(VEYRA_SUPPORT_LIVESTREAM_URL)
    .catch(error => logError(getErrorMessage(error), 'LivestreamingSettings'));
}
