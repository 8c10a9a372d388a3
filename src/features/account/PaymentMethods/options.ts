/*
 * Defines which payout methods are on offer and ties each one to its key in the auth state.
 */
import type { AuthState } from '~/state/auth/state';

/**
 * The auth state can also hold a paymentAccountCheck. It is no kind here, so no option can select
 * it.
 */
export type PayoutKind = 'paymentAccountBank' | 'paymentAccountMercadopago';
export type SavedAccounts = AuthState['paymentMethods'];

export interface PayoutOption {
  id: number;
  title: string;
  subTitle: string;
  /** The key of its saved account, and also of its form. */
  key: PayoutKind;
}

export const paymentOptions: readonly PayoutOption[] = [
  { id: 1, title: 'Transferencia Bancaria', subTitle: 'Sin costo adicional', key: 'paymentAccountBank' },
  { id: 2, title: 'Mercado Pago', subTitle: 'Sin costo adicional', key: 'paymentAccountMercadopago' },
];
