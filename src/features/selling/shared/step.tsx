import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, type ComponentType } from 'react';
import { useStore } from 'react-redux';
import { currentRoute } from '~/navigation/navigation';
import type { SellingRoutes } from '~/navigation/selling';
import { useAppSelector } from '~/state/hooks';
import type { SellDraft } from '~/state/sell/state';
import type { AppState } from '~/state/store';

type Chosen = { [Field in keyof SellDraft]: NonNullable<SellDraft[Field]> };

export interface StepProps<Needed extends keyof SellDraft = never> {
  draft: SellDraft & Pick<Chosen, Needed>;
}

const isThere = (value: unknown) => (Array.isArray(value) ? value.length > 0 : value !== null);

/**
 * Wraps a step of publishing: `export default step(BrandSelection, 'selectedSubSubCategory')`. The page gets the
 * draft, and can rely on the named fields being set. When the draft is emptied, because the product was published
 * or the user has signed out, all steps close.
 */
export function step<Needed extends keyof SellDraft>(
  Page: ComponentType<StepProps<Needed>>,
  ...needed: Needed[]
) {
  return function Step() {
    const draft = useAppSelector(({ sell }) => sell);
    const isWhole = needed.every((field) => isThere(draft[field]));
    useEnd(!isWhole);
    return isWhole ? <Page draft={draft as StepProps<Needed>['draft']} /> : null;
  };
}

/**
 * Closes all steps when the draft is emptied. It runs in each open step, but the first one closes them all. If the
 * user is waiting for the upload on the last step, it opens `Finalize`.
 */
function useEnd(isOver: boolean) {
  const store = useStore<AppState>();
  const { key } = useRoute();
  const navigation = useNavigation<NativeStackNavigationProp<SellingRoutes>>();
  useEffect(() => {
    if (!isOver || !navigation.getState().routes.some((route) => route.key === key)) return;
    const isPublished = store.getState().sell.publishedId !== null;
    const isWaiting = currentRoute()?.name === 'ReviewAndPublish';
    const result = isPublished && isWaiting ? [{ name: 'Finalize' } as const] : [];
    navigation.reset({ index: result.length, routes: [{ name: 'ImageSelection' }, ...result] });
  }, [isOver, store, key, navigation]);
}
