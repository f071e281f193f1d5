/*
 * Gives the app one entry point for recordings, whether the camera or the cloud handles them. Each
 * method takes the current state, lets the inherited strategy method pick a side from it, and
 * passes the remaining arguments on. Where an installation id is at hand it usually goes into that
 * choice as well. Two methods answer by themselves when ids are missing, and the methods are
 * async, so a strategy that throws shows up as a rejected promise.
 */
import { BaseServiceWithStrategy } from '@/app/services/device/BaseServiceWithStrategy';
import type { RootState } from '@/app/state/RootState';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { PublishEventType } from '@/app/state/records/PublishEvent';
import type { Restream } from '@/app/state/records/Restream';
import type { Team } from '@/app/state/records/Team';
import { getCamOSVersionSupportsMultipleTacticals } from '@/app/state/selectors/cameraSoftware';
import { CloudPublishEventStrategy } from './CloudPublishEventStrategy';
import { LocalPublishEventStrategy } from './LocalPublishEventStrategy';
import type {
  Id,
  NewPublishEvent,
  ProposedPublishEvent,
  PublishEventChange,
  PublishEventQuery,
  PublishEventStrategy,
  ScheduleEntryChange,
  ScheduleEntryUpsert,
} from './PublishEventStrategy';

export class PublishEventService extends BaseServiceWithStrategy<PublishEventStrategy> {
  constructor() {
    // The order counts: the strategy for the camera comes first, the one for the cloud second.
    super('publish-event', LocalPublishEventStrategy, CloudPublishEventStrategy);
  }

  /**
   * Without a team nobody is asked, and the answer is null, meaning unknown. An empty list would
   * wrongly say that nothing collides.
   */
  async checkForOverlappingPublishEvents(state: RootState, proposed: ProposedPublishEvent) {
    if (!proposed.teamId) return null;
    return this.strategy(state, proposed.installationId).checkForOverlappingPublishEvents(proposed);
  }

  async createPublishEvent(state: RootState, publishEvent: NewPublishEvent) {
    return this.strategy(state, publishEvent.installationId).createPublishEvent(publishEvent);
  }

  async deletePublishEvent(state: RootState, publishEventId: string) {
    return this.strategy(state).deletePublishEvent(publishEventId);
  }

  /**
   * The strategy takes plain strings, so a null, undefined or empty id ends here with false, and
   * no request is made.
   */
  async deleteScheduleEntry(state: RootState, teamId: Id, seasonId: Id, scheduleEntryId: Id) {
    if (!teamId || !seasonId || !scheduleEntryId) return false;
    return this.strategy(state).deleteScheduleEntry(teamId, seasonId, scheduleEntryId);
  }

  /**
   * Both ids go on unchecked, because the sides differ: the cloud needs publishEventId, while the
   * camera prefers offlineEventId when it gets both. With no id at all, the outcome is the
   * strategy's to decide.
   */
  async extendPublishEvent(
    state: RootState,
    publishEventId: Id,
    offlineEventId: Id,
    minutes: number,
    installationId?: string,
  ) {
    return this.strategy(state, installationId).extendPublishEvent(publishEventId, offlineEventId, minutes);
  }

  async findPublishEvent(state: RootState, publishEventId: string, installationId?: string) {
    return this.strategy(state, installationId).findPublishEvent(publishEventId);
  }

  async getAllPublishEvents(state: RootState, installationId: string, query?: PublishEventQuery) {
    return this.strategy(state, installationId).getAllPublishEvents(installationId, query);
  }

  /**
   * The strategies' method takes no state, so the software's support for several tacticals is read
   * here and passed as a flag. A null installation leaves the choice of strategy to the state
   * alone.
   */
  async getAvailableStreams(
    state: RootState,
    installation: InstallationRecord | null,
    publishEventType: PublishEventType,
    team: Team | null | undefined,
  ) {
    return this.strategy(state, installation?.installationId).getAvailableStreams(
      installation,
      publishEventType,
      getCamOSVersionSupportsMultipleTacticals(state),
      team,
    );
  }

  async getOverlappingPublishEvents(
    state: RootState,
    publishEventIds: readonly string[],
    installationId?: string,
  ) {
    return this.strategy(state, installationId).getOverlappingPublishEvents(publishEventIds);
  }

  async getPublishEvent(state: RootState, publishEventId: string, installationId?: string) {
    return this.strategy(state, installationId).getPublishEvent(publishEventId);
  }

  async startRestream(state: RootState, publishEventId: string, restream: Restream) {
    return this.strategy(state).startRestream(publishEventId, restream);
  }

  async stopPublishEvent(state: RootState, publishEventId: Id, offlineEventId: Id, installationId?: string) {
    return this.strategy(state, installationId).stopPublishEvent(publishEventId, offlineEventId);
  }

  async stopRestream(state: RootState, publishEventId: string, harvoRestreamId: string) {
    return this.strategy(state).stopRestream(publishEventId, harvoRestreamId);
  }

  async updatePublishEvent(state: RootState, change: PublishEventChange) {
    return this.strategy(state).updatePublishEvent(change);
  }

  async updateScheduleEntry(state: RootState, change: ScheduleEntryChange) {
    return this.strategy(state).updateScheduleEntry(change);
  }

  async upsertScheduleEntry(state: RootState, game: ScheduleEntryUpsert) {
    return this.strategy(state).upsertScheduleEntry(game);
  }
}
