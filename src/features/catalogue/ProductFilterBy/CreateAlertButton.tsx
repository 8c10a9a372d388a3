/*
 * Leads the user from a set of filters to a saved alert through a chain of dialogs. The button
 * opens either the form or a hint that more filters are needed, and a saved form gives way to a
 * confirmation with a link to the list of alerts. A single state value decides which dialog is
 * visible, so two can't be open at once.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { canMakeAlert } from '~/blocks/listing/filter/choice';
import type { Filters } from '~/blocks/listing/filter/filters';
import { navigate } from '~/navigation/navigation';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { InfoModal } from '~/ui/dialogs/InfoModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import { CreateAlertModal } from './CreateAlertModal';

/** Saves the filters as an alert. It needs at least two of them. */
export function CreateAlertButton({ filters }: { filters: Filters }) {
  const [dialog, setDialog] = useState<'new' | 'few' | 'saved' | null>(null);
  // Kept apart from `dialog`, so the confirmation still has its title when `close` sets `dialog`
  // to null.
  const [title, setTitle] = useState('');
  const close = () => setDialog(null);
  return (
    <>
      <OutlineButton
        text="Crear Alerta"
        icon="bell"
        onPress={() => setDialog(canMakeAlert(filters) ? 'new' : 'few')}
        style={styles.button}
      />
      <CreateAlertModal
        visible={dialog === 'new'}
        onClose={close}
        filters={filters}
        getName={(name) => {
          // Moving on to 'saved' also hides the form, which is visible only for 'new'. The form
          // relies on its caller for that.
          setTitle(name);
          setDialog('saved');
        }}
      />
      <InfoModal
        visible={dialog === 'few'}
        onClose={close}
        title="Ups! Seleccioná más fitros"
        message="Tenés que seleccionar al menos dos filtros."
      />
      <DialogModal
        visible={dialog === 'saved'}
        onClose={close}
        noClose
        primaryActionText="Ok"
        onPrimaryAction={close}
        secondaryActionText="Administrar alertas"
        onSecondaryAction={() => {
          // The state would outlast the navigation if this component stays mounted, and the
          // confirmation would still be open on return.
          close();
          navigate('AlertClothes');
        }}
      >
        <DialogTitle>{`Configuraste tu alerta "${title}"!`}</DialogTitle>
        <DialogMessage>
          Te vamos a avisar si hay nuevo productos par los filtros seleccionado! Podes editar y eliminar
          alertas en Comprando &gt; Mis Alertas
        </DialogMessage>
      </DialogModal>
    </>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', marginVertical: 10 } });
