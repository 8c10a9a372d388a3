import { useEffect, useEffectEvent, useState } from 'react';
import { GROUPS, ownSizes, sizeChoice, sizeRows, type SizeChoice } from '~/base/profileChoices';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useReplace } from '~/navigation/useReplace';
import { userInfo } from '~/state/auth/accountCreators';
import { isFailure } from '~/state/core/ask';
import { showFailure } from '~/state/core/request';
import { useAppDispatch } from '~/state/hooks';
import { isSubCategory, type Liked } from '../shared/liked';

const titles = { shoes: 'CALZADO', top: 'REMERA', bottom: 'JEAN' } as const;

/** Three steps for each of the groups (`GROUPS`) that the user has chosen. */
export const stepsFor = (liked: readonly Liked[]) =>
  GROUPS.filter((group) => liked.some((one) => one.name === group && !isSubCategory(one))).flatMap((group) =>
    (['shoes', 'top', 'bottom'] as const).map((type) => ({
      ...sizeRows.find((row) => row.group === group && row.type === type)!,
      title: `${titles[type]} ${group.toUpperCase()}`,
    })),
  );

/** The present step, and the functions that lead to the next and the previous one. */
export function useSizeSteps() {
  const dispatch = useAppDispatch();
  const replaceWith = useReplace();
  const { subCategories, categories } = useParams<'SelectSize'>();
  const steps = stepsFor(subCategories);
  const [at, setAt] = useState(0);
  const [chosen, setChosen] = useState(() => sizeChoice(() => undefined));

  const brandsParams = (selectedSizes: SizeChoice) => ({
    selectedSizes,
    selectedSubCats: subCategories.filter(isSubCategory),
    categories,
  });
  const finish = (sizes = chosen) => {
    void dispatch(userInfo(ownSizes(sizes))).then(
      (last) => isFailure(last) && !last.meta?.told && dispatch(showFailure(last)),
    );
    navigate('Brands', brandsParams(sizes));
  };
  // The user has chosen none of the groups that have sizes, so this page has nothing to ask.
  const leave = useEffectEvent(() => replaceWith('Brands', brandsParams(chosen)));
  const isEmpty = steps.length === 0;
  useEffect(() => {
    if (isEmpty) leave();
  }, [isEmpty]);

  return {
    step: steps[at],
    pick: (id: number) => {
      const sizes = { ...chosen, [steps[at]!.key]: id };
      setChosen(sizes);
      if (at + 1 < steps.length) return setAt(at + 1);
      // If the user has chosen only "Mujer" and comes back to this page, it starts with the first size again.
      if (steps.every(({ group }) => group === 'Mujer')) setAt(0);
      finish(sizes);
    },
    skip: () => (at + 1 < steps.length ? setAt(at + 1) : finish()),
    finish,
    previous: () => (at > 0 ? setAt(at - 1) : navigate('ProfilePhoto')),
  };
}
