import { uuid } from 'expo-modules-core';
import type { RandomHex } from './random.types';

export const randomHex: RandomHex = (digits) => {
  let text = '';
  // The last group of a random id is nothing but chance; others hold fixed digits.
  while (text.length < digits) text += uuid.v4().slice(-12);
  return text.slice(0, digits);
};
