/*
 * Walks through the steps of publishing as different sellers and compares what the pages show with
 * the draft in the store. Each test starts with a signed-in account and one photo, opens the
 * category step and then goes on by pressing texts, as a user would. Some tests go back and
 * forward again, to prove that earlier answers survive, and some replace an answer of the sandbox
 * to show failures or slow lists.
 */
import { act, screen, within } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { callStatsPrivate, userDetails } from '~/state/auth/accountCreators';
import { selectImagesForSelling } from '~/state/sell/creators';
import { arrivesAt, goBack, goTo, pick, press, pressNewest, pressOn, type, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, enter, open } = withScreen('CategorySelection');

/**
 * Read afresh at each call, because the store replaces the draft when it changes.
 */
const draft = () => store.getState().sell;

/** Presses these texts one after the other, as soon as the newest page shows them. */
async function choose(...names: (string | RegExp)[]) {
  for (const name of names) await pressNewest(name);
}

async function start(key: string) {
  await enter(key);
  // The account has to be loaded before the steps open: until then `useSeller` says that the user
  // is neither a showroom nor a reseller.
  await act(async () => {
    store.dispatch(selectImagesForSelling([{ uri: 'photo.jpg' }]));
    await Promise.all([store.dispatch(callStatsPrivate()), store.dispatch(userDetails())]);
  });
  await open();
}

/** Chooses these tags, each from the list of its kind. */
async function tag(...names: string[]) {
  for (const name of names) {
    // The button of a kind quotes some of its tags in its label, so a tag can be found only if it
    // is one of those.
    await choose(RegExp(`^Busca tags como .*"${name}"`));
    await press(name, 'checkbox');
    await choose(/^Cerrar Busca/);
  }
}

/**
 * Choosing a colour leads to the description by itself, so no CONTINUAR follows it.
 */
const colour = async (name: string) => {
  const swatch = await screen.findByRole('checkbox', { name });
  await pressOn(swatch);
};

/** The shortest way through the steps, because a lipstick has no tags. */
async function describeLipstick(brand = 'Alma Sur') {
  await choose('Mujer', 'Belleza', 'Maquillaje', brand, 'Nuevo con etiqueta', 'Único');
  await screen.findByText('Selecciona hasta 3 tags por tipo');
  await choose('CONTINUAR');
  await colour('Rojo');
  await type('Descripción', 'Sin uso');
}

/** Goes back until this step is visible. */
async function backTo(step: string) {
  // The step has to be open below the current page, since only its name ends the loop.
  while (currentRoute()?.name !== step) await goBack();
}

test('a garment is described step by step, and a step that is opened again knows what was said', async () => {
  await start('seller-no-payout');
  await choose('Mujer', 'Ropa', 'Vestidos', 'Alma Sur', 'Nuevo con etiqueta', 'M');
  await screen.findByText('Elige tags de ocasion');
  // Not before she had time to choose some.
  expect(screen.queryByText(/^Faltan/)).toBeNull();
  // The hint comes later, and names just the kinds that have no tag yet: Casual and Boho settle
  // two of them, Lino the last.
  await screen.findByText('Faltan tags de ocasión, estilo y material');
  await tag('Casual', 'Boho');
  await screen.findByText('Faltan tags de material');
  await tag('Lino');
  expect(screen.queryByText(/^Faltan/)).toBeNull();
  await choose('CONTINUAR');
  await colour('Azul');
  await type('Descripción', 'Sin uso');
  await type('Sku', 'A-12');
  // What she has typed stays if she goes back before she continues.
  await goBack();
  // The colour is pressed again only to move forward. The description and the SKU aren't typed a
  // second time, yet the draft has them below.
  await colour('Azul');
  // Lowest and highest price are equal here, so the page shows the single amount $5.000.
  const like = { items: [], total: 2, facets: { price: { min: 5000, max: 5000 } } };
  await sandbox.answerOnce('/products?category*', { body: like });
  await choose('CONTINUAR');
  await screen.findByText('$5.000 >');
  // The request has only the tag for the material.
  const lino = draft().tags[2];
  const [asked] = await sandbox.requests('/products?category');
  expect(decodeURIComponent(asked!.path)).toMatch(
    RegExp(`condition\\[]=CONDITION_NEW_WITH_TAG&tags\\[]=${lino}$`),
  );

  await type('Precio de venta', '15.000');
  // A commission of 25% leaves 11.250 of 15.000.
  expect(screen.getAllByText('11.250')).toHaveLength(2);
  await screen.findByText('Falta el precio original');
  await type('Precio original', '25000');
  expect(screen.queryByText(/^Falta/)).toBeNull();
  await choose('CONTINUAR');
  await arrivesAt('PaymentMethods');
  expect(draft()).toMatchObject({
    selectedCategory: { name: 'Mujer' },
    selectedSubCategory: { name: 'Ropa' },
    selectedSubSubCategory: { name: 'Vestidos' },
    brand: { name: 'Alma Sur' },
    condition: 'CONDITION_NEW_WITH_TAG',
    size: { name: 'M' },
    color: { name: 'Azul' },
    description: 'Sin uso',
    sku: 'A-12',
    originalPrice: '25000',
    sellingPrice: '15000',
    stock: 1,
  });

  // Kept to prove that a later change of size and price touches nothing else in the draft, tags
  // included.
  const described = draft();
  await backTo('SetPrice');
  // She goes back without pressing CONTINUAR, so this price reaches the draft only because the
  // page saves it on closing.
  await type('Precio de venta', '14000');
  await backTo('SizeSelection');
  await choose('L', 'CONTINUAR');
  await colour('Azul');
  await choose('CONTINUAR', 'CONTINUAR');
  await arrivesAt('PaymentMethods');
  expect(draft()).toEqual({
    ...described,
    size: expect.objectContaining({ name: 'L' }),
    sellingPrice: '14000',
  });
});

test('lists that could not be loaded can be loaded again, and the earlier choices stay', async () => {
  // One failure each for the categories, for the brands, sizes and tags, and for the colours. That
  // is why Reintentar is pressed three times, and nothing chosen before has to be chosen again.
  for (const path of ['/categories/tree', '/subsubcategories/*', '/colors'])
    await sandbox.answerOnce(path, { status: 500 });
  await start('seller');
  await choose('Reintentar', 'Mujer', 'Belleza', 'Maquillaje', 'Reintentar', 'Alma Sur');
  await choose('Nuevo con etiqueta', 'Único', 'CONTINUAR', 'Reintentar');
  await colour('Rojo');
  expect(draft()).toMatchObject({ brand: { name: 'Alma Sur' }, size: { name: 'Único' }, tags: [] });
});

test('a seller whose brand is not in the list can choose "-Otra-", whatever she searches for', async () => {
  await start('seller');
  await choose('Mujer', 'Ropa', 'Vestidos');
  await screen.findByRole('button', { name: '-Otra-' });
  // The texts of the matching rows from top to bottom, so the order is checked too.
  const found = () =>
    screen
      .getAllByRole('button', { name: /Alma|Otra/ })
      .map((row) => within(row).getByText(/./).props.children);
  // "-Otra-" stays last beside a match, appears once when it is the match itself, and is left
  // alone when nothing matches.
  for (const [typed, brands] of [
    ['alma', ['Alma Sur', '-Otra-']],
    ['otra', ['-Otra-']],
    ['Marca de mi tía', ['-Otra-']],
  ] as const) {
    await type('Buscar marca', typed);
    expect(found()).toEqual(brands);
  }
  await choose('-Otra-');
  expect(draft().brand).toMatchObject({ name: '-Otra-' });
});

test('no kind of product shows the lists of another one', async () => {
  await start('seller');
  await choose('Mujer', 'Ropa', 'Vestidos');
  await screen.findByRole('button', { name: 'Alma Sur' });
  await goBack();
  await goBack();
  // The answer for the next category is held back until `sendLate`, which leaves time to look at
  // the page while the store still has the lists of Vestidos.
  await sandbox.answerOnce('/subsubcategories/*', {
    body: { brands: [{ id: 1, name: 'Tranco' }], sizes: [], tags: [] },
    delay: HELD,
  });
  await goBack();
  await choose('Mujer', 'Calzado', 'Botas');
  screen.getByLabelText('Cargando');
  // `useKindLists` gives no answer while the lists belong to another category, so the old brand
  // must not show even for a moment.
  expect(screen.queryByRole('button', { name: 'Alma Sur' })).toBeNull();
  await sandbox.sendLate();
  await choose('Tranco', 'Usado');
  // The held answer has no sizes, so the size step says that it is empty.
  await screen.findByLabelText('Por acá no hay nada todavía');
});

test('a showroom sells its own brand, new, and tells its stock', async () => {
  await start('showroom');
  await describeLipstick('Abrilnorte');
  expect(draft().brand).toMatchObject({ name: 'Abrilnorte' });
  expect(screen.queryByLabelText('Sku')).toBeNull();
  await choose('CONTINUAR');
  // The selling price stays empty. The draft then gets the original price for both, which is the
  // '9000' expected below.
  await type('Precio original', '9000');
  await choose('CONTINUAR');
  await arrivesAt('SetStock');
  await type('Stock', '12');
  // Four digits are refused, and the field keeps the 12.
  await type('Stock', '1234');
  await type('Sku', 'AN-7');
  await choose('CONTINUAR');
  await arrivesAt('ReviewAndPublish');
  expect(draft()).toMatchObject({ sellingPrice: '9000', stock: 12, sku: '' });

  await backTo('WriteDescription');
  // Passing the price step again with its empty selling field must not change the price in the
  // draft.
  await choose('CONTINUAR', 'CONTINUAR');
  expect(screen.getByLabelText('Stock').props.value).toBe('12');
  expect(draft().sellingPrice).toBe('9000');
});

test("a reseller's garment belongs to the supplier whom she named last, or to nobody", async () => {
  await start('reseller');
  await describeLipstick();
  await pick('Seleccioná un vendedor', /^SOL/);
  await choose('CONTINUAR');
  await arrivesAt('SetPrice');
  expect(draft()).toMatchObject({ sku: 'SOL02', partnerRelation: { sku: 'SOL' } });
  await type('Precio original', '2000');
  await type('Precio de venta', '1000');
  // The commission takes 25% and the supplier 50%, so 250 of 1000 are left.
  expect(screen.getAllByText('250')).toHaveLength(2);
  await goBack();
  await goTo('SetPrice');
  // The relation is still known when the step opens again, otherwise the supplier's part would be
  // missing from the sum.
  expect(screen.getAllByText('250')).toHaveLength(2);

  await backTo('ColorSelection');
  await colour('Rojo');
  await choose('CONTINUAR');
  // Choosing the colour again and continuing keeps the supplier and the SKU.
  expect(draft()).toMatchObject({ sku: 'SOL02', partnerRelation: { sku: 'SOL' } });
  await goBack();
  await pick('Seleccioná un vendedor', /^LARA/);
  // With this supplier she can't continue until she ticks "Publicar sin SKU" and confirms it. That
  // also removes the earlier relation from the draft, not just its SKU.
  expect(screen.getByRole('button', { name: 'CONTINUAR' })).toBeDisabled();
  await press('Publicar sin SKU', 'checkbox');
  await choose('CONTINUAR', 'Continuar');
  await arrivesAt('SetPrice');
  expect(draft()).toMatchObject({ sku: '', partnerRelation: null });
});
