/*
 * Shows a link that pauses or resumes the search, and a dialog that asks for confirmation before
 * `toggle` is called. Whether the search is paused comes from the parent, and only whether the
 * dialog is open is kept here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ProgrammeChangeDialog } from '../shared/panel/ProgrammeChangeDialog';
import type { Pause } from './usePause';

const texts = {
  pause: {
    link: 'Pausar conexión con nuevos vendedores',
    body: 'Al aceptar, estás solicitando no ser conectado con nuevos vendedores. Si más adelante querés nuevos vendedores, podés revertir la acción',
  },
  resume: {
    link: 'Quiero recibir más vendedores',
    body: 'Al aceptar, estás solicitando que te conectemos con nuevos vendedores.',
  },
};

/** Lets a reseller pause the search for new suppliers, and resume it. */
export function PauseLink({ isPaused, toggle }: Pause) {
  const [isAsked, setAsked] = useState(false);
  // The words name what a press would do, not the present state: during a pause the link offers to
  // resume. The title of the dialog repeats the link, so both change together with `isPaused`.
  const { link, body } = isPaused ? texts.resume : texts.pause;
  return (
    <>
      <UnderlinedLinkButton text={link} onPress={() => setAsked(true)} style={styles.link} />
      <ProgrammeChangeDialog
        visible={isAsked}
        onClose={() => setAsked(false)}
        title={link}
        what="hacer el cambio"
        onAccept={toggle}
      >
        {body}
      </ProgrammeChangeDialog>
    </>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'center' } });
