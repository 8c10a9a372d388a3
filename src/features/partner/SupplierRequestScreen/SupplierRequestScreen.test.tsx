/*
 * Follows a reseller who answers a supplier's request, against the sandbox server. Both tests take
 * a pending agreement from the store and open the screen with it, so signing in has to come first.
 * Accepting takes two presses: one opens the terms, the next sends the answer.
 */
import { screen } from '@testing-library/react-native';
import { agreementOf } from '~/testing/agreements';
import { arrivesAt, press, withScreen } from '~/testing/app';

const { sandbox, store, enter, open } = withScreen('SupplierRequestScreen');

test('a reseller reads what a supplier has and accepts her; after a failure she can try again', async () => {
  await enter('reseller');
  const supplier = await agreementOf(store, 'STATUS_PENDING');
  await open({ supplier });
  screen.getByText('55');
  await press('Aceptar');
  screen.getByText(/^Al aceptar, estás accediendo/);
  await sandbox.answerOnce('*/approves/*', { status: 500 });
  await press('Aceptar');
  await screen.findByText('Ups!');
  await press('OK');
  await press('Aceptar');
  await arrivesAt('ResellerPanelScreen');
  // Another agreement now comes up as pending, so the accepted one has left that status in the
  // store too.
  expect((await agreementOf(store, 'STATUS_PENDING')).id).not.toBe(supplier.id);
});

test('a reseller who answers too late reads that, and returns to her panel', async () => {
  await enter('reseller');
  const supplier = await agreementOf(store, 'STATUS_PENDING');
  await open({ supplier });
  await press('Aceptar');
  // The clock moves on while the terms are already open, so the page still offers a choice that
  // the server now refuses.
  await sandbox.control('POST', '/clock', { advance: '6d' });
  await press('Aceptar');
  await screen.findByText('Se terminó el plazo');
  await press('OK');
  await arrivesAt('ResellerPanelScreen');
});
