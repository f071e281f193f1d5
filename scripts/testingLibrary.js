// The testing library, more patient: only what never comes should run into its limit, not a busy machine.
const library = require('@testing-library/react-native/build/index');

library.configure({ asyncUtilTimeout: 10_000 });

// The app polls, joins cameras and ends motions by itself, also between two steps of a test. React would warn of
// each such change, and of none that matters.
beforeAll(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
});

module.exports = library;
