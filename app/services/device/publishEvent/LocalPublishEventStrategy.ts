/*
 * Handles recordings by talking to the camera directly. The camera can create, extend, stop,
 * change and list them; the methods that need the cloud send nothing and answer null or false, so
 * the app can call either strategy in the same way. A recording is addressed by its offline id if
 * it has one, and otherwise by its cloud id. There is no request for a single recording, so both
 * lookups by id load the whole list and search it.
 */
import { logWarn } from '@/app/logging/logging';
import { type OneOrMany, toList } from '@/app/services/device/oneOrMany';
import { Route } from '@/app/services/device/Route';
import { FeatureFlags, type InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { PublishEvent, PublishEventType } from '@/app/state/records/PublishEvent';
import type { RecordingStream } from '@/app/state/records/RecordingStream';
import type { Team } from '@/app/state/records/Team';
import { hasFeatureFlag } from '@/app/state/rules/hasFeatureFlag';
import { CameraEndpoint } from '@/app/state/tables/cameraEndpoints';
import { CAMERA_CHANGE_TIMEOUT_MS } from '@/app/state/tables/constants';
import {
  type Id,
  type NewPublishEvent,
  type PublishEventChange,
  PublishEventStrategy,
} from './PublishEventStrategy';
import { StreamsUtil } from './StreamsUtil';

/** The camera keeps the recordings that the cloud doesn't know yet in a list of their own. */
const routes = {
  offlineEvent: new Route(`${CameraEndpoint.CAMERA_OFFLINE_EVENTS_URL}/:offlineEventId/:operation`),
  publishEvent: new Route(`${CameraEndpoint.CAMERA_PUBLISH_EVENTS_URL}/:publishEventId/:operation`),
};

/** A camera records without the cloud. Schedules, livestreams and deleting need the cloud. */
export class LocalPublishEventStrategy extends PublishEventStrategy {
  /**
   * Null says that nothing was checked. An empty list would claim that there are no overlaps.
   */
  async checkForOverlappingPublishEvents() {
    return null;
  }

  async createPublishEvent(publishEvent: NewPublishEvent) {
    const { startTime, stopTime, team, publishEventType, publishEventName } = publishEvent;
    // The camera is told the sport as well, which the cloud strategy doesn't send, and gets its
    // streams in the shape that toDto makes.
    const body = {
      startTime,
      stopTime,
      teamId: team.teamId,
      publishEventType,
      publishEventName,
      sport: team.sportId,
      streams: publishEvent.streams?.map(stream => toDto(stream, publishEvent)) ?? [],
    };
    const url = CameraEndpoint.CAMERA_CREATE_PUBLISH_EVENT_URL;
    const result = await this.sendPostRequest<PublishEvent>(url, body, {
      timeoutMs: CAMERA_CHANGE_TIMEOUT_MS,
    });
    this.logResponseError('publish-event.local.createPublishEvent via local flow', result);
    return result.data ?? null;
  }

  async deletePublishEvent() {
    return false;
  }

  async deleteScheduleEntry() {
    return false;
  }

  /**
   * Works with either id, where the cloud strategy needs the cloud's own. With neither, addressOf
   * throws before anything is sent.
   */
  async extendPublishEvent(publishEventId: Id, offlineEventId: Id, minutes: number) {
    const url = addressOf(publishEventId, offlineEventId, 'extend');
    const result = await this.sendPostRequest(
      url,
      { minutes },
      { unpack: false, timeoutMs: CAMERA_CHANGE_TIMEOUT_MS },
    );
    this.logResponseError('publish-event.local.extendPublishEvent via local flow', result);
    return result.success;
  }

  async findPublishEvent(publishEventId: string) {
    const loaded = await this.getAllPublishEvents();
    const found = loaded.find(publishEvent => publishEvent.publishEventId === publishEventId);
    // The cloud's 404 says that a recording is gone, but its absence from the camera's list proves
    // nothing. Returning null here would make it look deleted.
    if (!found) throw new Error('The camera may not have heard of the recording yet');
    return found;
  }

  async getAllPublishEvents() {
    const result = await this.loadPublishEvents();
    // An unsuccessful request must not look like a camera without recordings, so it throws.
    if (!result.success) throw result.error;
    return toList(result.data);
  }

  async getAvailableStreams(
    installation: InstallationRecord | null,
    publishEventType: PublishEventType,
    supportsMultipleTacticals: boolean,
    team: Team | null | undefined,
  ) {
    // The streams are worked out in the app, without a request. Team and installation may both be
    // missing: the sport is then undefined, and the feature flag counts as off.
    const streams = StreamsUtil.getDefaultStreamsForLocalRecordings(
      publishEventType,
      team?.sportId,
      supportsMultipleTacticals,
      installation !== null && hasFeatureFlag(installation, FeatureFlags.DefaultExtraWideGlFbTactical),
    );
    return streams.map(stream => ({
      ...stream,
      isRequired: StreamsUtil.streamRequired(stream, publishEventType, team),
    }));
  }

  async getOverlappingPublishEvents() {
    return null;
  }

  async getPublishEvent(publishEventId: string) {
    const { data } = await this.loadPublishEvents();
    // Without data toList gives an empty list, so an unsuccessful request ends as null here, where
    // findPublishEvent throws.
    return toList(data).find(publishEvent => publishEvent.publishEventId === publishEventId) ?? null;
  }

  async startRestream() {
    return null;
  }

  async stopPublishEvent(publishEventId: Id, offlineEventId: Id) {
    const url = addressOf(publishEventId, offlineEventId, 'stop-recording');
    const result = await this.sendPostRequest(url, undefined, { unpack: false });
    this.logResponseError('publish-event.local.stopPublishEvent via local flow', result);
    return result.success;
  }

  async stopRestream() {
    return null;
  }

  async updatePublishEvent(change: PublishEventChange) {
    const { publishEventId, offlineEventId, startTime, stopTime, publishEventName, restreams } = change;
    // It would leave the livestream as it is, and say that all is done.
    if (restreams) return null;
    // The offline id takes precedence, as in addressOf. These addresses name no recording, so the
    // body has to carry the ids.
    const url = offlineEventId
      ? CameraEndpoint.CAMERA_OFFLINE_EVENTS_URL
      : CameraEndpoint.CAMERA_PUBLISH_EVENTS_URL;
    const body = { publishEventId, offlineEventId, startTime, stopTime, publishEventName };
    const result = await this.sendPutRequest<PublishEvent>(url, body);
    this.logResponseError('publish-event.local.updatePublishEvent via local flow', result);
    return result.data ?? null;
  }

  async updateScheduleEntry() {
    return null;
  }

  async upsertScheduleEntry() {
    return null;
  }

  /**
   * Logs an error response but leaves the judgement to the caller: getAllPublishEvents throws,
   * while getPublishEvent goes on without data.
   */
  private async loadPublishEvents() {
    const url = CameraEndpoint.CAMERA_PUBLISH_EVENTS_URL;
    const result = await this.sendGetRequest<OneOrMany<PublishEvent>>(url);
    this.logResponseError('publish-event.local.getAllPublishEvents via local flow', result);
    return result;
  }
}

/**
 * The offline id is checked first, so a recording with both ids is addressed in the camera's
 * offline list. An empty id counts as missing, and without either one there is nothing to address.
 */
function addressOf(publishEventId: Id, offlineEventId: Id, operation: 'extend' | 'stop-recording'): string {
  if (offlineEventId) return routes.offlineEvent.build({ offlineEventId, operation });
  if (publishEventId) return routes.publishEvent.build({ publishEventId, operation });
  throw new Error('The recording has no id');
}

/** A stream as the camera wants it. */
function toDto(
  stream: RecordingStream,
  { installationCameras, installationId, isRtmpWanted }: NewPublishEvent,
) {
  const { cameraId, streamType } = stream;
  const includeRtmp = StreamsUtil.includesRtmp(stream, isRtmpWanted);
  // Without a chosen camera only the type and the RTMP choice are sent, and there is nothing to
  // look up.
  if (!cameraId) return { streamType, includeRtmp };
  const camera = installationCameras?.find(candidate => candidate.cameraId === cameraId);
  // An unknown camera is only worth a warning. The stream is still sent with its cameraId, but
  // name and coordinates are undefined.
  if (!camera) {
    logWarn(
      `Installation does not have  camera for selected stream, Rask may not be able to record, installation=${installationId}, streamType=${streamType}, cameraId=${cameraId}`,
      'toDto',
    );
  }
  return { streamType, includeRtmp, cameraId, name: camera?.name, coordinates: camera?.coordinates };
}
