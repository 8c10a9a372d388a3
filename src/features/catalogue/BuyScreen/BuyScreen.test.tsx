import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentRoute, navigate } from '../../../navigation/navigation';
import { arrivesAt, press, withApp } from '../../../testing/app';

const { sandbox, store, sent } = withApp();

const choose = async (tab: string) => fireEvent.press(await screen.findByRole('radio', { name: tab }));
const openTab = async (tab: string) => {
  act(() => navigate('BuyScreen'));
  await choose(tab);
};
const search = async (field: string, text: string) => {
  const input = await screen.findByPlaceholderText(field);
  fireEvent.changeText(input, text);
  fireEvent(input, 'submitEditing');
};
/** What the listing in view was opened with; the keys that narrow nothing are left out. */
const opened = () => {
  const { name, params = {} } = currentRoute()!;
  return [name, Object.fromEntries(Object.entries(params).filter(([, value]) => value !== null))];
};

test.each([
  ['Productos', 'EN PROMO HOY', 'BuyProducts', { promo: expect.arrayContaining(['FREE_SHIPPING']) }],
  ['Productos', 'VER TODO', 'BuyProducts', {}],
  ['Zudevovoes', /SHOWROOMS/, 'BuyClosets', { role: 'ROLE_SHOWROOM' }],
  ['Zudevovoes', /SOLIDARIOS/, 'BuyClosets', { subTypes: 'ROLE_SOLIDARY' }],
  ['Zudevovoes', 'VER TODO', 'BuyClosets', {}],
])('%s: %s', async (tab, row, listing, params) => {
  await openTab(tab);
  await press(row);
  expect(opened()).toEqual([listing, params]);
});
