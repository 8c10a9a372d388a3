/*
 * Runs the screen of account movements against a sandbox that answers its requests, and checks
 * what is shown, what the store holds and which requests went out. The screen tests enter as a
 * prepared user and set a special answer before the step that asks for it, since a request that
 * has already gone out would miss it. The table at the end calls detailOf and stateOf directly,
 * without a screen.
 */
import { screen, waitFor } from '@testing-library/react-native';
import type { FinancialRecord } from '~/base/records/money';
import { currentRoute } from '~/navigation/navigation';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { arrivesAt, dispatch, press, scrollToEnd, withScreen } from '~/testing/app';
import { detailOf, stateOf } from './labels';

const { sandbox, store, enter, open } = withScreen('MyAccountRecords');

const held = () => store.getState().myAccount;

test('if the reason of a refund fails to load, the movement is shown without it, and no dialog opens', async () => {
  await enter('movements');
  await sandbox.answerOnce('/orders/*', { status: 503 });
  await open();
  await screen.findByText('Dinero devuelto');
  // Waits until the order has been asked for. Without this, the check below could pass simply
  // because the failure had not come yet.
  await waitFor(async () => expect(await sandbox.requests('/orders/')).toHaveLength(1));
  // findByText rejects when nothing matches within 1000 ms, so here the rejection is the success.
  await expect(screen.findByText('Error!', {}, { timeout: 1000 })).rejects.toThrow();
});

test('every balance follows from the movement above it, also across a page that failed at first', async () => {
  await enter('movements');
  await open();
  await screen.findAllByText('Venta');
  const { total } = held().financialTotals;
  // Fails only the second page, because a page has 10 movements. The retry has to bring the list
  // to 20, and the short last page to 23.
  await sandbox.answerOnce('*offset=10*', { status: 500 });
  await scrollToEnd(screen.getAllByText('Venta')[0]!);
  await screen.findByText('Reintentar');
  await press('Reintentar');
  await waitFor(() => expect(held().financialRecords).toHaveLength(20));
  await scrollToEnd(screen.getAllByText('Venta')[0]!);
  await waitFor(() => expect(held().financialRecords).toHaveLength(23));

  const movements = held().financialRecords;
  expect(movements[0]!.balance).toBe(total);
  // slice(1) shifts the index by one, so movements[i] is the newer neighbour of this movement.
  // With a balance of 5000 after a sale of 1000, the movement below it must have 4000.
  movements.slice(1).forEach(({ balance }, i) => {
    expect(balance).toBe(movements[i]!.balance - movements[i]!.value);
  });
  // She has cancelled this purchase herself.
  await screen.findByText('Cancelaste la compra');
  const { length } = await sandbox.requests('/orders/');
  // Before the oldest movement the account was empty.
  expect(movements.at(-1)!.balance).toBe(movements.at(-1)!.value);

  await open();
  await screen.findByText('Cancelaste la compra');
  // The requests for orders are kept outside the component, so opening the screen again adds none.
  expect(await sandbox.requests('/orders/')).toHaveLength(length);
});

const movement = (fields: Partial<FinancialRecord>): FinancialRecord => ({
  type: 'Sale',
  value: 1000,
  state: 'READY',
  datetime: '2026-05-01T12:00:00Z',
  zof_pro: false,
  ...fields,
});

test('a movement opens its order, if it has one that the user may see', async () => {
  await enter('movements');
  await sandbox.answer('*/stats/private', { body: { roles: ['ROLE_SUPPLIER_PENDING'] } });
  await dispatch(callStatsPrivate());
  const order = { purchase_order: { id: 71 } };
  await sandbox.answer('*/financial/records*', {
    body: [
      movement(order),
      movement({ type: 'Purchase', value: -1234.5, state: null, purchase_order: { id: 72 } }),
      movement({ type: 'Adjustment', message: 'Regalo' }),
      movement({ purchase_order: { id: 73 }, zof_pro: true }),
      movement({ type: 'Sanction', value: -5, purchase_order: null }),
    ],
  });
  await open();
  await screen.findByText('Regalo');
  // Three of the five movements have an order. The adjustment has none and the sanction has null,
  // so neither counts as a button.
  expect(screen.getAllByRole('button', { name: /Pedido|Venta|Ajuste/ })).toHaveLength(3);
  // Only for money that came back the order says why.
  expect(await sandbox.requests('/orders/72')).toHaveLength(0);
  await press(/73/);
  await screen.findByText('Coming soon');
  await press('Ok');
  await press(/72/);
  await arrivesAt('PurchaseDetail');
  expect(currentRoute()?.params).toMatchObject({ orderId: 72 });
});

// Each row gives the fields that differ from a ready sale of 1000, then the expected detail and
// the label of the state. Undefined means that there is no state to show.
test.each<[Partial<FinancialRecord>, string, string | undefined]>([
  [{}, 'Crédito en cuenta', 'disponible'],
  [{ value: -210 }, 'Impuestos', undefined],
  [{ type: 'Purchase' }, 'Dinero devuelto', 'disponible'],
  [{ type: 'Refund', state: null }, 'Crédito por cambio', 'Sólo para comprar'],
  [{ type: 'Refund', state: 'COOLDOWN' }, 'Crédito por cambio', 'solo para comprar'],
  [
    { type: 'Withdrawal', value: -300, financial_record_out: { status: 'REJECTED' } },
    'Solicitud Rechazada',
    undefined,
  ],
  [{ type: 'Withdrawal', value: -300 }, '', undefined],
  [{ type: 'Adjustment', message: '', state: null }, 'Crédito en cuenta', undefined],
])('%j says %s', (fields, detail, state) => {
  expect(detailOf(movement(fields))).toBe(detail);
  expect(stateOf(movement(fields))?.label).toBe(state);
});
