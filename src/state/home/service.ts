import { address } from '~/base/address';
import type { BannerRecord, HomeSectionRecord, WaterRecord } from '~/base/records/home';
import { ApiClient, type Answer } from '../core/client';
import { member } from '../core/member';
import { getUser, isLoggedIn } from '../core/session';

/** A row of products that is shown after a purchase. */
export type ContinueSection = Pick<HomeSectionRecord, 'title' | 'source' | 'target'>;

/** Some responses are a list, others the result of a search. */
export type Items<Item> = Item[] | { items: Item[] };

/** Removes "/api/es_ar" from a path that the server has sent, because every request adds it. */
const pathOf = (source: string) => source.replace(/^\/api\/es_[a-z]+/, '');

const running = new Map<string, Promise<unknown>>();
/** If the same request is already running, returns its response instead of sending another one. */
function shared<Body>(path: string, signedIn = false): Promise<Answer<Body>> {
  const question = signedIn ? `${path} ${getUser()}` : path;
  const asked =
    (running.get(question) as Promise<Answer<Body>> | undefined) ??
    (signedIn ? member : ApiClient).get<Body>(path).finally(() => running.delete(question));
  running.set(question, asked);
  return asked;
}

export const homeService = {
  banners: () => shared<BannerRecord[]>('/publicity/banners?onlyActive=true&onlyApp=true'),
  /** Without `userId` the page for guests. */
  getHomeStructure: (userId?: number | null) =>
    userId
      ? member.get<HomeSectionRecord[]>(address`/homes/${userId}/user`)
      : ApiClient.get<HomeSectionRecord[]>('/home'),
  /** The products or closets of one section. */
  getHomeProducts: <Item>(source: string) => {
    const path = pathOf(source);
    // The server need not count the products for each filter, because a row has no filters.
    const search = path.includes('/products?') ? `${path}&getFacets=0` : path;
    return shared<Items<Item>>(search, isLoggedIn());
  },
  getWater: () => ApiClient.get<WaterRecord>('/home/water'),

  // The rows that are shown after a purchase.
  getHomeContinue: () => member.get<ContinueSection[]>(address`/homes/${getUser()}/user/continue`),
  getHomeContinueSource: <Item>(source: string) => member.get<Items<Item>>(pathOf(source)),
};
