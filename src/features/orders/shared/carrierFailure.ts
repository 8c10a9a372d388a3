/** The dialog for a shipping label that couldn't be created or changed. */
export const carrierFailure = {
  title: 'Error!',
  message: 'Hubo un problema al comunicarnos con el correo. Volvé a intentarlo más tarde',
};
