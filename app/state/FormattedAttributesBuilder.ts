/*
 * Collects the attributes of a usage event through chained setters and turns them into one plain
 * object. Standard values wait in a map under their name, where a later call replaces an earlier
 * one, and other attributes wait in `extra`. `format` writes the standard ones in list order,
 * leaves out empty ones, and then lays the extra ones over them as JSON.
 */
import type { LogAttributes } from '@/platform/nativeLogger.types';
import type { FinalizeInstallStep } from './records/FinalizeInstallStep';
import type { InstallationRecord } from './records/InstallationRecord';
import { type PublishEvent, PublishEventType } from './records/PublishEvent';
import { DateUtil } from './rules/DateUtil';

/** In the order in which usage events carry them. */
const standardAttributes = [
  'InstallationId',
  'TeamId',
  'EmailAddress',
  'SchoolId',
  'Reason',
  'SecondsDisplayed',
  'SubmittedName',
  'LivestreamAccountId',
  'StepName',
  'PublishEventId',
  'PublishEventType',
  'PublishEventStartTime',
  'SelectedApp',
  'EventTimestamp',
  'IsRecording',
  'LengthInMins',
] as const;

/**
 * Taken from the list itself, so a name that isn't in the list can't be set, and `format` can't
 * overlook one that is.
 */
type StandardAttribute = (typeof standardAttributes)[number];
/**
 * Callers may pass a missing id as it is, because `format` drops it.
 */
type Id = string | null | undefined;

/** Gathers what a usage event tells. Make a new one for each event. */
export class FormattedAttributesBuilder {
  private readonly standard = new Map<StandardAttribute, unknown>();
  private extra: LogAttributes = {};

  installation({ installationId, schoolId }: InstallationRecord): this {
    return this.installationId(installationId).set('SchoolId', schoolId);
  }

  installationId(id: Id): this {
    return this.set('InstallationId', id);
  }

  teamId(id: Id): this {
    return this.set('TeamId', id);
  }

  emailAddress(address: string): this {
    return this.set('EmailAddress', address);
  }

  reason(reason: string | readonly string[]): this {
    return this.set('Reason', reason);
  }

  /**
   * Turned into text, so that zero is kept: 1500 gives '1.5' and 0 gives '0', which is not an
   * empty value.
   */
  millisecondsDisplayed(milliseconds: number): this {
    return this.set('SecondsDisplayed', String(milliseconds / 1000));
  }

  submittedName(name: string): this {
    return this.set('SubmittedName', name);
  }

  livestreamAccountId(id: Id): this {
    return this.set('LivestreamAccountId', id);
  }

  /**
   * A step is a number that can be 0, and as a number it would be dropped; '0' as text stays.
   */
  finalizeStepName(step: FinalizeInstallStep): this {
    return this.set('StepName', String(step));
  }

  /**
   * The event's own type is not taken over, so call `publishEventType` as well if it should be
   * told. The start time goes in only on request.
   */
  publishEvent({ publishEventId, teamId, startTime }: PublishEvent, withStartTime = false): this {
    if (withStartTime) this.publishEventStartTime(startTime);
    return this.publishEventId(publishEventId).teamId(teamId);
  }

  publishEventId(id: Id): this {
    return this.set('PublishEventId', id);
  }

  /**
   * Looks up the enum's member name from its value, so the event carries `Practice` and not a
   * number. Any value but the two known ones is told as `Unknown`.
   */
  publishEventType(type: PublishEventType): this {
    const isKnown = type === PublishEventType.Game || type === PublishEventType.Practice;
    return this.set('PublishEventType', PublishEventType[isKnown ? type : PublishEventType.Unknown]);
  }

  /**
   * Without a time the empty value is stored as it is, which clears a time set earlier and avoids
   * the date conversion.
   */
  publishEventStartTime(time?: Date | string | null): this {
    return this.set('PublishEventStartTime', time && toIsoText(time));
  }

  selectedApp(app: string): this {
    return this.set('SelectedApp', app);
  }

  eventTimestamp(time: Date | string): this {
    return this.set('EventTimestamp', toIsoText(time));
  }

  isRecording(isRecording: boolean): this {
    return this.set('IsRecording', isRecording);
  }

  /**
   * Stays a number, so unlike the seconds displayed a length of 0 is left out.
   */
  lengthInMins(length: number): this {
    return this.set('LengthInMins', length);
  }

  /** Attributes of other names. Their values are written as JSON. */
  addAttributes(attributes: LogAttributes): this {
    // Merges by name only: a list given again replaces the former list and isn't joined to it.
    this.extra = { ...this.extra, ...attributes };
    return this;
  }

  format(): LogAttributes {
    const formatted: LogAttributes = {};
    for (const name of standardAttributes) {
      const value = this.standard.get(name);
      // Only here does false tell something.
      if (value || (name === 'IsRecording' && value === false)) formatted[name] = value;
    }
    // Runs last, so an extra attribute wins over a standard one of the same name. Texts get
    // quotes: 'fast' becomes '"fast"'.
    for (const [name, value] of Object.entries(this.extra)) formatted[name] = JSON.stringify(value);
    return formatted;
  }

  private set(name: StandardAttribute, value: unknown): this {
    this.standard.set(name, value);
    return this;
  }
}

/**
 * The text is in UTC whatever the offset of the input. `toISOString` throws a RangeError for an
 * invalid date.
 */
function toIsoText(time: Date | string): string {
  return DateUtil.convertToDate(time).toISOString();
}
