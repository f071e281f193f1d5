import dayjs from 'dayjs';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { writeDate } from '@/app/i18n/writeDate';
import type { PublishEvent, PublishEventGame } from '@/app/state/records/PublishEvent';

const { t } = OstrelI18n;

// How recordings are named and dated on screen. The names that are stored with them are in recordingNames.ts.

/** Without `isShort` the team's school comes first. */
export function getHomeName({ team, game }: Pick<PublishEvent, 'team' | 'game'>, isShort: boolean): string {
  const homeTeam = team ?? game?.team;
  const words = [isShort ? null : homeTeam?.school?.shortName, homeTeam?.teamName];
  return words.filter(Boolean).join(' ') || t('recordings.homeTeam');
}

/** What the user called the recording, or else whom it was against. */
export function getOpponentNameMatchup(
  fallbackLabel: string,
  { game, publishEventName }: Pick<PublishEvent, 'game' | 'publishEventName'>,
): string {
  return publishEventName || opponentWithLocation(game) || t('recordings.ofCamera', { name: fallbackLabel });
}

/** The same in the middle of a sentence: "… your game vs Central?" */
export function getOpponentNameMatchupInSentence(
  fallbackLabel: string,
  publishEvent: Pick<PublishEvent, 'game' | 'publishEventName'>,
): string {
  const name = getOpponentNameMatchup(fallbackLabel, publishEvent);
  // A name that the user gave keeps its capital.
  if (publishEvent.publishEventName || !publishEvent.game?.opponentName) return name;
  return name.replace(/^./, first => first.toLowerCase());
}

/** Empty without an opponent. */
export function getOpponentNameWithLocation({ game }: Pick<PublishEvent, 'game'>): string {
  return opponentWithLocation(game);
}

function opponentWithLocation(game: PublishEventGame | null | undefined): string {
  if (!game?.opponentName) return '';
  return t(game.isHome ? 'recordings.atHome' : 'recordings.away', { opponent: game.opponentName });
}

/** "Thursday, March 7" */
export function getPrettyDate(date: Date): string {
  // Some languages write their days small, but not where a title begins.
  return writeDate(date, 'day').replace(/^./, first => first.toUpperCase());
}

/** "7:05 p.m." */
export function getPrettyTime(time: Date | string, hasMeridiem = true): string {
  return writeDate(time, hasMeridiem ? getHalfOfDay(time) : 'clock');
}

/** "7:00 - 9:00 p.m.", "11:30 a.m. - 1:00 p.m." or "Recording until 9:00 p.m." */
export function getPrettyRecordingTime(
  start: Date | string,
  stop: Date | string,
  isInProgress: boolean,
): string {
  if (isInProgress) return t('recordings.until', { time: getPrettyTime(stop) });
  return `${getPrettyTime(start, getHalfOfDay(start) !== getHalfOfDay(stop))} - ${getPrettyTime(stop)}`;
}

function getHalfOfDay(time: Date | string): 'morning' | 'afternoon' {
  return dayjs(time).hour() < 12 ? 'morning' : 'afternoon';
}
