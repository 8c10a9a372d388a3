/** The parcel is as it was. */
export const carrierFailure = {
  title: 'Error!',
  message: 'Hubo un problema al comunicarnos con el correo. Volvé a intentarlo más tarde',
};
