// The browser's local storage, which modules of src/platform use in tests.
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

// Use the classes of Node.js. Expo replaces them by its own for phones, which are many times slower and would
// slow down the sandbox too.
const { URL, URLSearchParams } = require('node:url');
const { TextDecoder } = require('node:util');
Object.assign(global, { URL, URLSearchParams, TextDecoder });

// Expo's mock of `fetch` returns nothing, so no test could read a photo. This is the `fetch` of Node.js.
global.fetch = global.originalfetch;

// Use the clock of Node.js. React reads the time before and after each component that it renders, and Jest's
// mock would store all these calls.
global.performance = require('node:perf_hooks').performance;
