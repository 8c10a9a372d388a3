import { useState } from 'react';
import { navigate } from '~/navigation/navigation';
import { useAppDispatch } from '~/state/hooks';
import { setDescription, setPartnerRelation, setSku } from '~/state/sell/creators';
import { ActionPage } from '../shared/ActionPage';
import { DescriptionField, DescriptionRules } from '../shared/DescriptionField';
import { PageHeader } from '../shared/PageHeader';
import { PartnerSkuPicker, type PartnerSku } from '../shared/PartnerSkuPicker';
import { SkuField } from '../shared/SkuField';
import { step } from '../shared/step';
import { useSeller } from '../shared/useSeller';
import { tips } from './tips';
import { WithoutSkuModal } from './WithoutSkuModal';

const nothing: PartnerSku = { checked: false, zarEduSku: '', relation: null };

function WriteDescription() {
  const dispatch = useAppDispatch();
  const { isShowroom, isReseller } = useSeller();
  const [description, write] = useState('');
  const [ownSku, setOwnSku] = useState('');
  const [picked, setPicked] = useState(nothing);
  const [warns, setWarns] = useState(false);

  const { sku, relation } = isReseller
    ? { sku: picked.zarEduSku, relation: picked.relation }
    : { sku: ownSku, relation: null };
  const goOn = () => {
    setWarns(false);
    // Also that there is none: the draft may hold those of another product.
    dispatch(setSku(sku || null));
    dispatch(setPartnerRelation(relation));
    dispatch(setDescription(description));
    navigate('SetPrice', { zarEduSku: relation });
  };

  return (
    <ActionPage
      disabled={!description || (isReseller && !picked.checked && !sku)}
      onPress={() => (isReseller && picked.checked ? setWarns(true) : goOn())}
    >
      <PageHeader title="Descripción" tips={tips} />
      <DescriptionField stops value={description} onChangeText={write} />
      <DescriptionRules brief={isReseller} />
      {isReseller && <PartnerSkuPicker onChange={setPicked} />}
      {!isReseller && !isShowroom && <SkuField value={ownSku} onChangeText={setOwnSku} />}
      <WithoutSkuModal visible={warns} onClose={() => setWarns(false)} onContinue={goOn} />
    </ActionPage>
  );
}

export default step(WriteDescription, 'selectedSubSubCategory');
