/*
 * Tests the alert form with a real store and a mocked alerts service. `draw` fills the store with
 * a signed-in user, categories, brands and a size, because the filters hold ids and the form has
 * to show names. The tests then type, choose and save, and compare the visible texts with the
 * request that was posted. Timers are faked, since an error disappears after a while.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ProductFilterState } from '~/base/filters';
import type { CategoryNode } from '~/base/records/catalogue';
import { alertsService } from '~/state/alerts/service';
import * as brand from '~/state/brand/families';
import * as category from '~/state/category/families';
import * as size from '~/state/size/families';
import { configureStore } from '~/state/store';
import { login } from '~/state/auth/signInFamilies';
import { answerWith } from '~/testing/answers';
import { CreateAlertModal } from '.';

beforeEach(() => {
  jest.useFakeTimers();
  // Answers with an empty list, so that loading the alerts never reaches a server.
  jest.spyOn(alertsService, 'getAlerts').mockResolvedValue(answerWith([]));
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const leaf = (id: string, name: string) => ({ id, name });
const struct = [
  {
    id: 'women',
    name: 'Mujer',
    sub_categories: [
      { id: 'clothes', name: 'Ropa', sub_sub_categories: [leaf('j', 'Jeans'), leaf('d', 'Vestidos')] },
    ],
  },
] as CategoryNode[];

/** Renders the dialog, and returns the mock that is called with the title of the saved alert. */
function draw(filters: ProductFilterState) {
  const store = configureStore();
  // User 7 is the owner of the alert, and also the value expected in `followings`.
  store.dispatch(login.done({ user: 7, token: 'token' } as Parameters<typeof login.done>[0]));
  store.dispatch(category.retrieveCategories.done({ struct }));
  store.dispatch(
    brand.getBrands.done({
      payload: [
        { id: 1, name: 'Alma Sur' },
        { id: 2, name: 'Zonda' },
      ],
    }),
  );
  store.dispatch(size.getSizes.done({ payload: [{ id: 3, name: 'XL' }] }));
  const saved = jest.fn();
  render(
    <Provider store={store}>
      <CreateAlertModal visible onClose={() => {}} filters={filters} getName={saved} />
    </Provider>,
  );
  return saved;
}
/**
 * The async `act` lets the promises of the mocked service settle before the test looks at the
 * screen.
 */
const save = () => act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Guardar' })));
const write = (title: string) => fireEvent.changeText(screen.getByLabelText('Título para la alerta'), title);
const shown = (...texts: string[]) => texts.forEach((text) => screen.getByText(text));

test('the dialog shows the names of the filters, and saves their ids', async () => {
  const post = jest.spyOn(alertsService, 'postAlert').mockResolvedValue(answerWith({}));
  // The brand ids are a string and a number on purpose: both have to find their names.
  const saved = draw({
    categoryId: 'women',
    subCategories: ['clothes'],
    subSubCategories: ['d', 'j'],
    brands: ['2', 1],
    conditions: ['CONDITION_USED'],
    users: 'followings',
    minPrice: '5000',
  });
  // Each of the two lowest categories gets its own chip with the full path, although they share
  // one parent.
  shown('Mujer > Ropa > Jeans', 'Mujer > Ropa > Vestidos', 'Alma Sur', 'Zonda', 'Usado', 'Mas de $5000');
  // Saving without a title marks the field and sends nothing.
  await save();
  shown('El título es requerido');
  expect(post).not.toHaveBeenCalled();

  write('Para el finde');
  fireEvent.press(screen.getByRole('radio', { name: /^Semanal/ }));
  await save();
  expect(saved).toHaveBeenCalledWith('Para el finde');
  // Compares only the fields listed here. Weekly means 7 * 24 = 168 hours, the single subcategory
  // is sent as a plain value, and 'followings' turns into the user's own id.
  expect(post.mock.lastCall).toMatchObject([
    {
      user: 7,
      frequency: 168,
      filters: { category: 'women', sub_category: 'clothes', sub_sub_category: ['d', 'j'], followings: 7 },
    },
  ]);
});

test.each([
  [410, '*Ya tenés otra alerta con el mismo título'],
  [409, '*Ya tenés creada una alerta creada para estos filtros'],
  [undefined, '*Ups! ocurrió un error inesperado'],
])('an error (%s) is shown for a moment, and then the user can try again', async (status, text) => {
  // Only the first call is rejected. A spy without a queued result calls the real method, so the
  // later success has to be queued before the last save.
  const post = jest.spyOn(alertsService, 'postAlert').mockRejectedValueOnce({ status });
  const saved = draw({ categoryId: 'all', sizes: [3] });
  write('Talle XL');
  await save();
  shown(text, 'XL');
  // 'all' stands for no category, so it is sent as an empty text, and the missing lists are sent
  // as empty ones.
  expect(post.mock.lastCall).toMatchObject([{ filters: { category: '', sub_sub_category: [], size: [3] } }]);
  // While the error is visible the save button is disabled, so this second press must not post
  // again.
  await save();
  expect(post).toHaveBeenCalledTimes(1);
  // Moves the clock past the time for which the error is shown, which enables the button again.
  act(() => jest.advanceTimersByTime(2700));
  expect(screen.queryByText(text)).toBeNull();
  post.mockResolvedValueOnce(answerWith({}));
  await save();
  expect(saved).toHaveBeenCalledWith('Talle XL');
});
