import type { Tabs } from './tabs.types';

export const tabs: Tabs = { areShared: false, onChange: () => () => undefined };
