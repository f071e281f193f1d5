/*
 * Evaluates the app's Expo config together with its plugins and checks what the native projects
 * would get from it. isModdedConfig keeps the plugins' mods in the loaded config. compileModsAsync
 * then runs them for one platform, and introspect makes it return their results instead of writing
 * native files.
 */
import { getConfig } from 'expo/config';
import { AndroidConfig, compileModsAsync } from 'expo/config-plugins';

/** What Apple demands for the code of the libraries, too, and refuses an app without. */
const reasons = [
  'NSCameraUsageDescription',
  'NSLocalNetworkUsageDescription',
  'NSLocationWhenInUseUsageDescription',
  'NSMicrophoneUsageDescription',
  'NSMotionUsageDescription',
];

test('an iPhone can say in each language why the app asks', async () => {
  const projectRoot = __dirname;
  const { exp } = getConfig(projectRoot, { isModdedConfig: true });
  const { ios, locales } = await compileModsAsync(exp, { projectRoot, platforms: ['ios'], introspect: true });
  const given = Object.keys(ios?.infoPlist ?? {}).filter(key => key.endsWith('UsageDescription'));
  // Sorted, because the list above is in alphabetical order. A key too many fails here as surely
  // as a missing one.
  expect(given.sort()).toEqual(reasons);

  // The paths are relative, so they resolve only while this test lies in the project root.
  const translations = Object.values(locales ?? {}).map(file => require(String(file)));
  expect(translations).toHaveLength(5);
  for (const translation of translations) expect(Object.keys(translation.ios).sort()).toEqual(reasons);
});

test('an Android phone keeps what is open in the app when its owner wants larger text', async () => {
  const projectRoot = __dirname;
  const { exp } = getConfig(projectRoot, { isModdedConfig: true });
  const { _internal } = await compileModsAsync(exp, {
    projectRoot,
    platforms: ['android'],
    introspect: true,
  });
  const { $: screen } = AndroidConfig.Manifest.getMainActivityOrThrow(_internal?.modResults.android.manifest);
  // Android recreates the activity, and loses what is open in it, for a change that isn't named in
  // this list separated by |.
  const kept = screen['android:configChanges']?.split('|');
  // The last one was there before.
  expect(kept).toEqual(
    expect.arrayContaining(['fontScale', 'density', 'fontWeightAdjustment', 'screenSize']),
  );
});
