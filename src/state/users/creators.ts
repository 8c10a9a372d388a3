import type { Id } from '~/base/address';
import type { ClosetSortCode } from '~/base/filters';
import type { ReviewRecord } from '~/base/records/catalogue';
import { refusal } from '../core/failure';
import { searchAnswer } from '../core/paging';
import { request, type Request } from '../core/request';
import * as f from './families';
import { userService } from './service';

// A closet's tabs share two places in the store: one for products, one for people.
const productsOf = (userId: Id) => `products of closet ${userId}`;
const peopleOf = (userId: Id) => `people of closet ${userId}`;

export const getUsers = (search: string, append = false): Request =>
  request(f.getUsers, {
    call: () => userService.getUsers(search),
    expect: 200,
    done: (body) => ({ payload: { users: searchAnswer(body), append } }),
    list: { name: 'closets', append },
  });
export const { resetUsers } = f;
export const saveFilters = (filters: f.BuyFilters) => f.saveFilters({ payload: filters });
export const saveSort = (sort: ClosetSortCode | null) => f.saveSort({ payload: sort });

export const getUserId = (username: string): Request =>
  request(f.getUserId, {
    call: () => userService.getUserId(username),
    expect: 200,
    done: ({ ...data }) => ({ payload: { data, username } }),
    dialog: true,
  });
export const getUserInfo = (userId: Id): Request =>
  request(f.getUserInfo, {
    call: () => userService.getUserInfo(userId),
    expect: 200,
    done: ({ ...data }) => ({ payload: { data, userId } }),
    dialog: true,
  });
export const getUserPublicInfo = (userId: Id): Request =>
  request(f.getUserPublicInfo, {
    call: () => userService.getUserPublicInfo(userId),
    expect: 200,
    done: ({ ...data }) => ({ payload: { data, userId } }),
  });

export const getProductsOfUser = (userId: Id, search: string, append = false): Request =>
  request(f.getProductsOfUser, {
    call: () => userService.getProductsOfUser(search),
    expect: 200,
    done: (body) => ({ payload: { data: searchAnswer(body), userId, append } }),
    list: { name: productsOf(userId), append },
  });
export const getProductsFavourite = (userId: Id, offset: number, pageSize: number, append = false): Request =>
  request(f.getUserFavouriteProducts, {
    call: () => userService.getProductsFavourite(userId, offset, pageSize),
    expect: 200,
    done: ([...data]) => ({ payload: { data, userId, append } }),
    list: { name: productsOf(userId), append },
  });
export const getUserFollowers = (userId: Id, page: number, pageSize: number, append = false): Request =>
  request(f.getUserFollowers, {
    call: () => userService.getUserFollowers(userId, page, pageSize),
    expect: 200,
    done: (body) => ({ payload: { data: searchAnswer(body), userId, append } }),
    list: { name: peopleOf(userId), append },
  });
export const getUserFollowing = (userId: Id, page: number, pageSize: number, append = false): Request =>
  request(f.getUserFollowing, {
    call: () => userService.getUserFollowing(userId, page, pageSize),
    expect: 200,
    done: (body) => ({ payload: { data: searchAnswer(body), userId, append } }),
    list: { name: peopleOf(userId), append },
  });
/** Always added to those that are there: `saveReviews` empties the list. */
export const getUserReceivedReviews = (userId: Id, pageSize: number, page: number): Request =>
  request(f.getUserReceivedReviews, {
    call: () => userService.getUserReceivedReviews(userId, pageSize, page),
    expect: 200,
    done: ([...data]) => ({ payload: { data, userId } }),
    list: { name: `reviews of closet ${userId}`, append: page !== 1 },
  });

/** Forgets all that was loaded of a closet. */
export const resetProductsOfUser = (userId: Id) => f.resetProductsOfUser({ payload: { userId } });
export const saveReviews = (userId: Id, data: ReviewRecord[]) => f.saveReviews({ payload: { data, userId } });
/** Shows a new count of followers at once. `follow`: whether she was followed before. */
export const saveFollowers = (userId: Id, follow: boolean, followers: number) =>
  f.saveFollowers({ payload: { userId, follow, followers } });
/** Which tab the closet's page opens next; null once it has. */
export const saveClosetTab = (tab: f.ClosetTab | null) => f.saveClosetTab({ payload: tab });

export const getUserTickets = (userId: number): Request =>
  request(f.getTickets, {
    call: () => userService.getTickets(userId),
    expect: 200,
    done: ({ requests: [...requests] }) => ({ payload: { requests } }),
    dialog: true,
  });
export const getUserProfiles = (userId: number): Request =>
  request(f.getUserProfiles, {
    call: () => userService.getProfiles(userId),
    expect: 200,
    done: ([...userProfiles]) => ({ userProfiles }),
    errored: refusal,
  });

/** "NN-NNNNNNNN-N" */
export const updatePersonId = (taxId: string): Request =>
  request(f.updatePersonId, {
    call: () => userService.updatePersonId(taxId),
    expect: 204,
    done: (payload) => ({ payload }),
    errored: refusal,
  });
/** What the tax agency knows of these eleven digits. */
export const getUserAfipInfo = (taxId: string): Request =>
  request(f.getUserAfipInfo, {
    call: () => userService.getBillingInfo(taxId),
    expect: 200,
    done: ({ ...afipInfo }) => ({ afipInfo }),
    errored: refusal,
  });
export const allowUserTagCreation = (value: f.TagCreation) => f.tagCreation({ payload: { value } });
