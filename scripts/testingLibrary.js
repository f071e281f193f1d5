// The testing library, more patient: only what never comes should run into its limit, not a busy machine.
const library = require('@testing-library/react-native/build/index');

library.configure({ asyncUtilTimeout: 10_000 });

module.exports = library;
