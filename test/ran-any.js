/** Jest takes it for a success when no test has the name that it was given. */
module.exports = class {
  onRunComplete(_, {numPassedTests, numFailedTests}) {
    this.error = numPassedTests + numFailedTests > 0 ? undefined : 'No test ran.';
    if (this.error) console.error(this.error);
  }

  getLastError() {
    return this.error;
  }
};
