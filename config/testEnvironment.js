const { TestEnvironment } = require('jest-environment-jsdom');
require('./exitWorkerAtOnce');

/** Never reports a size, because jsdom does no layout. */
class ResizeObserver {
  observe() {}
  unobserve() {}
  disconnect() {}
}

/** The jsdom environment, plus the Node globals that the back-end needs. */
module.exports = class extends TestEnvironment {
  constructor(...options) {
    super(...options);
    Object.assign(this.global, { ResizeObserver, TextDecoder, TextEncoder, setImmediate, structuredClone });
  }
};
