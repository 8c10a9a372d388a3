/*
 * Shows the primary and secondary buttons in their variants, one labelled sample below the other.
 * Only the first button has a press handler, and the number in its text shows how many sends have
 * finished.
 */
import { useState } from 'react';
import { PrimaryButton } from '../../buttons/PrimaryButton';
import { SecondaryButton } from '../../buttons/SecondaryButton';
import { Sample } from '../Sample';

const long = 'Publicar la prenda y avisar a quienes siguen mi clóset que hay novedades';

export default function Buttons() {
  const [sent, setSent] = useState(0);
  // Returns a promise that takes a second, so the button gets a request that it can wait for. The
  // count rises only after that, and from the current state, so overlapping sends would each add
  // one.
  const send = () =>
    new Promise<void>((resolve) => setTimeout(resolve, 1000)).then(() => setSent((count) => count + 1));
  return (
    <>
      <Sample title="PrimaryButton (un envío por vez)">
        <PrimaryButton text={`Enviar (${sent})`} onPress={send} />
      </Sample>
      <Sample title="con imagen, a la izquierda y a la derecha">
        <PrimaryButton text="Me gusta" icon="heart" style={{ marginBottom: 8 }} />
        <PrimaryButton text="Me gusta" icon="heart" iconRight />
      </Sample>
      <Sample title="loading, disabled, active">
        <PrimaryButton text="Enviar" loading style={{ marginBottom: 8 }} />
        <PrimaryButton text="Enviar" disabled style={{ marginBottom: 8 }} />
        <PrimaryButton text="Siguiendo" active />
      </Sample>
      <Sample title="texto largo">
        <PrimaryButton text={long} />
      </Sample>
      <Sample title="SecondaryButton">
        <SecondaryButton text="Cancelar" style={{ marginBottom: 8 }} />
        <SecondaryButton text="Cancelar" disabled />
      </Sample>
    </>
  );
}
