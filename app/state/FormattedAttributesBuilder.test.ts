/*
 * Checks what the builder's `format` gives: the order and text of the values, which ones are
 * dropped, and how added attributes mix with the standard ones.
 */
import { FormattedAttributesBuilder } from './FormattedAttributesBuilder';
import { FinalizeInstallStep } from './records/FinalizeInstallStep';
import { PublishEventType } from './records/PublishEvent';

test('an event carries what was set, in a fixed order', () => {
  const attributes = new FormattedAttributesBuilder()
    .isRecording(false)
    .millisecondsDisplayed(1500)
    .finalizeStepName(FinalizeInstallStep.CAMERA_COMPLETE_INSTALL)
    .publishEventType(PublishEventType.Practice)
    .publishEvent(
      {
        publishEventId: 'final',
        teamId: 'u17',
        publishEventType: PublishEventType.Game,
        startTime: '2024-05-04T14:00:00+02:00',
        stopTime: '2024-05-04T16:00:00+02:00',
      },
      true,
    )
    .installation({ installationId: 'north', name: 'North', schoolId: 'central' })
    .format();

  // Entries are compared as a list, because `toEqual` on objects ignores the order of keys. The
  // type stays `Practice` although the event is a `Game`, since `publishEvent` doesn't read the
  // type. The start at 14:00 with offset +02:00 becomes 12:00 in UTC.
  expect(Object.entries(attributes)).toEqual([
    ['InstallationId', 'north'],
    ['TeamId', 'u17'],
    ['SchoolId', 'central'],
    ['SecondsDisplayed', '1.5'],
    ['StepName', '0'],
    ['PublishEventId', 'final'],
    ['PublishEventType', 'Practice'],
    ['PublishEventStartTime', '2024-05-04T12:00:00.000Z'],
    ['IsRecording', false],
  ]);
});

// Zero, empty text and null are all dropped. The second `publishEventStartTime()` call has no time
// and so wipes the date set just before.
test('empty values are left out', () => {
  const builder = new FormattedAttributesBuilder().lengthInMins(0).reason('').teamId(null);
  expect(builder.publishEventStartTime(new Date()).publishEventStartTime().format()).toEqual({});
});

test('other attributes are JSON, replace each other and win over the standard ones', () => {
  const builder = new FormattedAttributesBuilder()
    .reason('slow')
    .addAttributes({ AddedTeams: ['u15'], Reason: 'fast' })
    .addAttributes({ AddedTeams: ['u17', 'u19'] });
  expect(builder.format()).toEqual({ Reason: '"fast"', AddedTeams: '["u17","u19"]' });
});
