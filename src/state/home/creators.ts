import type { ClosetRecord } from '~/base/records/catalogue';
import type { ProductRecord } from '~/base/records/product';
import { request, type Request } from '../core/request';
import type { AppState } from '../store';
import * as f from './families';
import { homeService, type Items } from './service';

/** For guests without a user. A page that was asked for before a sign-in must not replace that of the member. */
export const getHomeStructure = (userId: number | null = null): Request =>
  request(f.getHomeStructure, {
    asked: { visitor: userId },
    call: () => homeService.getHomeStructure(userId),
    expect: 200,
    done: ([...response]) => ({ response }),
    list: { name: 'home', append: false },
  });

const itemsOf = <Item>(answer: Items<Item>): Item[] => [...('items' in answer ? answer.items : answer)];

/** The page may have been loaded anew, with another section in this place. */
const isStillAt =
  (section: number, source: string) =>
  ({ home }: AppState) =>
    home.homeStructure[section]?.source === source;

/** Fills a section, by its place on the page, with what its own `source` holds. */
export const getHomeProducts = (source: string, section: number): Request =>
  request(f.getHomeProducts, {
    call: () => homeService.getHomeProducts<ProductRecord>(source),
    expect: 200,
    done: (answer) => ({ products: itemsOf(answer), storeKey: section }),
    fits: isStillAt(section, source),
  });
export const getHomeClosets = (source: string, section: number): Request =>
  request(f.getHomeClosets, {
    call: () => homeService.getHomeProducts<ClosetRecord>(source),
    expect: 200,
    done: (answer) => ({ closets: itemsOf(answer), storeKey: section }),
    fits: isStillAt(section, source),
  });

export const getHomeContinue = (): Request =>
  request(f.getHomeContinue, {
    call: homeService.getHomeContinue,
    expect: 200,
    done: ([...response]) => ({ response }),
  });
export const getBanners = (): Request =>
  request(f.getBanners, { call: homeService.banners, expect: 200, done: ([...banners]) => ({ banners }) });
export const getMarquees = (): Request =>
  request(f.getMarquees, {
    call: homeService.banners,
    expect: 200,
    done: (banners) => ({ marquees: banners.filter(({ type }) => type === 'MarqueeBanner') }),
  });
export const getWater = (): Request =>
  request(f.getWater, { call: homeService.getWater, expect: 200, done: ({ ...water }) => ({ water }) });

export const { cleanHomeProducts } = f;
/** When the whole page was last asked for: ISO 8601 with the zone's offset. */
export const setLastSync = (time: string) => f.setLastSync({ payload: time });
