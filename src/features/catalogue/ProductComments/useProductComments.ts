import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '~/base/address';
import { isFailure } from '~/state/core/request';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getProductById, getProductComments } from '~/state/product/creators';

const PAGE = 4;

/** All comments on a product, page by page. The product and the first page are loaded where the store lacks them. */
export function useProductComments(productId: Id, onPageFailed: () => void) {
  const dispatch = useAppDispatch();
  const product = useAppSelector((state) => state.product.selectedProduct[productId]);
  const [hasFailed, setHasFailed] = useState(false);
  const [isPaging, setIsPaging] = useState(false);
  const [isWhole, setIsWhole] = useState(false);

  const next = product?.comments?.next;
  // The user's own comment may be held without any page: only a page says where the next one begins.
  const missing = !product ? 'product' : next === undefined ? 'comments' : undefined;
  const begin = useEffectEvent(() =>
    dispatch(
      missing === 'product' ? getProductById(productId) : getProductComments(productId, PAGE, 0, true),
    ),
  );
  useEffect(() => {
    if (!missing || hasFailed) return;
    void begin().then((last) => {
      setHasFailed(isFailure(last));
      if (getProductComments.done.match(last)) setIsWhole(last.payload.data.length < PAGE);
    });
  }, [missing, hasFailed]);
  const retry = () => setHasFailed(false);

  const loadMore = async () => {
    if (missing) return retry();
    if (!next || isWhole) return;
    setIsPaging(true);
    const last = await dispatch(getProductComments(productId, PAGE, next));
    setIsPaging(false);
    if (isFailure(last)) onPageFailed();
  };

  const isLoading = isPaging || (!!missing && !hasFailed);
  return { product, isLoading, hasFailed, retry, loadMore };
}
