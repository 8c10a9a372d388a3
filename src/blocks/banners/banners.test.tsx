/*
 * Covers the banners on three levels: the choice as a plain function, `TextBanner` with a real
 * store, and the layout of `MarqueeStrip`. Navigation and the opening of outside links are mocked,
 * so the tests can tell which of the three ways a link took. The long test in the middle is one
 * sequence, in which the order of loads and page changes matters.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { Provider } from 'react-redux';
import type { UserRecord } from '~/base/records/account';
import type { BannerRecord } from '~/base/records/home';
import { openNew, openOver } from '~/navigation/navigation';
import { openUrl } from '~/platform/openUrl';
import { userDetails } from '~/state/auth/accountFamilies';
import { getBanners } from '~/state/home/families';
import { configureStore } from '~/state/store';
import { withSandbox } from '~/testing/sandbox';
import { chooseBanner } from './chooseBanner';
import { MarqueeStrip } from './MarqueeStrip';
import { TextBanner } from './TextBanner';

// Only the two functions that open pages are replaced, the rest of the module stays real.
jest.mock('~/navigation/navigation', () => ({
  ...jest.requireActual('~/navigation/navigation'),
  openNew: jest.fn(),
  openOver: jest.fn(),
}));
jest.mock('~/platform/openUrl', () => ({ openUrl: jest.fn() }));

withSandbox();

/**
 * By default a text banner for everybody in the store location, so each case names only what
 * differs.
 */
const banner = (message: string, special: Partial<BannerRecord> = {}): BannerRecord => ({
  id: 1,
  type: 'TextBanner',
  location: 'STORE_LOCATIONS',
  message,
  priority: 1,
  sellers: [],
  user_types: [],
  ...special,
});
const live = (special?: Partial<BannerRecord>) =>
  banner('live', { location: 'LIVE_GENERAL_LOCATIONS', ...special });
const showrooms = (message: string, priority: number) =>
  banner(message, { priority, user_types: ['ROLE_SHOWROOM'] });

const forAll = [banner('second', { priority: 2 }), banner('first', { priority: 7 })];
/**
 * The targeted banners have priorities 7 and 2, and the lowest wins, so 'hers' is expected. Users
 * who aren't targeted get the highest of `forAll`, which is 'first' with 7.
 */
const forSome = [showrooms('last', 7), showrooms('hers', 2), ...forAll];
const guest = {};
const showroom = { id: 5, type: 'ROLE_SHOWROOM' };

test.each<[string, BannerRecord[], { user: object; liveEnabled?: boolean }, string | undefined]>([
  ['the banner for everybody with the highest priority', forAll, { user: showroom }, 'first'],
  ['the banner for her kind of closet with the lowest priority', forSome, { user: showroom }, 'hers'],
  ['no banner for other users', forSome, { user: { id: 6, type: null } }, 'first'],
  ['nothing if all banners are for other users', [showrooms('theirs', 1)], { user: guest }, undefined],
  ['the banner for her alone', [...forAll, banner('me', { sellers: [5] })], { user: showroom }, 'me'],
  ['the live banner before its own', [...forAll, live()], { user: guest, liveEnabled: true }, 'live'],
  ['the live banner only with liveEnabled', [...forAll, live()], { user: guest }, 'first'],
  [
    'its own banner if the live one is for other users',
    [...forAll, live({ sellers: [9] })],
    { user: showroom, liveEnabled: true },
    'first',
  ],
  ['no banner with a picture', [banner('picture', { type: 'ImageBanner' })], { user: guest }, undefined],
])('a place shows %s', (_, banners, how, message) => {
  expect(chooseBanner(banners, { location: 'STORE_LOCATIONS', ...how })?.message).toBe(message);
});

test('the first page with a banner loads all banners', async () => {
  render(
    <Provider store={configureStore()}>
      <TextBanner location="SELLING_LOCATIONS" />
    </Provider>,
  );
  // The store starts without banners, so this text can appear only after the effect has requested
  // them.
  await screen.findByText('Con luz de día tus fotos venden el doble');
});

test('a banner stays the same while page and user do, and its link opens inside or outside of the app', () => {
  process.env.EXPO_PUBLIC_BASE_URL = 'https://zof.test/';
  // The help centre may be a part of the web site.
  process.env.EXPO_PUBLIC_ZEN_DESK_URL = 'https://zof.test';
  const store = configureStore();
  const load = (...banners: BannerRecord[]) => act(() => void store.dispatch(getBanners.done({ banners })));
  const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  // A new `key` makes React mount a new `TextBanner` without the kept banner, as if the page was
  // opened again.
  const page = (key: number) => (
    <Provider store={store}>
      <TextBanner key={key} location="STORE_LOCATIONS" />
    </Provider>
  );
  load(banner('Cuotas', { url: 'https://zof.test/mis-favoritos' }));
  render(page(1));
  // Arrives while page 1 is open, which has to go on showing 'Cuotas'.
  load(banner('Feria', { url: 'https://feria.test/' }));
  tap('Cuotas');
  // The link belongs to the web site, so it goes to the router, which sends a guest to the login.
  expect(openOver).toHaveBeenCalledWith('Auth', { screen: 'LoginOrRegister' });
  expect(openUrl).not.toHaveBeenCalled();

  screen.rerender(page(2));
  tap('Feria');
  expect(openUrl).toHaveBeenCalledWith('https://feria.test/');
  // Still the one call from 'Cuotas', so the outside link didn't reach the router too.
  expect(openOver).toHaveBeenCalledTimes(1);

  screen.rerender(page(3));
  const article = 'https://zof.test/hc/es/articles/7';
  load(banner('Cambios', { url: article }));
  // Page 3 was mounted before this load and keeps 'Feria'. Only a new page picks up 'Cambios'.
  screen.rerender(page(4));
  tap('Cambios');
  // The article's address begins like the web site's too, so this holds only as long as
  // `useOpenLink` tests for the help centre first.
  expect(openNew).toHaveBeenCalledWith('Help', { uri: article });
  expect(openOver).toHaveBeenCalledTimes(1);

  load(banner('Feria'), banner('Para Ana', { sellers: [7] }));
  expect(screen.queryByText('Para Ana')).toBeNull();
  // The new id makes the kept banner void, so the choice is made again without a new page, and the
  // banner for seller 7 wins over the one for everybody.
  act(() => void store.dispatch(userDetails.done({ userDetails: { id: 7 } as UserRecord })));
  screen.getByText('Para Ana');
});

// The strip renders 2 * (repeats + 1) copies. A text wider than the screen has 1 repeat, which
// gives 4. At a third of the width it takes 3 to fill the screen, which gives 8.
test.each([
  ['wider than the screen', 2, 4],
  ['a third of it', 1 / 3, 8],
])('a running text %s fills the screen at any moment', (_, share, copies) => {
  render(<MarqueeStrip banner={banner('Envío gratis')} />);
  // All copies but the first are hidden from screen readers, and the query skips them by default.
  const texts = () => screen.getAllByText('Envío gratis', { includeHiddenElements: true });
  const { width } = Dimensions.get('window');
  // Nothing is measured in a test, so the width is reported by hand, to the first copy, the only
  // one that listens.
  fireEvent(texts()[0]!, 'layout', { nativeEvent: { layout: { width: width * share } } });
  expect(texts()).toHaveLength(copies);
  // A screen reader reads it once.
  expect(screen.getAllByText('Envío gratis')).toHaveLength(1);
});
