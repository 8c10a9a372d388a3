/*
 * Edits the SKU with one of two forms, depending on `isReseller`. One is a plain text field; the
 * other is a picker whose SKU and supplier relation go into a single change. Both hand over null
 * when there is no SKU.
 */
import { useState } from 'react';
import { useLeavingQuestion } from '~/blocks/useLeavingQuestion';
import { FormField } from '~/ui/inputs/FormField';
import { useHeader } from '~/ui/header/useHeader';
import { ZofText } from '~/ui/text';
import { ActionPage } from '../shared/ActionPage';
import { editor, relationOf, type EditorProps } from '../shared/editor';
import { PartnerSkuPicker, type PartnerSku } from '../shared/PartnerSkuPicker';
import { SKU_NOTE } from '../shared/SkuField';
import { unsavedQuestion } from '../shared/unsaved';
import { useSeller } from '../shared/useSeller';

/**
 * The field accepts a longer text, but then the button is disabled: 20 characters can be saved, 21
 * can't.
 */
const LONGEST = 20;

function PlainSku({ product, change }: EditorProps) {
  const [sku, write] = useState(product.sku ?? '');
  // A missing SKU is compared as an empty text, as in the first state, so an untouched field
  // doesn't lead to the question.
  useLeavingQuestion(sku !== (product.sku ?? ''), unsavedQuestion);
  return (
    <ActionPage
      text="GUARDAR"
      disabled={sku.length > LONGEST}
      // Null removes the SKU, while undefined would keep the old one.
      onPress={() => change({ sku: sku || null })}
    >
      <FormField label="SKU" placeholder="Opcional" autoCorrect={false} value={sku} onChangeText={write} />
      <ZofText fontSize={14}>{SKU_NOTE}</ZofText>
    </ActionPage>
  );
}

/** For resellers, who choose the supplier of the garment together with the SKU. */
function ResellerSku({ product, change }: EditorProps) {
  const [picked, setPicked] = useState<PartnerSku>();
  // Until the picker reports something, `picked` is undefined and the button stays disabled. After
  // that, a choice without a SKU can be saved only if it is `checked`.
  const sku = picked?.zarEduSku || null;
  return (
    <ActionPage
      text="GUARDAR"
      disabled={!picked?.checked && !sku}
      onPress={() => change({ sku, partnerRelation: picked?.relation ?? null })}
    >
      <PartnerSkuPicker
        editing
        initialSku={product.sku}
        initialPartnerRelation={relationOf(product)}
        onChange={setPicked}
      />
    </ActionPage>
  );
}

function EditProductSku(props: EditorProps) {
  useHeader({ title: 'Editar SKU' });
  const { isReseller } = useSeller();
  return isReseller ? <ResellerSku {...props} /> : <PlainSku {...props} />;
}

export default editor(EditProductSku);
