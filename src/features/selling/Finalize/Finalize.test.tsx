/*
 * Checks how the seller's roles decide the heading, the share button and the tab that opens
 * afterwards. The results of publishing and of loading the account are dispatched directly, so no
 * product is really sent.
 */
import { act, screen } from '@testing-library/react-native';
import type { PrivateStatsRecord } from '~/base/records/account';
import type { ProductRecord } from '~/base/records/product';
import { callStatus } from '~/state/auth/accountFamilies';
import { publish } from '~/state/sell/uploads';
import { arrivesAt, press, withScreen } from '~/testing/app';

const { enter, open, store } = withScreen('Finalize');

// The first row has both roles on purpose: it shows that premium wins over showroom.
test.each([
  [['ROLE_SHOWROOM', 'ROLE_PREMIUM'], 'BENEFICIO PREMIUM:', 'sellingProducts', true],
  [['ROLE_SHOWROOM'], 'BENEFICIO SHOWROOM:', 'pendingProducts', true],
  [[], 'FELICITACIONES', 'pendingProducts', false],
])(
  'a seller with the roles %j reads "%s", and finds it among her %s',
  async (roles, heading, tab, canShare) => {
    await enter('seller');
    const { sell } = store.getState();
    // Both results are in the store before the page opens. The id is needed as well as the roles,
    // because the share button is missing without it.
    act(() => {
      store.dispatch(
        publish.done({ sent: sell, publishedId: 7, product: {} as ProductRecord, lacksChanges: false }),
      );
      store.dispatch(callStatus.done({ statsPrivate: { roles } as unknown as PrivateStatsRecord }));
    });
    await open();
    screen.getByText(heading);
    // Uses a query that accepts no match, since a seller without roles must not see this button.
    expect(screen.queryAllByRole('button', { name: 'Compartir producto' })).toHaveLength(canShare ? 1 : 0);
    await press('Ir a mis productos');
    await arrivesAt('MyProducts');
    expect(store.getState().profile.activeTab).toBe(tab);
  },
);
