/*
 * Shows that a camera angle's name is looked up at its first reading, not at import, and then
 * kept.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { AVAILABLE_CAMERA_ANGLES, PossibleCameraAngles } from './cameraAngles';

test('an angle keeps the name that it had in the language of its first use', () => {
  const tactical = AVAILABLE_CAMERA_ANGLES[PossibleCameraAngles.TACTICAL];
  // The other languages' texts arrive after this table was loaded.
  OstrelI18n.loadTranslations({ en: { recordingCrud: { tactical: 'Taktisch' } } });

  // The spread reads `name`, which fixes it as 'Taktisch'; the later 'Tactique' comes too late.
  expect({ ...tactical, shouldRecord: false }).toMatchObject({ name: 'Taktisch', shouldRecord: false });

  OstrelI18n.loadTranslations({ en: { recordingCrud: { tactical: 'Tactique' } } });
  expect(tactical).toMatchObject({ name: 'Taktisch', shouldRecord: true });
});
