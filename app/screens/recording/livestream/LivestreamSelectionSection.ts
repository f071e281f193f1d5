import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import {
  LIVE_STREAM_ACCOUNT_OPTION,
  LIVE_STREAM_ANGLE_TO_STREAM,
  LIVE_STREAM_CONNECT_SUBTITLE,
  LIVE_STREAM_YOUTUBE_STATE_OPTION,
  type OptionItem,
  type OptionsListSection,
  OSTREL_TV_HELPER_OPTION,
} from '@/app/screens/recording/form/optionItem';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import { VEYRA_SUPPORT_LIVESTREAM_URL } from '@/app/state/tables/helpLinks';
import { opener } from '@/platform/opener';

type LivestreamSelection = {
  /** Whether the camera's connection is good enough. */
  isAllowed: boolean;
  /** Without the cloud no livestream can be changed. */
  isCloudInReach: boolean;
  /** Those that the recording can be streamed to. */
  accounts: readonly LivestreamAccount[];
  selectedAccountId: string | null;
  recordingStreams: readonly RecordingStream[];
  canLinkYouTube: boolean;
  /** The school that gets a linked account. */
  schoolId?: string;
};

const { t } = OstrelI18n;

/** All that the user can choose about a recording's livestream, or why there is nothing to choose. */
export function LivestreamSelectionSection({
  isAllowed,
  isCloudInReach,
  accounts,
  selectedAccountId,
  recordingStreams,
  canLinkYouTube,
  schoolId,
}: LivestreamSelection): OptionsListSection {
  if (!isAllowed) {
    const warning: OptionItem = {
      type: LIVE_STREAM_CONNECT_SUBTITLE,
      testID: 'livestreamConnectSubtitleTestID',
      text: t('recordingCrud.liveStreamConnectSubtitle'),
    };
    if (!isCloudInReach || !selectedAccountId) return { data: [warning] };
    // It was chosen while it was allowed, and can be taken back.
    const chosen = accounts.filter(({ id }) => id === selectedAccountId);
    return { data: [warning, { type: LIVE_STREAM_ACCOUNT_OPTION, accounts: chosen, selectedAccountId }] };
  }

  const data: OptionItem[] = [
    { type: LIVE_STREAM_ACCOUNT_OPTION, accounts, selectedAccountId },
    {
      type: OSTREL_TV_HELPER_OPTION,
      key: 'learnMoreAboutOstrelTV',
      testID: 'learnMoreAboutOstrelTV',
      buttonText: t('settings.learnMoreAboutOstrelTV'),
      onPress() {
        // A phone that can't open the page stays where it is.
        opener.open(VEYRA_SUPPORT_LIVESTREAM_URL).catch(() => {});
      },
    },
  ];
  if (canLinkYouTube) data.push({ type: LIVE_STREAM_YOUTUBE_STATE_OPTION, accounts, schoolId });
  if (selectedAccountId) data.push({ type: LIVE_STREAM_ANGLE_TO_STREAM, recordingStreams });
  return { data };
}
