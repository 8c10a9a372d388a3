/*
 * Copies the server's answers about payout accounts and the address for parcels into the store.
 * The slots of a record get the field names of `paymentMethods`, which is replaced as a whole, so
 * a slot that the answer lacks doesn't keep its old account.
 */
import type { SliceCases } from '../core/sliceOf';
import * as f from './accountFamilies';
import type { AuthState } from './state';

/** The seller's payout accounts, and the address from which she sends parcels. */
export const payout: SliceCases<AuthState> = {
  cases: (on) => {
    on.addCase(f.savePayoutMethod.done, (state, { payload }) => {
      if (!payload) return;
      state.paymentMethods = {
        paymentAccountBank: payload.payment_account_bank ?? null,
        paymentAccountMercadopago: payload.payment_account_mercadopago ?? null,
        paymentAccountCheck: payload.payment_account_check ?? null,
      };
    });
    on.addCase(f.getPayoutMethods.done, (state, { paymentMethods }) => {
      state.paymentMethods = {
        paymentAccountBank: paymentMethods?.payment_account_bank,
        paymentAccountMercadopago: paymentMethods?.payment_account_mercadopago,
        paymentAccountCheck: paymentMethods?.payment_account_check,
      };
    });
    // The address and the carriers are kept in different records, and each is written only if the
    // action brings it: with an address alone, `shipping_options` stays as it is.
    on.addCase(f.setSellingAddress.done, (state, { payload: { sellingAddress, carrier } }) => {
      if (sellingAddress) state.userDetails.selling_address = sellingAddress;
      if (carrier) state.statsPrivate = { ...state.statsPrivate, shipping_options: carrier };
    });
  },
  flags: { loading: [f.getPayoutMethods, f.editPayoutMethod.done] },
};
