/*
 * Tests the page where a supplier reports a delivery, against a sandbox whose answers can be
 * replaced. Each test signs in, opens the page with its own params, fills in both fields and then
 * reads which requests went to `/dispatcheds`.
 */
import { screen } from '@testing-library/react-native';
import { agreementOf } from '~/testing/agreements';
import { arrivesAt, press, type, withScreen } from '~/testing/app';

const { sandbox, store, enter, open, sent } = withScreen('PartnerGarmentSupplyScreen');

const accept = () => screen.getByRole('button', { name: 'Aceptar' });

test('a delivery is reported with its date, and can be sent again after a failure', async () => {
  await enter('supplier');
  const relation = await agreementOf(store, 'STATUS_SIGNED');
  await open({ relation, dispatchNotice: true, lastPartnerNotice: relation.partner_notices[0] });
  await type('Fecha de entrega', '05/03/2024');
  // The date is already valid here, so it is the quantity alone that keeps the button disabled.
  for (const quantity of ['', '0', '-2']) {
    await type('Cantidad de prendas', quantity);
    expect(accept()).toBeDisabled();
  }
  await type('Cantidad de prendas', '3');
  // April has 30 days. The field takes the text, but `isoDayOf` gives undefined for it, so the
  // form isn't whole.
  await type('Fecha de entrega', '31/04/2024');
  expect(accept()).toBeDisabled();
  await type('Fecha de entrega', '05/03/2024');
  await sandbox.answerOnce('*/dispatcheds', { status: 500 });
  await press('Aceptar');
  await screen.findByText('Ups!');
  await press('OK');
  await press('Aceptar');
  await arrivesAt('SupplierPanelScreen');
  // The last request counts, as the first was answered with 500. The date is converted, while the
  // quantity stays the typed string.
  expect((await sent('/dispatcheds')).at(-1)).toEqual({ date: '2024-03-05', quantity: '3' });
});

test('without the agreed delivery in the params nothing is sent, and the panel opens', async () => {
  await enter('supplier');
  await open({ relation: await agreementOf(store, 'STATUS_SIGNED'), dispatchNotice: true });
  await type('Cantidad de prendas', '3');
  await type('Fecha de entrega', '05/03/2024');
  await press('Aceptar');
  await screen.findByText('Ups!');
  await press('OK');
  await arrivesAt('SupplierPanelScreen');
  expect(await sent('/dispatcheds')).toEqual([]);
});
