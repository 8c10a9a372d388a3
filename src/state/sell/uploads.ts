import type { ProductRecord } from '~/base/records/product';
import { getProductsTotal } from '../auth/accountCreators';
import { incrementCounter } from '../auth/accountFamilies';
import { record } from '../core/body';
import type { Answer, Failure } from '../core/client';
import { creator } from '../core/request';
import { getUser, isOfSomebodyElse } from '../core/session';
import { publishForm, type Listing } from '../product/forms';
import { productService } from '../product/service';
import { appendProduct } from '../profile/ownProductCreators';
import type { AppState, AppThunk } from '../store';
import * as f from './families';
import { findPublished, idsBefore } from './findPublished';
import { draftOf, emptyDraft, uploadOf, type Attempt, type SellDraft } from './state';

/** These fields of a draft aren't sent. Of the category, only the lowest level is. */
type Unsent = 'key' | 'publishedId' | 'selectedCategory' | 'selectedSubCategory' | 'selectedSubSubCategory';

/** The type check names each field of a draft or of a listing that is missing here. */
export const listingOf = (draft: SellDraft) =>
  ({
    description: draft.description,
    condition: draft.condition,
    originalPrice: draft.originalPrice,
    sellingPrice: draft.sellingPrice,
    stock: draft.stock || 1,
    sku: draft.sku || null,
    subSubCategory: draft.selectedSubSubCategory?.id ?? null,
    brand: draft.brand?.id,
    size: draft.size?.id,
    tags: draft.tags,
    color: draft.color?.id ?? null,
    images: draft.images,
    partnerRelation: draft.partnerRelation?.id ?? null,
  }) satisfies Record<keyof Listing | Exclude<keyof SellDraft, Unsent>, unknown> as Listing;

/** Everything that is sent of a draft, as one text. The same photos have other files each time they are prepared. */
const textOf = (draft: SellDraft) => {
  const images = draft.images.map(({ original, source }) => ({ original: source?.uri ?? original }));
  return JSON.stringify(publishForm(listingOf({ ...draft, images: images as SellDraft['images'] })));
};

/** The fields of the action after a draft was published. The seller may have changed it since she sent it. */
function outcome(product: ProductRecord, sent: SellDraft, state: Pick<AppState, 'sell'>) {
  const now = state.sell.key === sent.key ? draftOf(state.sell) : uploadOf(state, sent.key)?.draft;
  const lacksChanges = !!now && textOf(now) !== textOf(sent);
  return { sent, publishedId: product.id, product, lacksChanges };
}

const showInTabs =
  (product: ProductRecord): AppThunk =>
  (dispatch, getState) => {
    const tab = getState().auth.roles.includes('ROLE_PREMIUM') ? 'sellingProducts' : 'pendingProducts';
    dispatch(appendProduct(tab, product));
    void dispatch(getProductsTotal());
    dispatch(incrementCounter());
  };

/** Sends the product, and notes in `attempt` what has to be known to find it. */
async function send(attempt: Attempt): Promise<Answer<ProductRecord>> {
  const user = getUser();
  attempt.before ??= await idsBefore();
  if (isOfSomebodyElse(user)) throw new Error('the seller has signed out');
  try {
    const answer = await productService.postProduct(listingOf(attempt.draft));
    attempt.isSent = true;
    return answer;
  } catch (error) {
    const { status, isSent } = error as Failure;
    attempt.isSent = isSent || status !== undefined;
    // With these statuses a gateway says that it has waited in vain for the server.
    if (isSent || status === 502 || status === 504) attempt.lostAt = Date.now();
    throw error;
  }
}

interface Published extends ProductRecord {
  /** The draft as it was sent, if its response was lost. The seller may have changed it before her next try. */
  madeFrom?: SellDraft;
}

/**
 * Publishes the draft. `of` has only the key of the draft, so that a second try can't publish the same product twice,
 * even if the seller has changed something in between.
 */
export const publish = creator(f.publish, () => {
  const attempt: Attempt = { draft: emptyDraft };
  return {
    call: (): Promise<Answer<Published>> => send(attempt),
    deed: ({ getState }) => {
      const state = getState();
      const draft = draftOf(state.sell);
      Object.assign(attempt, { draft, before: uploadOf(state)?.attempt?.before });
      return {
        of: `${f.publish.done.type} ${draft.key}`,
        find: async () => {
          const product = await findPublished(attempt, () => getState().sell.published);
          return product && { ...product, madeFrom: draft };
        },
      };
    },
    expect: 'any',
    done: (body, state) => {
      const { madeFrom = attempt.draft, ...product } = record(body, 'id', 'size', 'brand', 'offers');
      return outcome(product, madeFrom, state);
    },
    errored: ({ status, data }) => ({ attempt: { ...attempt }, error: { status, data } }),
    after: (dispatch, { product }) => dispatch(showInTabs(product)),
  };
});

/** Looks what became of an upload whose response was lost. Sends nothing again. */
export const lookAgain =
  (key: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { attempt } = uploadOf(getState(), key) ?? {};
    if (!attempt) return;
    const user = getUser();
    const found = await findPublished(attempt, () => getState().sell.published).catch(
      () => 'unknown' as const,
    );
    const isOver = isOfSomebodyElse(user) || uploadOf(getState(), key)?.state !== 'unknown';
    if (found === 'unknown' || isOver) return;
    if (!found) return void dispatch(f.publish.errored({ attempt, error: {} }));
    dispatch(f.publish.done(outcome(found, attempt.draft, getState())));
    dispatch(showInTabs(found));
  };
