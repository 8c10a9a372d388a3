import type { Action } from '@reduxjs/toolkit';
import { request, type Request } from '../core/request';
import type { AppThunk } from '../store';
import * as f from './families';
import { profileService } from './service';

/** Does nothing while the same request runs. */
const once =
  (requested: { type: string }, start: Request): AppThunk<Promise<Action> | undefined> =>
  (dispatch, getState) =>
    getState().profile.status === requested.type ? undefined : dispatch(start);

export const getAllFollowedUsers = () =>
  once(
    f.getAllFollowed.requested,
    request(f.getAllFollowed, {
      call: profileService.getAllFollowed,
      expect: 200,
      done: ([...payload]) => ({ payload }),
      dialog: true,
    }),
  );

export const getFavouriteProductIds = () =>
  once(
    f.getFavouriteProductIds.requested,
    request(f.getFavouriteProductIds, {
      call: profileService.getFavouriteProductIds,
      expect: 200,
      done: ([...payload]) => ({ payload }),
      dialog: true,
    }),
  );
