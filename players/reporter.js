// The players tell themselves what they find. Only one that can't even begin leaves that to Jest.
module.exports = class {
  onTestResult(_test, { testExecError, failureMessage }) {
    if (testExecError) console.error(failureMessage);
  }
};
