/** The reasons for which a reseller's agreement can end. */
export const motivesReseller = {
  MOTIVE_RESELLER_MISSING_STOCK: 'Falta de prendas',
  MOTIVE_RESELLER_RELATION: 'Relación entre partes',
  MOTIVE_RESELLER_NO_ANSWER: 'No responde mis mensajes',
  MOTIVE_RESELLER_PRODUCT_PRICE: 'Precio de los productos',
  MOTIVE_RESELLER_PRICE: 'Precio / promociones de los productos',
  MOTIVE_RESELLER_OTHER: 'Otro',
};
