import type { ClosetRecord } from '~/base/records/catalogue';
import type { ProductRecord } from '~/base/records/product';
import { ask } from '../core/ask';
import { list, record, search, type Raw } from '../core/body';
import { creator } from '../core/request';
import type { AppState } from '../store';
import * as f from './families';
import { homeService, type Items } from './service';

/** Without `userId` loads the page for guests. `list` drops it if the user has signed in meanwhile. */
export const getHomeStructure = creator(f.getHomeStructure, (userId: number | null = null) => ({
  requested: { visitor: userId },
  call: () => homeService.getHomeStructure(userId),
  expect: 200,
  done: (body) => ({ response: list(body) }),
  list: { append: false },
}));

export const itemsOf = <Item>(body: Raw<Items<Item>>, ...needed: (keyof Item)[]): Item[] =>
  Array.isArray(body)
    ? list(body as Raw<Item[]>, ...needed)
    : search(body as Raw<{ items: Item[] }>, ...needed).items;

/** For `hasPlace`. The page may have been loaded again, and may have another section in this position now. */
const isStillAt =
  (section: number, source: string) =>
  ({ home }: AppState) =>
    home.homeStructure[section]?.source === source;

/** Loads the products of a section. `source` is their path on the server, `section` its position on the page. */
export const getHomeProducts = creator(f.getHomeProducts, (source: string, section: number) => ({
  call: () => homeService.getHomeProducts<ProductRecord>(source),
  expect: 200,
  done: (answer) => ({ products: itemsOf(answer, 'user', 'size'), storeKey: section }),
  hasPlace: isStillAt(section, source),
}));
export const getHomeClosets = creator(f.getHomeClosets, (source: string, section: number) => ({
  call: () => homeService.getHomeProducts<ClosetRecord>(source),
  expect: 200,
  done: (answer) => ({ closets: itemsOf(answer, 'roles', 'products'), storeKey: section }),
  hasPlace: isStillAt(section, source),
}));

export const getHomeContinue = () => ask(homeService.getHomeContinue, list, 200);
export const getBanners = creator(f.getBanners, () => ({
  call: homeService.banners,
  expect: 200,
  done: (body) => ({ banners: list(body) }),
}));
export const getMarquees = creator(f.getMarquees, () => ({
  call: homeService.banners,
  expect: 200,
  done: (body) => ({ marquees: list(body).filter(({ type }) => type === 'MarqueeBanner') }),
}));
export const getWater = creator(f.getWater, () => ({
  call: homeService.getWater,
  expect: 200,
  done: (body) => ({ water: record(body, 'moment') }),
}));

export const { cleanHomeProducts } = f;
/** `time` is when the whole page was last requested, in ISO 8601 with the offset of the time zone. */
export const setLastSync = (time: string) => f.setLastSync({ payload: time });
