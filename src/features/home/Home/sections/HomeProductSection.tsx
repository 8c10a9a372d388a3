import { useCallback, useEffect, useRef } from 'react';
import { useLinkRouter } from '~/links/router';
import { useAppDispatch } from '~/state/hooks';
import { getHomeProducts } from '~/state/home/creators';
import { ProductCarouselSection } from '~/blocks/products/ProductCarouselSection';
import type { HomeSectionProps } from './HomeSection';

/** Asks for its products once; after a failure again when it comes into view the next time. */
export function HomeProductSection({ section, sectionId, load }: HomeSectionProps) {
  const { source, target, edit_target: editTarget, products } = section;
  const dispatch = useAppDispatch();
  const router = useLinkRouter();
  const asking = useRef(false);
  const waits = load && !products;
  useEffect(() => {
    if (!waits || asking.current) return;
    asking.current = true;
    void dispatch(getHomeProducts(source, sectionId)).then(() => {
      asking.current = false;
    });
  }, [waits, source, sectionId, dispatch]);

  const openAll = useCallback(() => router.navigate(target), [router, target]);
  const edit = useCallback(() => editTarget && router.navigate(editTarget), [router, editTarget]);
  return (
    <ProductCarouselSection
      title={section.title}
      products={products}
      isLoading={!products}
      onViewAllPress={openAll}
      onEditTarget={editTarget ? edit : undefined}
    />
  );
}
