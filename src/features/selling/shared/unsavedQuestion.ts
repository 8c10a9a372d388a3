/** For `useLeavingQuestion` on all pages that change a published product. */
export const unsavedQuestion = {
  title: 'Tenés cambios sin guardar',
  message: 'Si salís ahora, se pierden.',
  stayText: 'SEGUIR EDITANDO',
  leaveText: 'Salir sin guardar',
};
