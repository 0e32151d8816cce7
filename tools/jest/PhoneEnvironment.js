const Environment = require('@react-native/jest-preset/jest/react-native-env');

/** A phone that is switched off after its tests: as in a closed browser window, no timer runs on. */
module.exports = class PhoneEnvironment extends Environment {
  timers = new Set();

  async setup() {
    await super.setup();
    for (const name of ['setTimeout', 'setInterval', 'setImmediate']) {
      const start = this.global[name];
      this.global[name] = (...asked) => {
        const timer = start(...asked);
        this.timers.add(timer);
        return timer;
      };
    }
  }

  async teardown() {
    for (const timer of this.timers) {
      clearTimeout(timer);
      clearImmediate(timer);
    }
    await super.teardown();
  }
};
