/** The reasons among which the app lets members choose, as code and label. */
export const settings = {
  partner: {
    motives: {
      supplier_motives: {
        MOTIVE_SUPPLIER_RELATION: 'Relación entre partes',
        MOTIVE_SUPPLIER_NO_ANSWER: 'No responde mis mensajes',
        MOTIVE_SUPPLIER_SALES: 'Pocas ventas',
        MOTIVE_SUPPLIER_PRICE: 'Precio de publicación de mis prendas',
        MOTIVE_SUPPLIER_OTHER: 'Otro',
      },
      supplier_dropout_motives: {
        MOTIVE_SUPPLIER_NO_STOCK: 'No tengo más prendas',
        MOTIVE_SUPPLIER_SELL_ALONE: 'Prefiero vender por mi cuenta',
        MOTIVE_SUPPLIER_EXPECTATIONS: 'No es lo que esperaba',
        MOTIVE_SUPPLIER_OTHER: 'Otro',
      },
      reseller_motives: {
        MOTIVE_RESELLER_MISSING_STOCK: 'Falta de prendas',
        MOTIVE_RESELLER_RELATION: 'Relación entre partes',
        MOTIVE_RESELLER_NO_ANSWER: 'No responde mis mensajes',
        MOTIVE_RESELLER_PRODUCT_PRICE: 'Precio de los productos',
        MOTIVE_RESELLER_PRICE: 'Precio / promociones de los productos',
        MOTIVE_RESELLER_OTHER: 'Otro',
      },
      reseller_dropout_motives: {
        MOTIVE_RESELLER_NO_TIME: 'No tengo tiempo',
        MOTIVE_RESELLER_NO_SPACE: 'No tengo espacio para las prendas',
        MOTIVE_RESELLER_EXPECTATIONS: 'No es lo que esperaba',
        MOTIVE_RESELLER_OTHER: 'Otro',
      },
    },
    relations: {
      reject_reasons: {
        REJECT_DISTANCE: 'Está muy lejos',
        REJECT_PRODUCTS: 'No me interesan las prendas',
        REJECT_STOCK: 'Ya tengo muchas prendas',
        REJECT_OTHER: 'Otro',
      },
    },
  },
};
