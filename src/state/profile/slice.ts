import { latestOf, sliceOf } from '../core/sliceOf';
import * as f from './families';
import * as own from './ownProductFamilies';
import { ownProducts } from './ownProductCases';
import { social } from './socialCases';
import { initialProfile } from './state';

/** Whom the signed-in user follows, what she likes, and what she sells. */
export const profileSlice = sliceOf(initialProfile, [social, ownProducts, latestOf({ ...f, ...own })]);
