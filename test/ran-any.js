/** Jest takes it for a success when no test has the name that it was given. */
module.exports = class {
  constructor({testNamePattern}) {
    this.name = testNamePattern;
  }

  onRunComplete(_, {numPassedTests, numFailedTests}) {
    if (!this.name || numPassedTests + numFailedTests > 0) return;
    this.error = `No test has the name ${this.name}`;
    console.error(this.error);
  }

  getLastError() {
    return this.error;
  }
};
