// The phone's environment of the preset. Beyond that, a worker that is done ends at once: to hand back the memory
// of dozens of tests takes longer than Jest waits, and it would then suspect a test that left something running.
const preset = require('jest-expo/ios/jest-preset');

if (process.send) process.once('exit', code => process.exit(code));

module.exports = class extends require(preset.testEnvironment) {
  constructor(...settings) {
    super(...settings);
    const { fakeTimersModern: fakeTimers, global } = this;
    const useFakeTimers = fakeTimers.useFakeTimers.bind(fakeTimers);
    fakeTimers.useFakeTimers = options => {
      useFakeTimers(options);
      // A halted phone halts these as well.
      global.phone?.foreground.takeTimers();
    };
  }
};
