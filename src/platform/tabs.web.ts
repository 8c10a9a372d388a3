import type { Tabs } from './tabs.types';

// A page that the browser had put aside hears nothing until it is shown again.
const events = ['storage', 'pageshow'];

export const tabs: Tabs = {
  areShared: true,
  onChange: (listener) => {
    events.forEach((event) => globalThis.addEventListener?.(event, listener));
    return () => events.forEach((event) => globalThis.removeEventListener?.(event, listener));
  },
};
