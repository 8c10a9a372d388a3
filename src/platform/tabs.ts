/*
 * There are no other tabs to hear from, so the listener is dropped and unsubscribing does nothing.
 */
import type { BrowserTabs } from './tabs.types';

export const browserTabs: BrowserTabs = { areShared: false, onChange: () => () => undefined };
