/*
 * Builds the sections of a settings list from the kind of installation, the sports of its default
 * teams and a feature flag. Outdoor and portable installations get rows that follow their sports,
 * and the others get a fixed set for basketball and volleyball. Small local functions turn a
 * stream name, a text or a link into a list item, and SettingsTemplate draws the result.
 * Installations that aren't portable also get sections with tutorials and help.
 */
import { CreateSettingsHeader } from '@/app/components/header/CreateSettingsHeader';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { FeatureFlags } from '@/app/state/records/InstallationRecord';
import { Sport } from '@/app/state/records/Sport';
import { getBroadcastUrlForStreamName } from '@/app/state/rules/recordedStreams';
import { getEthernetIpAddress } from '@/app/state/selectors/cameraNetworkInterfaces';
import {
  checkFeatureFlag,
  getCurrentInstallationId,
  getIsKivoInstallation,
  getIsOutdoorInstallation,
} from '@/app/state/selectors/currentInstallation';
import { getDefaultTeamsForInstallation } from '@/app/state/selectors/teams';
import {
  BROADCAST_CHOOSING_URL,
  BROADCAST_GREYLOOM_URL,
  BROADCAST_OBS_URL,
  BROADCAST_TECHNICAL_REQUIREMENTS_URL,
  BROADCAST_WIRECAST_URL,
} from '@/app/state/tables/helpLinks';
import { SettingsTemplate } from './list/SettingsTemplate';
import {
  LIST_ITEM_TYPE_BROADCAST_URL,
  LIST_ITEM_TYPE_SPACER,
  LIST_ITEM_TYPE_TEXT,
  LIST_ITEM_TYPE_TEXT_BUTTON,
  type SettingsItem,
  type SettingsSection,
} from './list/settingsItem';
import { openWebLink } from './openWebLink';

/** The addresses at which broadcast software finds the streams of the current camera. */
export function Broadcast() {
  const ethernetIpAddress = useAppSelector(getEthernetIpAddress);
  const isOutdoor = useAppSelector(getIsOutdoorInstallation);
  const isPortable = useAppSelector(getIsKivoInstallation);
  // Matters only where outdoorRows lists soccer. It decides which of the two streams comes first
  // and is labelled as the default; both are listed either way.
  const isExtraWideDefault = useAppSelector(state =>
    checkFeatureFlag(state, FeatureFlags.DefaultExtraWideGlFbTactical),
  );
  const { hasSoccer, hasOtherSports } = useSportsOnSite();
  const texts = useI18n({
    streamUrl: 'settings.broadcast.streamUrl',
    streamUrls: 'settings.broadcast.streamUrls',
    short: 'settings.broadcast.streamUrlsExplanation',
    full: 'settings.broadcast.streamUrlsExplanationFull',
    soccer: 'settings.broadcast.soccerEvents',
    other: 'settings.broadcast.otherEvents',
    basketball: 'settings.broadcast.basketballEvents',
    volleyball: 'settings.broadcast.volleyballEvents',
    default: 'settings.broadcast.default',
    optional: 'settings.broadcast.optional',
    tutorials: 'settings.broadcast.setupTutorials',
    greyloom: 'settings.broadcast.greyloomProductionTruck',
    wirecast: 'settings.broadcast.wirecast',
    obs: 'settings.broadcast.obs',
    help: 'settings.broadcast.help',
    choosing: 'settings.broadcast.choosingBroadcast',
    requirements: 'settings.broadcast.technicalRequirements',
  });

  // If no address can be made, the row stays in the list with an empty one, so the number of rows
  // depends on the installation and its sports, not on the network.
  const url = (streamName: string, label?: string): SettingsItem => ({
    type: LIST_ITEM_TYPE_BROADCAST_URL,
    url: getBroadcastUrlForStreamName(ethernetIpAddress, streamName) ?? '',
    label,
  });
  const heading = (text: string, testID: string): SettingsItem => ({
    type: LIST_ITEM_TYPE_TEXT,
    text,
    testID,
  });
  const gap: SettingsItem = { type: LIST_ITEM_TYPE_SPACER, height: 8 };
  const link = (buttonText: string, address: string, testID: string): SettingsItem => ({
    type: LIST_ITEM_TYPE_TEXT_BUTTON,
    buttonText,
    testID,
    // Wrapped in a function, so the page opens on a press and not while the rows are being built.
    onPress: () => openWebLink(address),
  });

  function outdoorRows(): SettingsItem[] {
    // Also the case while no teams are known. The only row then needs neither a heading nor a
    // label, as there is nothing to tell it apart from.
    if (!hasSoccer) return [url('tactical')];
    // With the flag on, 'extrawidetactical' comes first as the default and 'tactical' second as
    // optional; with the flag off it is the other way round.
    const [preferred, other] = isExtraWideDefault
      ? ['extrawidetactical', 'tactical']
      : ['tactical', 'extrawidetactical'];
    // With soccer and another sport this gives six rows: heading, two addresses, gap, heading,
    // address. 'tactical' is then listed twice, once under each heading, so the stream name can't
    // serve as a unique key here.
    return [
      heading(texts.soccer, 'soccer-broadcast-header'),
      url(preferred, texts.default),
      url(other, texts.optional),
      ...(hasOtherSports ? [gap, heading(texts.other, 'other-broadcast-header'), url('tactical')] : []),
    ];
  }

  // Doesn't look at the teams: both sports are listed whichever of them the installation has.
  const indoorRows = (): SettingsItem[] => [
    heading(texts.basketball, 'basketball-broadcast-header'),
    url('tactical'),
    gap,
    heading(texts.volleyball, 'vb-broadcast-header'),
    url('panoramic'),
  ];

  // A portable installation takes the outdoor rows even if the selector for outdoor ones says no.
  const data = isOutdoor || isPortable ? outdoorRows() : indoorRows();
  // The title is chosen by the number of rows, headings and gaps included. That works because a
  // list is either one lone address or holds at least two of them; a heading above a single
  // address would wrongly turn the title into the plural.
  const sections: SettingsSection[] = [
    {
      title: data.length > 1 ? texts.streamUrls : texts.streamUrl,
      description: isPortable ? texts.short : texts.full,
      data,
    },
  ];
  if (!isPortable) {
    sections.push(
      {
        title: texts.tutorials,
        data: [
          link(texts.greyloom, BROADCAST_GREYLOOM_URL, 'greyloom-button'),
          link(texts.wirecast, BROADCAST_WIRECAST_URL, 'wirecast-button'),
          link(texts.obs, BROADCAST_OBS_URL, 'obs-button'),
        ],
      },
      {
        title: texts.help,
        data: [
          link(texts.choosing, BROADCAST_CHOOSING_URL, 'choosing-broadcast-button'),
          link(texts.requirements, BROADCAST_TECHNICAL_REQUIREMENTS_URL, 'technical-requirements-button'),
        ],
      },
    );
  }
  return <SettingsTemplate sections={sections} />;
}

/**
 * The text is looked up when the header is made and not when the module loads, so it follows the
 * language that is set by then.
 */
export const BroadcastOptions = () => CreateSettingsHeader(OstrelI18n.t('settings.broadcast.broadcast'));

/** What the camera records by default and has a team for. */
function useSportsOnSite() {
  const teams = useAppSelector(state =>
    getDefaultTeamsForInstallation(state, getCurrentInstallationId(state)),
  );
  // Both can be true at once, and both are false while the teams are missing. Whatever isn't
  // soccer counts as another sport, so a team without a sportId does too.
  return {
    hasSoccer: teams?.some(({ sportId }) => sportId === Sport.Soccer) ?? false,
    hasOtherSports: teams?.some(({ sportId }) => sportId !== Sport.Soccer) ?? false,
  };
}
