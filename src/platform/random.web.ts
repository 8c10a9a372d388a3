/*
 * Takes one secure random byte per digit; 256 is a multiple of 16, so `byte % 16` favours no
 * digit.
 */
import type { RandomHex } from './random.types';

export const randomHex: RandomHex = (digits) =>
  Array.from(crypto.getRandomValues(new Uint8Array(digits)), (byte) => (byte % 16).toString(16)).join('');
