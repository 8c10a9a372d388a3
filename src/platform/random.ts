import { uuid } from 'expo-modules-core';
import type { RandomHex } from './random.types';

export const randomHex: RandomHex = (digits) => {
  let text = '';
  // All digits in the last group of a UUID are random; some other groups contain fixed digits.
  while (text.length < digits) text += uuid.v4().slice(-12);
  return text.slice(0, digits);
};
