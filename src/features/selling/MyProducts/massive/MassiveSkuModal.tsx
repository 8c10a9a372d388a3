/*
 * Walks the seller through a chain of dialogs that sets or clears the supplier of many products
 * with a single request. One step state decides which dialog is rendered: the first leads to the
 * supplier list or straight to the confirmation, and the request ends in a success or a failure
 * dialog. The copied selection, the action and the supplier are kept in the component, so they
 * last from step to step and are gone when it unmounts.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { RelationSummary } from '~/base/records/partner';
import { counted } from '~/base/texts';
import { nameOfRelation, useRelationSkus } from '~/features/selling/shared/useRelationSkus';
import { useSending } from '~/blocks/sending/useSending';
import { changeMassiveProductSku } from '~/state/product/sellerCreators';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { LoadedField } from '~/ui/pickers/LoadedField';
import { ZofText } from '~/ui/text';
import { ActionChoice, ResultDialog, NothingSelected, StepDialog, stepStyles } from './StepDialog';

/**
 * The keys become the type `Action`; the texts label the radio buttons and are also the titles of
 * the later steps.
 */
const actions = { add: 'Modificar vendedor (SKU)', remove: 'Eliminar vendedor (SKU)' };
type Action = keyof typeof actions;

interface MassiveSkuModalProps {
  selected: number[];
  onClose: () => void;
}

/** Assigns all selected products to a supplier, or removes their supplier. */
export function MassiveSkuModal({ onClose, ...props }: MassiveSkuModalProps) {
  // A copy, because a price change that is still running changes the selection when it ends.
  const [selected] = useState(props.selected);
  // Called for both actions, as a hook can't depend on the choice. All it returns besides the list
  // goes to `LoadedField`.
  const { relations, ...load } = useRelationSkus();
  // No step leads back to an earlier one. To choose another action, the seller has to close the
  // dialog and start again.
  const [step, goTo] = useState<'choose' | 'relation' | 'confirm' | 'done' | 'failed'>('choose');
  const [action, act] = useState<Action>('add');
  // Stays undefined when removing, because that path skips the list. The request and the
  // confirmation text look at this and not at `action`, so a way back to the first step would have
  // to clear it.
  const [relation, choose] = useState<RelationSummary>();
  const { isSending, send } = useSending();

  const confirm = async () => {
    // Null removes the supplier. Products 3 and 5 with relation 8 give `([3, 5], 8)`, and after
    // "remove" `([3, 5], null)`.
    const request = changeMassiveProductSku(selected, relation?.id ?? null);
    const isDone = await send('editar el SKU de tus productos', request, {
      news: 'Editamos el SKU de tus productos',
      failure: { show: () => goTo('failed') },
    });
    // Without success the step isn't touched here, since `failure.show` may already have set it to
    // "failed".
    if (isDone) goTo('done');
  };

  // Stands below the hooks, because a return above them would change how many of them run. It
  // checks the copy, so products deselected later don't bring up this dialog.
  if (selected.length === 0) return <NothingSelected onClose={onClose} />;
  const products = counted(selected.length, 'producto');
  switch (step) {
    case 'choose':
      return (
        <StepDialog
          title={`Vas a editar el vendedor (SKU) de ${products}`}
          confirmText="Continuar"
          onConfirm={() => goTo(action === 'add' ? 'relation' : 'confirm')}
          onClose={onClose}
        >
          <View style={stepStyles.content}>
            <ActionChoice actions={actions} chosen={action} onChoose={act} />
          </View>
        </StepDialog>
      );
    // Reached for "add" alone. The button is disabled until a supplier is chosen, so the
    // confirmation can rely on having one.
    case 'relation':
      return (
        <StepDialog
          title={actions.add}
          confirmText="Confirmar"
          onConfirm={() => goTo('confirm')}
          disabled={!relation}
          onClose={onClose}
        >
          <View style={stepStyles.content}>
            <ZofText fontSize={15} style={stepStyles.text}>
              De quien es la prenda?
            </ZofText>
            <LoadedField {...load}>
              <DropdownSelect
                title="Seleccioná un vendedor"
                options={relations.map(({ partnerRelation }) => ({
                  name: nameOfRelation(partnerRelation),
                  relation: partnerRelation,
                }))}
                optName="name"
                optValue="name"
                optSelected={relation && nameOfRelation(relation)}
                onSelect={(option) => choose(option.relation)}
                disabled={relations.length === 0}
              />
            </LoadedField>
          </View>
        </StepDialog>
      );
    case 'confirm':
      return (
        <StepDialog
          title={actions[action]}
          confirmText="Confirmar"
          onConfirm={confirm}
          loading={isSending}
          onClose={onClose}
        >
          {relation
            ? `Estás asociando ${products} al vendedor ${relation.supplier.user.username}. Estás seguro?`
            : `Estás publicando ${selected.length} sin SKU. Estos productos no se sumarán a las ventas de ninguno de tus vendedores de ZAR EDU. Estás seguro?`}
        </StepDialog>
      );
    case 'done':
      return (
        <ResultDialog title="Felicitaciones!" onClose={onClose}>
          {`Se ${selected.length === 1 ? 'editó' : 'editaron'} correctamente ${products}.`}
        </ResultDialog>
      );
    case 'failed':
      return (
        <ResultDialog title="Uups!" onClose={onClose}>
          Parece que hubo un problema en la edición de productos. Inténtanlo de nuevo mas tarde.
        </ResultDialog>
      );
  }
}
