// The browser's storage, for the twins that use it.
const items = new Map();
global.localStorage = {
  get length() {
    return items.size;
  },
  key: (index) => [...items.keys()][index] ?? null,
  getItem: (key) => items.get(key) ?? null,
  setItem: (key, value) => void items.set(key, String(value)),
  removeItem: (key) => void items.delete(key),
  clear: () => items.clear(),
};

// Node's own, as a browser has its own. Expo's copies for phones are many times slower, and the sandbox would use them too.
const { URL, URLSearchParams } = require('node:url');
const { TextDecoder } = require('node:util');
Object.assign(global, { URL, URLSearchParams, TextDecoder });

// React asks for the time before and after each piece that it draws: the stand-in would remember all those calls.
global.performance = require('node:perf_hooks').performance;
