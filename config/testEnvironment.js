const { TestEnvironment } = require('jest-environment-jsdom');
require('./exitWorkerAtOnce');

/** A page that also has what the back-end needs and jsdom lacks. */
module.exports = class extends TestEnvironment {
  constructor(...options) {
    super(...options);
    Object.assign(this.global, { TextDecoder, TextEncoder, setImmediate, structuredClone });
  }
};
