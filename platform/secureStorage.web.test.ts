/*
 * Checks that the browser's secure storage keeps its names apart from the saved state, and that it
 * rejects a failed read and a bad name instead of passing over them.
 */
import { savedState } from './savedState.web';
import { secureStorage, secureStorageScript } from './secureStorage.web';

afterEach(() => {
  // The switch outlives a test, so one that fails halfway would leave it off for the next.
  secureStorageScript.canRead = true;
});

test('secrets lie apart from the saved state', async () => {
  await secureStorage.write('root', 'secret');
  await expect(savedState.read('root')).resolves.toBeNull();

  await secureStorage.remove('root');
  await expect(secureStorage.read('root')).resolves.toBeNull();
});

test('a storage that does not answer is not an empty one', async () => {
  await secureStorage.write('token', 'secret');
  secureStorageScript.canRead = false;
  await expect(secureStorage.read('token')).rejects.toThrow('does not answer');

  secureStorageScript.canRead = true;
  await expect(secureStorage.read('token')).resolves.toBe('secret');
});

test('a name that phones refuse is refused here as well', async () => {
  await expect(secureStorage.write('@app/token', 'secret')).rejects.toThrow('@app/token');
});
