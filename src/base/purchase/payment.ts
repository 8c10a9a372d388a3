/** How the marketing events call a payment type; those without a name of their own are "undefined" there. */
export function paymentTypeToMethodKey(type: string | null | undefined): string {
  switch (type) {
    case 'Bank':
      return 'bank';
    case 'Pasarela':
      return 'mp_account_money';
    case 'Pasarela_MC':
      return 'mp_loan';
    default:
      return 'undefined';
  }
}
