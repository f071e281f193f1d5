// The phone's environment of the preset. Beyond that, a worker that is done ends at once: to hand back the memory
// of dozens of tests takes longer than Jest waits, and it would then suspect a test that left something running.
const preset = require('jest-expo/ios/jest-preset');

if (process.send) process.once('exit', code => process.exit(code));

module.exports = require(preset.testEnvironment);
