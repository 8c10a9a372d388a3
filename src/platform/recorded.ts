/*
 * Drops what it is given, because recordings are kept only in a browser.
 */
import type { Recorder } from './recorded.types';

export const recordForTests: Recorder = () => undefined;
