import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getPartner, pauseReseller, unpauseReseller } from '~/state/partner/creators';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ProgrammeChangeDialog } from '../shared/panel/ProgrammeChangeDialog';
import { usePartnerId } from '../shared/usePartnerId';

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
export function PauseLink() {
  const dispatch = useAppDispatch();
  const partnerId = usePartnerId()!;
  const record = useAppSelector(({ partner }) => partner.partner);
  /** What the reseller has set. It counts until the store has a newer `record`. */
  const [changed, setChanged] = useState({ record, isPaused: record?.paused });
  const [isAsked, setAsked] = useState(false);
  if (record?.active_program === false) return null;

  const isPaused = !!(changed.record === record ? changed.isPaused : record?.paused);
  const { link, body } = isPaused ? texts.resume : texts.pause;
  const accept = async () => {
    const last = await dispatch((isPaused ? unpauseReseller : pauseReseller)(partnerId));
    if (!isFailure(last)) {
      setChanged({ record, isPaused: !isPaused });
      void dispatch(getPartner(partnerId));
    }
    return last;
  };
  return (
    <>
      <UnderlinedLinkButton text={link} onPress={() => setAsked(true)} style={styles.link} />
      <ProgrammeChangeDialog visible={isAsked} onClose={() => setAsked(false)} title={link} onAccept={accept}>
        {body}
      </ProgrammeChangeDialog>
    </>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'center' } });
