/*
 * Creates, finds, changes and deletes recordings through the cloud. Practices and recordings
 * without an opponent are created at the harvo addresses, games with an opponent at the schedules
 * addresses, where one request handles both the game and its recording. A typical call builds its
 * address from the routes, sends the request, logs an error response and works out the status of
 * the recording it got back. On an unsuccessful result, getAllPublishEvents, getAvailableStreams
 * and findPublishEvent throw, while the other public methods settle for null or false, except
 * where a 404 counts as done.
 */
import { getErrorMessage, logError } from '@/app/logging/logging';
import type { ApiResult } from '@/app/services/api/ApiResult';
import { type OneOrMany, toList } from '@/app/services/device/oneOrMany';
import { Route } from '@/app/services/device/Route';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { OverlappingPublishEvent } from '@/app/state/records/OverlappingPublishEvent';
import {
  type PublishEvent,
  type PublishEventGame,
  PublishEventStatus,
  PublishEventType,
} from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import type { Restream } from '@/app/state/records/Restream';
import type { Team } from '@/app/state/records/Team';
import { getKey, isPastEvent } from '@/app/state/rules/publishEvents';
import { HTTP_ERROR_NOT_FOUND, VEYRA_APP_SOURCE } from '@/app/state/tables/constants';
import { determinePublishEventStatus } from './determinePublishEventStatus';
import {
  type Id,
  type NewPublishEvent,
  type ProposedPublishEvent,
  type PublishEventChange,
  type PublishEventQuery,
  PublishEventStrategy,
  type ScheduledGame,
  type ScheduleEntryChange,
  type ScheduleEntryUpsert,
} from './PublishEventStrategy';
import { StreamsUtil } from './StreamsUtil';

/** The most that the cloud gives at once. */
const PAGE_SIZE = 100;
/** What is deleted between two requests moves the following recordings up, and none of them may be missed. */
const PAGE_OVERLAP = 10;
/**
 * Android sends a server no more than five requests at once. With more of these, whatever the user saves would wait
 * behind them, on a slow network until its time is up.
 */
const PERCENTAGES_AT_ONCE = 2;

/**
 * The numbers are sent to the cloud as they stand, so they must not be renumbered.
 * scheduleEntryBody sends RegularSeason, which is 0.
 */
enum GameType {
  RegularSeason = 0,
  PostSeason = 1,
  Camp = 2,
  Scrimmage = 3,
  Tournament = 4,
  Coach = 5,
}

/**
 * A stream as the cloud describes it, where several fields may be null or absent.
 * toRecordingStream fills those gaps before the rest of the app sees it.
 */
type AvailableStream = Pick<RecordingStream, 'includeRtmp' | 'includeScoreboard' | 'name' | 'streamType'> & {
  cameraId?: string | null;
  isDefaultRestream?: boolean | null;
  isDefaultStream?: boolean | null;
  isRequired?: boolean | null;
};

/**
 * The recording and its game come side by side, and either may be missing. updateScheduleEntry
 * joins them into one recording.
 */
type ScheduleEntryReply = {
  publishEvent?: PublishEvent | null;
  updatedGame?: (PublishEventGame & { scheduleEntryId: string }) | null;
};

const installation = ':baseUrl/harvo/installations/:installationId';
const publishEvents = ':baseUrl/harvo/publish-events';
const scheduleEntry = ':baseUrl/schedules/scheduleEntry';
/**
 * The names after a colon are filled in by build, and the lists name further parameters. Getting,
 * updating and deleting a recording share one address and differ only in the HTTP method.
 */
const routes = {
  checkForOverlappingPublishEvents: new Route(`${installation}/overlapping-events`),
  createPublishEvent: new Route(`${installation}/publish-event-for-team`),
  createScheduleEntry: new Route(scheduleEntry),
  deletePublishEvent: new Route(`${publishEvents}/:publishEventId`),
  deleteScheduleEntry: new Route(`${scheduleEntry}/:scheduleEntryId/delete`),
  extendPublishEvent: new Route(`${publishEvents}/:publishEventId/extend`),
  getAvailableStreams: new Route(
    `${installation}/get-available-streams-for-recording/:teamId/:publishEventType`,
  ),
  getOverlappingPublishEvents: new Route(`${publishEvents}/overlapping-publish-events`, [
    'excludeSameSchoolSameSport',
    'includeTeamDetails',
    'publishEventIds',
  ]),
  getPublishEvent: new Route(`${publishEvents}/:publishEventId`),
  getPublishEvents: new Route(`${installation}/publish-events`, [
    'count',
    'includeFutureEvents',
    'includeGameDetails',
    'includePastEvents',
    'includeRecordingEvents',
    'includeTeamDetails',
    'includeUploadingEvents',
    'installationId',
    'orderByAscending',
    'skip',
  ]),
  getPublishEventPercentComplete: new Route(`${publishEvents}/:publishEventId/percent-complete`),
  startRestream: new Route(`${publishEvents}/:publishEventId/start-restream`),
  stopPublishEvent: new Route(`${publishEvents}/:publishEventId/stop-recording`),
  stopRestream: new Route(`${publishEvents}/:publishEventId/stop-restream/:harvoRestreamId`),
  updatePublishEvent: new Route(`${publishEvents}/:publishEventId`),
  updateScheduleEntry: new Route(`${scheduleEntry}/:scheduleEntryId`),
};

/** A recording that only the camera knows has no `publishEventId`, and nothing is sent for it. */
export class CloudPublishEventStrategy extends PublishEventStrategy {
  override readonly authorizationRequired = true;

  /**
   * The installation goes into the address and the rest into the body. Null means that no answer
   * was had, which is not the same as an empty list, where nothing overlaps.
   */
  async checkForOverlappingPublishEvents({ installationId, ...proposed }: ProposedPublishEvent) {
    const url = routes.checkForOverlappingPublishEvents.build({ baseUrl: this.baseUrl, installationId });
    const body = { ...proposed, ignoreProposedEventPreRecordTime: true };
    const result = await this.sendPostRequest<OverlappingPublishEvent[]>(url, body);
    this.logResponseError('publish-event.cloud.checkForOverlappingPublishEvents', result);
    return result.data ?? null;
  }

  /**
   * Chooses between the two ways of creating a recording. A practice takes the harvo way even if
   * it has an opponent, and so does a game without one; only the rest become schedule entries.
   */
  async createPublishEvent(publishEvent: NewPublishEvent) {
    const { isRtmpWanted, opponent, publishEventType, team } = publishEvent;
    // Whether a stream includes RTMP is decided anew from the user's wish, whatever the stream
    // said before. Missing streams become an empty list.
    const streams =
      publishEvent.streams?.map(stream => ({
        ...stream,
        includeRtmp: StreamsUtil.includesRtmp(stream, isRtmpWanted),
      })) ?? [];
    if (publishEventType === PublishEventType.Practice || !opponent) {
      return this.createPublishEventViaHarvoApi({ ...publishEvent, streams });
    }

    // Only a schedule entry needs a season, so this check stands after the harvo way has returned.
    // Before it, a practice could not be created out of season.
    if (!team.currentSeason) throw new Error(`Team ${team.teamId} has no season to schedule a game in`);
    // A schedule entry has room for one livestream camera and type, so only the first restream
    // counts. With an empty list it is undefined, and both fields stay unset.
    const [restream] = publishEvent.restreams;
    // The opponent's names are joined with || and not ??, so that an empty school name falls
    // through to the team name, and an empty team name to null.
    return this.createPublishEventViaSchedulesApi({
      ...publishEvent,
      teamId: team.teamId,
      seasonId: team.currentSeason.seasonId,
      livestreamAccountId: publishEvent.livestreamAccount?.id,
      opponentName: opponent.teamSchoolName || opponent.teamName || null,
      opponentTeamId: opponent.teamId || null,
      recordingStreams: streams,
      livestreamed: restream,
    });
  }

  async deletePublishEvent(publishEventId: string) {
    const url = routes.deletePublishEvent.build({ baseUrl: this.baseUrl, publishEventId });
    const result = await this.sendDeleteRequest(url);
    this.logResponseError('publish-event.cloud.deletePublishEvent', result);
    // A 404 counts as deleted, because the wanted state is reached. Repeating the call after a
    // lost answer therefore still gives true.
    return result.success || isGone(result);
  }

  async deleteScheduleEntry(teamId: string, seasonId: string, scheduleEntryId: string) {
    const url = routes.deleteScheduleEntry.build({ baseUrl: this.baseUrl, scheduleEntryId });
    // The schedules address deletes by POST, as the path ends in /delete and the team and season
    // travel in the body.
    const result = await this.sendPostRequest(url, { teamId, seasonId }, { unpack: false });
    this.logResponseError('publish-event.cloud.deleteScheduleEntry', result);
    return result.success || isGone(result);
  }

  async extendPublishEvent(publishEventId: Id, _offlineEventId: Id, minutes: number) {
    // Without a cloud id there is no address to send to. The offline id doesn't help here, as only
    // the camera can be asked by it.
    if (!publishEventId) return false;
    const url = routes.extendPublishEvent.build({ baseUrl: this.baseUrl, publishEventId });
    const body = { minutes, extendOverlappingPublishEvents: true };
    const result = await this.sendPutRequest(url, body, { unpack: false });
    this.logResponseError('publish-event.cloud.extendPublishEvent', result);
    return result.success;
  }

  /**
   * Here null means that the cloud answered without a recording or with 404, since any other
   * unsuccessful result throws. Use it where a failed request must not pass for a deleted
   * recording; getPublishEvent returns null for both.
   */
  async findPublishEvent(publishEventId: string) {
    const url = routes.getPublishEvent.build({ baseUrl: this.baseUrl, publishEventId });
    const result = await this.sendGetRequest<PublishEvent>(url);
    this.logResponseError('publish-event.cloud.findPublishEvent', result);
    if (!result.success && !isGone(result)) throw result.error;
    return withStatus(result.data);
  }

  /**
   * Loads page after page, each starting 10 before the end of what is known. With 250 recordings
   * and nothing deleted meanwhile, skip is 0, 90 and 180: the pages bring 100, 100 and 70 records,
   * and the known total grows to 100, 190 and 250. The third page is short, so the loop ends.
   */
  async getAllPublishEvents(installationId: string, query: PublishEventQuery = {}) {
    if (!installationId) return [];
    // The overlap brings some recordings twice. Keyed by getKey, the later copy replaces the
    // earlier one but keeps its place in the order, and size counts distinct recordings only.
    const found = new Map<string | undefined, PublishEvent>();
    let isMore = true;
    while (isMore) {
      // On the first pass nothing is found yet, and 0 - 10 would ask for a negative skip.
      const skip = Math.max(0, found.size - PAGE_OVERLAP);
      const page = await this.getPageOfPublishEvents(installationId, { ...query, skip });
      const foundBefore = found.size;
      for (const publishEvent of page) found.set(getKey(publishEvent), publishEvent);
      // What is over comes last where it is asked for, and goes back for years.
      const isInPast = query.includePastEvents && page.some(isPastEvent);
      // A short page is the last one. A full page without anything new must end the loop as well,
      // because skip would stay the same and the same page would be asked for forever.
      isMore = page.length === PAGE_SIZE && found.size > foundBefore && !isInPast;
    }
    // The status has to be worked out before the percentages, which are chosen by it.
    const loaded = [...found.values()].map(determinePublishEventStatus);
    // Only an explicit false saves the extra requests. When the query leaves the field out, the
    // percentages are loaded.
    if (query.includePercentUploaded === false) return loaded;
    return this.determinePercentsUploaded(loaded);
  }

  async getAvailableStreams(
    installation: InstallationRecord | null,
    publishEventType: PublishEventType,
    _supportsMultipleTacticals: boolean,
    team: Team | null | undefined,
  ) {
    // Both ids are part of the address, so without an installation or a team nothing is asked.
    // Null also stands for a successful reply without data, while an unsuccessful one throws.
    if (!installation || !team) return null;
    const { installationId } = installation;
    const { teamId } = team;
    const { baseUrl } = this;
    const url = routes.getAvailableStreams.build({ baseUrl, installationId, teamId, publishEventType });
    const result = await this.sendGetRequest<AvailableStream[]>(url);
    this.logResponseError('publish-event.cloud.getAvailableStreams', result);
    if (!result.success) throw result.error;
    return result.data?.map(toRecordingStream) ?? null;
  }

  async getOverlappingPublishEvents(publishEventIds: readonly string[]) {
    const url = routes.getOverlappingPublishEvents.build({
      baseUrl: this.baseUrl,
      excludeSameSchoolSameSport: true,
      includeTeamDetails: true,
      publishEventIds,
    });
    const result = await this.sendGetRequest<Record<string, OverlappingPublishEvent[]>>(url);
    this.logResponseError('publish-event.cloud.getOverlappingPublishEvents', result);
    return result.data ?? null;
  }

  /**
   * Returns null for an unsuccessful response as well as for a missing recording. findPublishEvent
   * tells the two apart.
   */
  async getPublishEvent(publishEventId: string) {
    const url = routes.getPublishEvent.build({ baseUrl: this.baseUrl, publishEventId });
    const result = await this.sendGetRequest<PublishEvent>(url);
    this.logResponseError('publish-event.cloud.getPublishEvent', result);
    return withStatus(result.data);
  }

  async startRestream(publishEventId: string, restream: Restream) {
    const url = routes.startRestream.build({ baseUrl: this.baseUrl, publishEventId });
    const result = await this.sendPostRequest<Restream>(url, restream);
    this.logResponseError('publish-event.cloud.startRestream', result);
    return result.data ?? null;
  }

  async stopPublishEvent(publishEventId: Id) {
    if (!publishEventId) return false;
    const url = routes.stopPublishEvent.build({ baseUrl: this.baseUrl, publishEventId });
    const result = await this.sendPostRequest(url, undefined, { unpack: false });
    this.logResponseError('publish-event.cloud.stopPublishEvent', result);
    // A recording that the cloud no longer has needs no stopping, so a 404 counts as success.
    return result.success || isGone(result);
  }

  async stopRestream(publishEventId: string, harvoRestreamId: string) {
    const url = routes.stopRestream.build({ baseUrl: this.baseUrl, publishEventId, harvoRestreamId });
    const result = await this.sendPostRequest(url, { publishEventId }, { unpack: false });
    this.logResponseError('publish-event.cloud.stopRestream', result);
    // Gives true or null, but never false, so callers must not compare the result with false. The
    // local strategy also answers null.
    return result.success || null;
  }

  async updatePublishEvent(change: PublishEventChange) {
    const { publishEventId, restreams, startTime, stopTime, publishEventName } = change;
    if (!publishEventId) return null;
    const url = routes.updatePublishEvent.build({ baseUrl: this.baseUrl, publishEventId });
    // The fields are picked one by one, so that the ids in the change stay out of the body.
    const body = { restreams, startTime, stopTime, publishEventName };
    const result = await this.sendPutRequest<PublishEvent>(url, body);
    this.logResponseError('publish-event.cloud.updatePublishEvent', result);
    return withStatus(result.data);
  }

  /**
   * Changes a game together with its recording, and returns the recording with the merged game in
   * it. A reply without the recording gives null even though the cloud may have saved the change.
   */
  async updateScheduleEntry(change: ScheduleEntryChange) {
    const label = 'publish-event.cloud.updateScheduleEntry';
    // A missing list of streams becomes null, and is put into the body as null and not as
    // undefined.
    const { scheduleEntryId, publishEventId, recordingStreams = null } = change;
    // The first stream marked for restreaming wins over the livestream given in the change, which
    // serves only when there is no list or no stream in it is marked.
    const livestreamed =
      recordingStreams?.find(({ shouldRestream }) => shouldRestream) ?? change.livestreamed;
    const url = routes.updateScheduleEntry.build({ baseUrl: this.baseUrl, scheduleEntryId });
    const body = scheduleEntryBody({ ...change, recordingStreams, livestreamed }, publishEventId);
    const result = await this.sendPutRequest<ScheduleEntryReply>(url, body);
    this.logResponseError(label, result);
    if (!result.data) return null;

    const { publishEvent, updatedGame } = result.data;
    if (!publishEvent) {
      logError('The reply is incomplete', `${label} did not receive publishEvent`);
      return null;
    }
    // A missing game is logged but doesn't spoil the result: the recording is still returned, with
    // null as its game.
    if (!updatedGame) logError('The reply is incomplete', `${label} did not receive updatedGame`);
    // It doesn't tell everything, such as whether the game is at home.
    const game = updatedGame
      ? { ...change.former, ...updatedGame, gameId: updatedGame.scheduleEntryId }
      : null;
    return determinePublishEventStatus({ ...publishEvent, game });
  }

  /**
   * The id decides: with one, the existing entry is changed, without one, a new game is created. A
   * change may leave out the times, but a new game must have both.
   */
  async upsertScheduleEntry({ scheduleEntryId, ...game }: ScheduleEntryUpsert) {
    if (scheduleEntryId) return this.updateScheduleEntry({ ...game, scheduleEntryId });
    if (!game.startTime || !game.stopTime) throw new Error('A new game needs a start and a stop');
    return this.createPublishEventViaSchedulesApi(game);
  }

  /**
   * Creates a recording without a schedule entry. Only the id of the team is sent, not the whole
   * team, and the installation goes into the address.
   */
  private async createPublishEventViaHarvoApi({ installationId, team, ...publishEvent }: NewPublishEvent) {
    const { startTime, stopTime, publishEventType, publishEventName, restreams, streams } = publishEvent;
    const url = routes.createPublishEvent.build({ baseUrl: this.baseUrl, installationId });
    const result = await this.sendPostRequest<PublishEvent>(url, {
      startTime,
      stopTime,
      teamId: team.teamId,
      publishEventType,
      publishEventName,
      restreams,
      streams,
    });
    this.logResponseError('publish-event.cloud.createPublishEventViaHarvoApi', result);
    return withStatus(result.data);
  }

  /**
   * This reply is the recording itself, unlike the one to an update, which holds recording and
   * game side by side. The body gets no publishEventId, as the recording doesn't exist yet.
   */
  private async createPublishEventViaSchedulesApi(game: ScheduledGame) {
    const url = routes.createScheduleEntry.build({ baseUrl: this.baseUrl });
    const result = await this.sendPostRequest<PublishEvent>(url, scheduleEntryBody(game));
    this.logResponseError('publish-event.cloud.createPublishEventViaSchedulesApi', result);
    return withStatus(result.data);
  }

  private async getPageOfPublishEvents(installationId: string, query: PublishEventQuery & { skip: number }) {
    // The order matters. The query comes after the defaults and overrides them, even with an
    // explicit undefined, while the address fields come last and can't be overridden.
    const url = routes.getPublishEvents.build({
      count: PAGE_SIZE,
      includeFutureEvents: true,
      includeGameDetails: true,
      includePastEvents: false,
      includeRecordingEvents: true,
      includeTeamDetails: true,
      includeUploadingEvents: true,
      orderByAscending: true,
      ...query,
      baseUrl: this.baseUrl,
      installationId,
    });
    const result = await this.sendGetRequest<OneOrMany<PublishEvent>>(url);
    this.logResponseError('publish-event.cloud.getAllPublishEvents', result);
    // An empty page in place of this error would look like the last one, and the list would be cut
    // short without anybody noticing.
    if (!result.success) throw result.error;
    return toList(result.data);
  }

  /**
   * Works in batches and keeps the order of the recordings. Five recordings go as 2, 2 and 1, and
   * a batch starts only when the one before it is complete.
   */
  private async determinePercentsUploaded(publishEvents: readonly PublishEvent[]): Promise<PublishEvent[]> {
    const determined: PublishEvent[] = [];
    for (let first = 0; first < publishEvents.length; first += PERCENTAGES_AT_ONCE) {
      const next = publishEvents.slice(first, first + PERCENTAGES_AT_ONCE);
      const requests = next.map(publishEvent => this.determinePublishEventPercentUploaded(publishEvent));
      determined.push(...(await Promise.all(requests)));
    }
    return determined;
  }

  /**
   * Only a recording that is uploading costs a request. An uploaded one is 100 by definition, and
   * with any other status it is 0. The status must therefore be set beforehand.
   */
  private async determinePublishEventPercentUploaded(publishEvent: PublishEvent): Promise<PublishEvent> {
    switch (publishEvent.status) {
      case PublishEventStatus.Uploaded:
        return { ...publishEvent, percentUploaded: 100 };
      case PublishEventStatus.Uploading:
        return { ...publishEvent, percentUploaded: await this.getPublishEventPercentComplete(publishEvent) };
      default:
        return { ...publishEvent, percentUploaded: 0 };
    }
  }

  private async getPublishEventPercentComplete({ publishEventId }: PublishEvent) {
    const label = 'publish-event.cloud.getPublishEventPercentComplete';
    const url = routes.getPublishEventPercentComplete.build({ baseUrl: this.baseUrl, publishEventId });
    try {
      const result = await this.sendGetRequest<{ percentComplete?: number | null }>(url);
      this.logResponseError(label, result);
      // Undefined means that the progress is unknown, which is not the same as 0, where nothing
      // has been uploaded yet.
      return result.data?.percentComplete;
    } catch (error) {
      // One answer that is no JSON must not hide all recordings.
      logError(getErrorMessage(error), label);
      return undefined;
    }
  }
}

/** Somebody else was faster, or the answer to the first attempt was lost. */
function isGone({ response }: ApiResult): boolean {
  return response?.status === HTTP_ERROR_NOT_FOUND;
}

/** The cloud keeps a game and its recording together, and makes or changes both at once. */
function scheduleEntryBody(game: ScheduledGame, publishEventId?: Id) {
  const { installationId, livestreamAccountId, publishEventName, startTime, stopTime } = game;
  // Serves both creating and changing; publishEventId is undefined for a new game. A game counts
  // as a home game unless its former record says otherwise, and ?? keeps a former false. The same
  // start is sent for the game and for its recording, so the two can't drift apart.
  return {
    teamId: game.teamId,
    seasonId: game.seasonId,
    gameType: GameType.RegularSeason,
    isHome: game.former?.isHome ?? true,
    opponent: game.opponentName,
    opponentId: game.opponentTeamId,
    source: VEYRA_APP_SOURCE,
    time: startTime,
    timeUtc: startTime,
    publishEventUpsert: {
      livestreamAuthenticationId: livestreamAccountId,
      publishEventName,
      selectedInstallationId: installationId,
      startTime,
      stopTime,
      skipValidation: true,
      publishEventId,
      recordingStreams: game.recordingStreams,
      livestreamCameraId: game.livestreamed?.cameraId,
      livestreamType: game.livestreamed?.streamType,
    },
  };
}

/**
 * Turns the cloud's defaults into the user's first selection. A stream with isDefaultStream true
 * and isDefaultRestream null starts with shouldRecord true and shouldRestream false. Missing flags
 * become false and a missing camera becomes null.
 */
function toRecordingStream(stream: AvailableStream): RecordingStream {
  const { cameraId, includeRtmp, includeScoreboard, name, streamType } = stream;
  return {
    cameraId: cameraId ?? null,
    includeRtmp,
    includeScoreboard,
    isDefaultStream: stream.isDefaultStream ?? false,
    isRequired: stream.isRequired ?? false,
    name,
    shouldRecord: stream.isDefaultStream ?? false,
    shouldRestream: stream.isDefaultRestream ?? false,
    streamType,
  };
}

/**
 * Works out the status of a recording from a reply, and turns a reply without one into null, so
 * that callers have to check for only one kind of nothing.
 */
function withStatus(publishEvent: PublishEvent | null | undefined): PublishEvent | null {
  return publishEvent ? determinePublishEventStatus(publishEvent) : null;
}
