/*
 * Renders the selling step for the description and, depending on the seller, the SKU. Resellers
 * get a picker, a showroom that isn't a reseller gets no SKU field, and others type their own.
 * Entries stay local until `keep` stores them. A reseller who opts out of a SKU sees a warning
 * first, and continuing from there runs the same `goOn` as the direct way.
 */
import { useState } from 'react';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { setDescription, setPartnerRelation, setSku } from '~/state/sell/creators';
import { ActionPage } from '../shared/ActionPage';
import { DescriptionField, DescriptionRules } from '../shared/DescriptionField';
import { PageHeader } from '../shared/PageHeader';
import { PartnerSkuPicker, type PartnerSku } from '../shared/PartnerSkuPicker';
import { SkuField } from '../shared/SkuField';
import { step, type StepProps } from '../shared/step';
import { useLeaving } from '../shared/useLeaving';
import { useSeller } from '../shared/useSeller';
import { tips } from './tips';
import { WithoutSkuModal } from './WithoutSkuModal';

function WriteDescription({ draft }: StepProps) {
  const dispatch = useAppDispatch();
  const { isShowroom, isReseller } = useSeller();
  const [description, write] = useState(draft.description ?? '');
  const [ownSku, setOwnSku] = useState(draft.sku ?? '');
  // Restores the picker from the draft. `zarEduSku` is empty both for a SKU of '' and for null, so
  // `checked` is what tells a decision against a SKU from no decision.
  const [picked, setPicked] = useState<PartnerSku>({
    checked: draft.sku === '',
    zarEduSku: draft.sku ?? '',
    relation: draft.partnerRelation,
  });
  const [warns, setWarns] = useState(false);

  const { checked, zarEduSku, relation } = picked;
  // Each kind of seller stores just what the page lets them edit; for a showroom that isn't a
  // reseller, the SKU in the draft stays untouched. Other sellers' empty field becomes null,
  // because '' has a meaning of its own.
  const keep = () => {
    dispatch(setDescription(description));
    if (isReseller) {
      // An empty SKU means that the reseller wants none; null means that she hasn't decided yet.
      dispatch(setSku(zarEduSku || (checked ? '' : null)));
      dispatch(setPartnerRelation(relation));
    } else if (!isShowroom) dispatch(setSku(ownSku || null));
  };
  useLeaving(keep);
  const goOn = () => {
    // If the page stays mounted beneath the next one, the warning would otherwise still be open
    // when the user returns.
    setWarns(false);
    keep();
    navigate('SetPrice');
  };

  return (
    <ActionPage
      disabled={!description || (isReseller && !checked && !zarEduSku)}
      onPress={() => (isReseller && checked ? setWarns(true) : goOn())}
    >
      <PageHeader title="Descripción" tips={tips} />
      <DescriptionField stops value={description} onChangeText={write} />
      <DescriptionRules brief={isReseller} />
      {isReseller && <PartnerSkuPicker initial={picked} onChange={setPicked} />}
      {!isReseller && !isShowroom && <SkuField value={ownSku} onChangeText={setOwnSku} />}
      <WithoutSkuModal visible={warns} onClose={() => setWarns(false)} onContinue={goOn} />
    </ActionPage>
  );
}

export default step(WriteDescription, 'selectedSubSubCategory');
