/*
 * Renders the one dialog that the mass-editing state names, or nothing. Closing is a change of
 * that state too, so no open flag is kept here. The start dialog has a second task: closing it
 * sends an empty selection, and since the header counts anything but null as on, this is what
 * turns mass editing on.
 */
import type { Dispatch } from 'react';
import { InfoModal } from '~/ui/dialogs/InfoModal';
import { MassivePriceModal } from './MassivePriceModal';
import { MassiveSkuModal } from './MassiveSkuModal';
import { MOST, type Change, type MassEditing } from './state';
import { ResultDialog } from './StepDialog';

interface MassEditingDialogsProps {
  state: MassEditing;
  change: Dispatch<Change>;
}

/**
 * One shared array, so that `selected` keeps its identity between renders while mass editing is
 * off.
 */
const NONE: number[] = [];

export function MassEditingDialogs({ state, change }: MassEditingDialogsProps) {
  const selected = state.selected ?? NONE;
  const close = () => change({ dialog: undefined });
  switch (state.dialog) {
    case 'start':
      return (
        <InfoModal
          visible
          title="Estás activando la edición masiva"
          message="Seleccioná las prendas y luego la acción. Recordá que los productos en oferta no se pueden modificar."
          onClose={() => change({ selected: [], dialog: undefined })}
        />
      );
    // `done` is sent without `dialog: undefined`, because the modal still has its result to show.
    case 'price':
      return <MassivePriceModal selected={selected} onDone={(done) => change({ done })} onClose={close} />;
    case 'sku':
      return <MassiveSkuModal selected={selected} onClose={close} />;
    case 'offered':
      return (
        <ResultDialog title="Ups! Producto en oferta" button="OK" onClose={close}>
          No podés editar productos que esten en oferta
        </ResultDialog>
      );
    case 'full':
      return (
        <ResultDialog title="Ups! Llegaste al máximo de productos seleccionados" onClose={close}>
          {`Podés elegir hasta ${MOST} productos para edición masiva!`}
        </ResultDialog>
      );
    default:
      return null;
  }
}
