import type { Recorder } from './recorded.types';

export const record: Recorder = () => undefined;
