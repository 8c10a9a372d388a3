import type { Action } from '@reduxjs/toolkit';
import * as f from './accountFamilies';
import { end, ended, note, noted, run, type On } from './effects';

/** Where her money goes and from where she sends. A refusal stays in `error`, for the page that asked. */
export function payoutCases(on: On) {
  const refusal = noted<Action & { error?: unknown }>((state, { error }) => {
    state.error = error ?? null;
  });
  for (const { requested, errored } of [
    f.setPaymentMethod,
    f.editPaymentMethod,
    f.checkMercadopago,
    f.setSellingAddress,
    f.setCarrier,
  ]) {
    on.addCase(requested.type, refusal).addCase(errored.type, refusal);
  }
  on.addCase(f.clearPaymentMethod.requested.type, refusal);
  on.addCase(f.checkMercadopago.done, note);
  on.addCase(f.editPaymentMethod.done, end);
  for (const { done } of [f.setPaymentMethod, f.clearPaymentMethod]) {
    on.addCase(
      done,
      noted((state, { payload }) => {
        state.paymentMethods = {
          paymentAccountBank: payload.payment_account_bank ?? null,
          paymentAccountMercadopago: payload.payment_account_mercadopago ?? null,
          paymentAccountCheck: payload.payment_account_check ?? null,
        };
      }),
    );
  }
  run(on, [f.getPaymentMethods]);
  on.addCase(
    f.getPaymentMethods.done,
    ended((state, { paymentMethods }) => {
      state.paymentMethods = {
        paymentAccountBank: paymentMethods?.payment_account_bank,
        paymentAccountMercadopago: paymentMethods?.payment_account_mercadopago,
        paymentAccountCheck: paymentMethods?.payment_account_check,
      };
    }),
  );
  on.addCase(
    f.setSellingAddress.done,
    noted((state, { payload }) => {
      state.userDetails.selling_address = payload.sellingAddress;
    }),
  );
  on.addCase(f.setCarrier.done, (state, { payload }) => {
    state.statsPrivate = { ...state.statsPrivate, shipping_options: payload.carrier ?? [] };
  });
}
