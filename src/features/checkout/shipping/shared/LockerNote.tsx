import { InfoNote } from '~/ui/layout/InfoNote';

/** Tells the buyer that she has to collect a parcel from a locker soon. */
export const LockerNote = () => (
  <InfoNote text="Estás seleccionando un Locker OCA / PUDO. Tenés 2 días hábiles desde su entrega para retirarlo" />
);
