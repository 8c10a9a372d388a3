/*
 * Declares the three actions of the color request, of which `done` carries the colors.
 */
import type { ColorRecord } from '~/base/records/catalogue';
import { family } from '../core/family';

export const getColors = family<{ payload: ColorRecord[] }>()(
  'COLORS::GET_COLORS_REQUESTED',
  'COLORS::GET_COLORS_SUCCESSFULL',
  'COLORS::GET_COLORS_ERRORED',
);
