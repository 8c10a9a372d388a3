import { InfoNote } from '~/ui/layout/InfoNote';

/** Parcels in a locker don't wait for long. */
export const LockerNote = () => (
  <InfoNote text="Estás seleccionando un Locker OCA / PUDO. Tenés 2 días hábiles desde su entrega para retirarlo" />
);
