/** What a user may complain about, in the order of the dialog. */
export const motives = {
  MOTIVE_BUYING: 'Mi experiencia comprando',
  MOTIVE_SELLING: 'Mi experiencia vendiendo',
  MOTIVE_APP: 'Usabilidad de la APP',
  MOTIVE_IDEA: 'Propuesta de nuevas herramientas',
  MOTIVE_POLICIES: 'Políticas de ZOF',
  MOTIVE_CUSTOMER: 'Atención del equipo de ZOF',
  MOTIVE_OTHER: 'Otro',
};
export type Motive = keyof typeof motives;
