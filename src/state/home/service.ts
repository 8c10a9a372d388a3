import { address } from '~/base/address';
import type { BannerRecord, HomeSectionRecord, WaterRecord } from '~/base/records/home';
import { ApiClient, type Answer } from '../core/client';
import { member } from '../core/member';
import { getUser, isLoggedIn } from '../core/session';
import type { ContinueSection } from './families';

/** Some calls answer the bare list, others a search. */
export type Items<Item> = Item[] | { items: Item[] };

/** The server names the paths of its sections whole; a call begins after the language. */
const pathOf = (source: string) => source.replace(/^\/api\/es_[a-z]+/, '');

const running = new Map<string, Promise<unknown>>();
/** Who asks what is being asked already gets the same answer. */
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
  /** Without a user the page that guests see. */
  getHomeStructure: (userId?: number | null) =>
    userId
      ? member.get<HomeSectionRecord[]>(address`/homes/${userId}/user`)
      : ApiClient.get<HomeSectionRecord[]>('/home'),
  /** The products or closets of one section. */
  getHomeProducts: <Item>(source: string) => {
    const path = pathOf(source);
    // A row has no filters whose matches would have to be counted.
    const search = path.includes('/products?') ? `${path}&getFacets=0` : path;
    return shared<Items<Item>>(search, isLoggedIn());
  },
  getWater: () => ApiClient.get<WaterRecord>('/home/water'),

  // To go on shopping with, after a purchase.
  getHomeContinue: () => member.get<ContinueSection[]>(address`/homes/${getUser()}/user/continue`),
  getHomeContinueSource: <Item>(source: string) => member.get<Items<Item>>(pathOf(source)),
};
