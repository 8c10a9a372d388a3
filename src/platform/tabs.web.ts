import type { BrowserTabs } from './tabs.types';

// A page in the browser's back/forward cache gets no `storage` events, so the storage may have changed when it
// is shown again.
const events = ['storage', 'pageshow'];

export const browserTabs: BrowserTabs = {
  areShared: true,
  onChange: (listener) => {
    events.forEach((event) => globalThis.addEventListener?.(event, listener));
    return () => events.forEach((event) => globalThis.removeEventListener?.(event, listener));
  },
};
