/*
 * Lets the seller choose a brand from the lists that belong to the kind of product in her draft.
 * The choice is dispatched to the store first, and then the page for the condition opens.
 */
import type { BrandRecord } from '~/base/records/catalogue';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { selectBrand } from '~/state/sell/creators';
import { BrandPage } from '../shared/BrandPage';
import { step, type StepProps } from '../shared/step';
import { useKindLists } from '../shared/useKindLists';
import { useSeller } from '../shared/useSeller';

const capital = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/** A showroom sells only its own brand, so the first brand of the list gets the showroom's name. */
const withOwnName = ([first, ...others]: BrandRecord[], username: string) =>
  first ? [{ ...first, name: capital(username) }, ...others] : [];

function BrandSelection({ draft }: StepProps<'selectedSubSubCategory'>) {
  const dispatch = useAppDispatch();
  const { answer, failed, retry } = useKindLists(draft.selectedSubSubCategory.id);
  const { isShowroom } = useSeller();
  const username = useAppSelector(({ auth }) => auth.username);

  // Stays undefined until the lists are there, so that the page can tell "not loaded" from "no
  // brands". For a showroom with the username "caleta", the first brand keeps its other fields and
  // only its name becomes "Caleta".
  const brands = answer && isShowroom && username ? withOwnName(answer.brands, username) : answer?.brands;
  return (
    <BrandPage
      title="¿De qué marca es?"
      rows={brands}
      chosen={draft.brand?.name}
      failed={failed}
      retry={retry}
      onChoose={(brand) => {
        dispatch(selectBrand(brand));
        navigate('ConditionSelection');
      }}
    />
  );
}

export default step(BrandSelection, 'selectedSubSubCategory');
