/*
 * Keeps the one address that waits for a confirmed deletion, and hands back a function that sets
 * it and the dialog that asks about it. The caller must render `question`, or nothing is ever
 * deleted.
 */
import { useState } from 'react';
import type { AddressRecord } from '~/base/records/shipping';
import { deleteShippingAddress } from '~/state/checkout/shippingCreators';
import { useAppDispatch } from '~/state/hooks';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';

/** Deletes a saved destination after the buyer has confirmed it. */
export function useDeletion() {
  const dispatch = useAppDispatch();
  const [unwanted, setUnwanted] = useState<AddressRecord>();
  const remove = () => {
    // Closes the dialog, but `unwanted` still holds this render's address on the next line.
    setUnwanted(undefined);
    if (unwanted) void dispatch(deleteShippingAddress(unwanted.id));
  };
  return {
    askToDelete: setUnwanted,
    question: (
      <ConfirmModal
        visible={!!unwanted}
        title="Eliminar dirección"
        message="¿Estás segura de eliminar esta dirección?"
        confirmText="SI, CONTINUAR"
        onConfirm={remove}
        onCancel={() => setUnwanted(undefined)}
      />
    ),
  };
}
