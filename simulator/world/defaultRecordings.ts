import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import type { School } from '@/app/state/records/School';
import type { Recording, ScheduleEntry } from './model';
import { createRestream } from './restreams';
import { larkmoor, quillhaven } from './schools';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const game = 1;
const practice = 2;
const regularSeason = 0;
const tactical = { streamType: 3, cameraId: null };

const youTube = 1;
const ostrelTv = 3;
const status = { unknown: 0, warning: 1, error: 2, valid: 3 };

export function createLivestreamAccounts(): LivestreamAccount[] {
  return [
    account(larkmoor, 'larkmoor-youtube', 'Larkmoor Athletics', youTube, status.valid),
    account(larkmoor, 'larkmoor-tv', 'Larkmoor TV', ostrelTv, status.valid),
    account(larkmoor, 'larkmoor-soccer', 'Larkmoor Soccer', youTube, status.warning),
    account(larkmoor, 'larkmoor-boosters', 'Larkmoor Boosters', youTube, status.error),
    account(larkmoor, 'larkmoor-volleyball', 'Larkmoor Volleyball', youTube, status.unknown),
    account(quillhaven, 'quillhaven-tv', 'Quillhaven TV', ostrelTv, status.valid),
  ];
}

function account({ schoolId }: School, id: string, name: string, platform: number, state: number) {
  return { id, name, platform, schoolId, status: state };
}

export function createRecordings(accounts: LivestreamAccount[]): Recording[] {
  const now = Date.now();
  const football = { installationId: 'larkmoor-stadium', teamId: '7102' };
  const soccer = { installationId: 'larkmoor-kivo', teamId: '7101' };
  const soccerAway = { installationId: 'larkmoor-away-kivo', teamId: '7101' };
  const basketball = { installationId: 'larkmoor-gym', teamId: '7103' };
  const volleyball = { installationId: 'larkmoor-gym', teamId: '7104' };
  const quillhavenAway = { installationId: 'quillhaven-away-kivo', teamId: '7201' };

  const livestream = (accountId: string, state: 'planned' | 'running' | 'stopped') =>
    accounts.filter(({ id }) => id === accountId).map(account => createRestream(account, state, tactical));

  return [
    recording('football-practice', 'Football practice', now - 20 * MINUTE, 60, {
      ...football,
      publishEventType: practice,
    }),
    recording('soccer-semifinal', 'Semifinal', now - 2 * DAY, 150, {
      ...soccer,
      publishEventType: game,
      percentUploaded: 100,
    }),
    recording('soccer-training', 'Training', now - DAY, 60, {
      ...soccer,
      publishEventType: practice,
      percentUploaded: 40,
    }),
    recording('soccer-final', 'Final', now + DAY, 150, { ...soccer, publishEventType: game }),

    recording('soccer-away-game', 'Away at Southgate', now - 3 * DAY, 120, {
      ...soccerAway,
      publishEventType: game,
      percentUploaded: 100,
      restreams: livestream('larkmoor-youtube', 'stopped'),
    }),
    // The camera lost the internet before it could upload anything.
    recording('soccer-friendly', 'Friendly', now - 5 * HOUR, 120, { ...soccerAway, publishEventType: game }),

    recording('basketball-drills', 'Shooting drills', now - DAY, 90, {
      ...basketball,
      publishEventType: practice,
      percentUploaded: 60,
    }),
    recording('basketball-rivals', 'Rivalry Night', now - 25 * MINUTE, 120, {
      ...basketball,
      publishEventType: game,
      game: against('Southgate High', '7103'),
      restreams: livestream('larkmoor-youtube', 'running'),
    }),
    // Two teams have the gym at the same time.
    recording('volleyball-practice', 'Volleyball practice', now + DAY, 90, {
      ...volleyball,
      publishEventType: practice,
    }),
    recording('basketball-practice', 'Basketball practice', now + DAY + HOUR, 90, {
      ...basketball,
      publishEventType: practice,
    }),
    recording('basketball-playoff', '', now + 3 * DAY, 120, {
      ...basketball,
      publishEventType: game,
      game: against('Northgate High', '7103'),
      restreams: livestream('larkmoor-tv', 'planned'),
    }),

    recording('quillhaven-league-game', 'League game', now - 40 * MINUTE, 120, {
      ...quillhavenAway,
      publishEventType: game,
      restreams: livestream('quillhaven-tv', 'running'),
    }),
  ];
}

function against(opponentName: string, teamId: string): ScheduleEntry {
  return {
    scheduleEntryId: `${teamId}-against-${opponentName.toLowerCase().replace(' ', '-')}`,
    seasonId: `${teamId}-season`,
    gameType: regularSeason,
    isHome: true,
    opponentName,
    opponentTeamId: null,
  };
}

function recording(
  publishEventId: string,
  publishEventName: string,
  startsAt: number,
  minutes: number,
  details: Pick<Recording, 'installationId' | 'teamId' | 'publishEventType'> & Partial<Recording>,
): Recording {
  return {
    publishEventId,
    offlineEventId: null,
    publishEventName,
    startsAt,
    stopsAt: startsAt + minutes * MINUTE,
    percentUploaded: 0,
    hasFailed: false,
    streams: [{ ...tactical, includeRtmp: false }],
    restreams: [],
    game: null,
    ...details,
  };
}
