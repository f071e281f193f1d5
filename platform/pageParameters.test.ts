/**
 * Loads the web modules afresh for a page address, and checks which phone and launch arguments
 * come of it. The address is read once, while pageParameters loads, so each case needs a location
 * that is there before the modules are.
 */
type Opened = {
  os: typeof import('./os.web')['os'];
  launchArguments: typeof import('./launchArguments.web')['launchArguments'];
};

test('the address of the page sets the phone and its launch arguments', () => {
  const { os, launchArguments } = openAt(
    '?os=android&api=33&maker=Google&model=Pixel%207&automated&isVorn=false&skipWalkthroughs',
  );

  expect(os).toMatchObject({ name: 'android', version: '33', maker: 'Google', model: 'Pixel 7' });
  expect(launchArguments.isAutomatedRun).toBe(true);
  expect(['isVorn', 'skipWalkthroughs', 'skipOnboarding'].filter(launchArguments.isSet)).toEqual([
    'skipWalkthroughs',
  ]);
});

test('an address that says nothing gives an iPhone without launch arguments', () => {
  const { os, launchArguments } = openAt('');

  expect(os).toMatchObject({ name: 'ios', maker: 'Apple' });
  expect(launchArguments.isAutomatedRun).toBe(false);
});

function openAt(search: string): Opened {
  // Otherwise the second case would get the modules that the first one had loaded.
  jest.resetModules();
  Object.assign(globalThis, { location: { search } });
  try {
    return { ...require('./os.web'), ...require('./launchArguments.web') };
  } finally {
    Reflect.deleteProperty(globalThis, 'location');
  }
}
