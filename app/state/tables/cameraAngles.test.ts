import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { StreamType } from '@/app/state/records/StreamType';
import { AVAILABLE_CAMERA_ANGLES, getStreamWord, PossibleCameraAngles } from './cameraAngles';

test('an angle keeps the name that it had in the language of its first use', () => {
  const tactical = AVAILABLE_CAMERA_ANGLES[PossibleCameraAngles.TACTICAL];
  // The other languages' texts arrive after this table was loaded.
  OstrelI18n.loadTranslations({ en: { recordingCrud: { tactical: 'Taktisch' } } });

  expect({ ...tactical, shouldRecord: false }).toMatchObject({ name: 'Taktisch', shouldRecord: false });

  OstrelI18n.loadTranslations({ en: { recordingCrud: { tactical: 'Tactique' } } });
  expect(tactical).toMatchObject({ name: 'Taktisch', shouldRecord: true });
});

test('the camera knows the app’s own angles by the same word in every language', () => {
  OstrelI18n.loadTranslations({ en: { recordingCrud: { extraWideTactical: 'Sehr breit' } } });
  const angle = { ...AVAILABLE_CAMERA_ANGLES[PossibleCameraAngles.EXTRA_WIDE_TACTICAL] };
  expect(angle.name).toBe('Sehr breit');
  expect(getStreamWord(angle).toLowerCase()).toBe('extrawidetactical');
  // What the cloud has named stays as it is.
  expect(getStreamWord({ name: 'North End', streamType: StreamType.Tactical })).toBe('North End');
});
