import { localDate } from '@/app/i18n/localDates';
import type { PublishEvent, PublishEventGame } from '@/app/state/records/PublishEvent';

/** How recordings are named and dated on screen: in English, whatever the phone's language. */

/** Without `isShort` the team's school comes first. */
export function getHomeName({ team, game }: Pick<PublishEvent, 'team' | 'game'>, isShort: boolean): string {
  const homeTeam = team ?? game?.team;
  const words = [isShort ? null : homeTeam?.school?.shortName, homeTeam?.teamName];
  return words.filter(Boolean).join(' ') || 'Home Team';
}

/** What the user called the recording, or else whom it was against. */
export function getOpponentNameMatchup(
  fallbackLabel: string,
  { game, publishEventName }: Pick<PublishEvent, 'game' | 'publishEventName'>,
): string {
  return publishEventName || opponentWithLocation(game) || `${fallbackLabel} Recording`;
}

/** Empty without an opponent. */
export function getOpponentNameWithLocation({ game }: Pick<PublishEvent, 'game'>): string {
  return opponentWithLocation(game);
}

function opponentWithLocation(game: PublishEventGame | null | undefined): string {
  if (!game?.opponentName) return '';
  return `${game.isHome ? 'vs' : '@'} ${game.opponentName}`;
}

/** "Thursday, March 7" */
export function getPrettyDate(date: Date): string {
  return localDate(date, 'en').format('dddd, MMMM D');
}

/** "7:05 p.m." */
export function getPrettyTime(time: Date | string, hasMeridiem = true): string {
  const clock = localDate(time, 'en').format('h:mm');
  return hasMeridiem ? `${clock} ${getMeridiem(time)}` : clock;
}

/** "7:00 - 9:00 p.m.", "11:30 a.m. - 1:00 p.m." or "Recording until 9:00 p.m." */
export function getPrettyRecordingTime(
  start: Date | string,
  stop: Date | string,
  isInProgress: boolean,
): string {
  if (isInProgress) return `Recording until ${getPrettyTime(stop)}`;
  return `${getPrettyTime(start, getMeridiem(start) !== getMeridiem(stop))} - ${getPrettyTime(stop)}`;
}

function getMeridiem(time: Date | string): string {
  return localDate(time, 'en').hour() < 12 ? 'a.m.' : 'p.m.';
}
