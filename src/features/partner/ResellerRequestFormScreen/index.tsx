/*
 * Collects localities, brands with amounts, and categories, and turns them into one request for a
 * reseller. All that the user enters lives in `typed` of `useRequest`; the garments and the
 * categories are changed by passing a partial update to `change`. `useCheckedForm` decides whether
 * the form is complete, while the minimum number of garments is checked only on submit, where it
 * opens a dialog instead of sending.
 */
import { useState } from 'react';
import type { CategoryNode, SubCategoryNode } from '~/base/records/catalogue';
import { profileOptions } from '~/blocks/closets/profileOptions';
import { useAnswer } from '~/blocks/useAnswer';
import { createSupplier } from '~/state/partner/creators';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { useCheckedForm } from '~/ui/inputs/useCheckedForm';
import { CategoryMultiSelect } from '~/ui/pickers/CategoryMultiSelect';
import { LoadedField } from '~/ui/pickers/LoadedField';
import { toggleCategorySelection } from '~/ui/pickers/toggleCategorySelection';
import { ProgrammeDialog } from '../shared/ProgrammeDialog';
import { RequestPage } from '../shared/request/RequestPage';
import { RequestSection } from '../shared/request/RequestSection';
import type { PlaceRow } from '../shared/localities/localityRows';
import { useOwnLocality } from '../shared/request/useOwnLocality';
import { useRequest } from '../shared/request/useRequest';
import { BrandRows } from './BrandRows';
import { garmentsOf, noGarments } from './garments';

/**
 * The smallest total over all brands that may be sent. The text of the dialog below repeats this
 * number, so change both together.
 */
const LEAST = 20;

/**
 * The keys must match those of the values given to `useCheckedForm`, since `errors` is read by the
 * same names.
 */
const missing = {
  localities: 'Elegí al menos una localidad',
  garments: 'Elegí una marca y poné cuántas prendas tenés',
  categories: 'Elegí al menos una categoría',
};

type Node = CategoryNode | SubCategoryNode;
/**
 * The casts widen the types: without them `rows` could only be `undefined`, and `chosen` would not
 * be typed as a list of nodes.
 */
const empty = { ...noGarments, rows: undefined as PlaceRow[] | undefined, chosen: [] as Node[] };

/** The form of a user who looks for a reseller for her garments. */
export default function ResellerRequestFormScreen() {
  const request = useRequest('supplier', empty);
  const { typed, change } = request;
  const { chosen } = typed;
  const localities = useOwnLocality(request);
  // Built anew on each render, so its handlers start from the brands and quantities of that
  // render.
  const garments = garmentsOf(typed, change);
  const categories = useAnswer('categories', profileOptions.categories);
  const [isTooLittle, setTooLittle] = useState(false);
  // Each value is a count, and 0 means that the part is still missing. Garments are counted by
  // quantities, not by brands: with one brand chosen and no number typed the count is 0, and the
  // form is not complete.
  const { isWhole, errors } = useCheckedForm(
    {
      localities: localities.ids.length,
      garments: garments.quantities.length,
      categories: chosen.length,
    },
    missing,
  );

  const submit = () => {
    // The limit itself passes: 12 + 7 = 19 opens the dialog, 20 goes on. Returning here keeps the
    // request from being made.
    if (garments.total < LEAST) return setTooLittle(true);
    // `chosen` can hold categories next to their subcategories, but only subcategories are sent. A
    // category and two of its subcategories give two ids, because the node that has
    // `sub_categories` is filtered out.
    const body = {
      partnerRegions: localities.ids,
      supplierSubcategories: chosen.filter((one) => !('sub_categories' in one)).map(({ id }) => id),
      supplierBrands: garments.quantities,
    };
    void request.submit(createSupplier(body));
  };
  return (
    <RequestPage
      title="QUIERO UN REVENDEDOR"
      resellerRequest
      localities={localities}
      localitiesError={errors.localities}
      action="SOLICITAR UN REVENDEDOR"
      isWhole={isWhole}
      request={request}
      onSubmit={submit}
      sentText="Te vamos a notificar cuando te conectemos con un revendedor."
      dialogs={
        <ProgrammeDialog
          visible={isTooLittle}
          title="UPS! No cumplís con el mínimo de prendas"
          text="Para solicitar un revendedor necesitás un mínimo de 20 prendas."
          action="Aceptar"
          onPress={() => setTooLittle(false)}
        />
      }
    >
      <RequestSection question="¿De qué marca son tus prendas? ¿Cuántas tenés de cada una?">
        <CheckedField error={errors.garments}>
          <BrandRows {...garments} />
        </CheckedField>
      </RequestSection>
      <RequestSection question="¿Qué categorías querés vender?">
        <CheckedField error={errors.categories}>
          <LoadedField {...categories}>
            <CategoryMultiSelect
              title="Categorías"
              options={categories.answer ?? []}
              optName="name"
              optValue="id"
              optSelected={chosen.map(({ id }) => id)}
              onSelect={(node) => change({ chosen: toggleCategorySelection<Node>(chosen, node) })}
              withCheck
            />
          </LoadedField>
        </CheckedField>
      </RequestSection>
    </RequestPage>
  );
}
