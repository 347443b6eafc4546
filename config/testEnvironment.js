const { TestEnvironment } = require('jest-environment-jsdom');
require('./exitWorkerAtOnce');

/** The jsdom environment, plus the Node globals that the back-end needs. */
module.exports = class extends TestEnvironment {
  constructor(...options) {
    super(...options);
    Object.assign(this.global, { TextDecoder, TextEncoder, setImmediate, structuredClone });
  }
};
