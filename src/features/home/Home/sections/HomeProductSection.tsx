/*
 * Connects a section of the store to the carousel of products. `sectionId` tells the request which
 * section to fill, and until its products arrive the carousel is told that it is loading.
 */
import { useCallback } from 'react';
import { useLinkRouter } from '~/links/router';
import { getHomeProducts } from '~/state/home/creators';
import { ProductCarouselSection } from '~/blocks/products/ProductCarouselSection';
import { RetryNotice } from '~/ui/layout/RetryNotice';
import type { HomeSectionProps } from './props';
import { useRow } from './useRow';

/** A row of products. They are loaded only once. */
export function HomeProductSection({ section, sectionId, load }: HomeSectionProps) {
  const { source, target, edit_target: editTarget, products } = section;
  const router = useLinkRouter();
  // While products are there, even an empty array, `wanted` is false and nothing is requested.
  // After a failure they are still missing, so the next time that `load` becomes true is a new
  // try.
  const { failed, retry } = useRow(load && !products, () => getHomeProducts(source, sectionId));

  const openAll = useCallback(() => router.navigate(target), [router, target]);
  // Not every section has an edit target. Without one the carousel gets undefined instead of this
  // function.
  const edit = useCallback(() => editTarget && router.navigate(editTarget), [router, editTarget]);
  return (
    <ProductCarouselSection
      title={section.title}
      products={products}
      isLoading={!products}
      instead={failed && <RetryNotice onRetry={retry} />}
      onViewAllPress={openAll}
      onEditTarget={editTarget ? edit : undefined}
    />
  );
}
