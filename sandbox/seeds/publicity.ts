/*
 * Fills the list of banners: pictures, one marquee and texts for several places of the app. Both
 * helpers end in one push, where the fields given last replace the defaults. The texts that share
 * a location differ in priority, in the roles they are for or in the seller they name, so that
 * choosing between them can be tried. The account "seller" must exist by then, because one banner
 * needs its id.
 */
import type { BannerRecord } from '~/base/records/home';
import { HERE } from '../core/answer';
import { freeShipping } from '../data/campaigns';
import type { Market } from '../data/model';
import { pesos } from '../data/notifications';
import { bannerPicture } from '../data/photos';
import { account } from './people';

/**
 * The names depend on the order of freeShipping: its first entry has to be the one for branches,
 * the second the one for homes.
 */
const [toBranch, toHome] = freeShipping.map(
  ({ description, order_min_cost }) => `Envío gratis ${description} desde ${pesos(order_min_cost)}`,
);

export function addBanners(market: Market) {
  // Empty sellers and user_types mean that the banner names nobody in particular. special comes
  // after priority and can replace it.
  const add = (type: BannerRecord['type'], priority: number, special: Partial<BannerRecord>) =>
    market.banners.push({ id: market.newId(), type, priority, sellers: [], user_types: [], ...special });
  // Texts get priority 1 unless special has another: the one with toHome ends up with 5.
  const text = (location: BannerRecord['location'], message: string, special: Partial<BannerRecord> = {}) =>
    add('TextBanner', 1, { location, message, ...special });

  add('ImageBanner', 3, {
    media: {
      original: bannerPicture(
        ['dress', 'handbag', 'womans-boot'],
        'c8737f',
        'Renová tu placard|sin gastar de más',
      ),
    },
    url: `${HERE}/productos?sort=new`,
  });
  add('ImageBanner', 2, {
    media: {
      original: bannerPicture(['coat', 'scarf', 'sweater'], '5f7f8c', 'Llegó el frío:|abrigos con historia'),
    },
    url: `${HERE}/productos/mujer/ropa/tapados`,
  });
  add('ImageBanner', 1, {
    media: {
      original: bannerPicture(['sweater', 't-shirt', 'running-shoe'], '8a9a5b', 'Vendé lo que|ya no usás'),
    },
    url: `${HERE}/vender`,
  });
  // The one picture without a url, for a banner that leads nowhere.
  add('ImageBanner', 0, {
    media: {
      original: bannerPicture(['jeans', 't-shirt', 'scarf'], '6c8ea4', 'Cada prenda usada|ahorra agua'),
    },
  });
  add('MarqueeBanner', 1, { message: `${toBranch} · Hasta 3 cuotas sin interés` });

  // This one is only for some users, because the app shows it instead of the banners of the shop.
  text('LIVE_GENERAL_LOCATIONS', 'Hoy a las 20, feria en vivo', {
    user_types: ['ROLE_PREMIUM'],
    url: `${HERE}/live`,
  });
  text('STORE_LOCATIONS', '3 cuotas sin interés todos los jueves');
  // Among the texts for this location that name no role, this has the highest priority, 5 against
  // 1.
  text('STORE_LOCATIONS', toHome!, {
    priority: 5,
    url: `${HERE}/como-funciona`,
  });
  text('STORE_LOCATIONS', 'Tu regalo de la semana: retiro sin cargo en nuestra oficina', {
    user_types: ['ROLE_VIP', 'ROLE_CELEBRITY'],
    priority: 2,
    url: 'https://example.com/regalo',
  });
  // ROLE_CELEBRITY is also in the banner before, so for that role priorities 7 and 2 meet, besides
  // the 5 and 1 of the general ones.
  text('STORE_LOCATIONS', 'Mostranos tu look en las redes', { user_types: ['ROLE_CELEBRITY'], priority: 7 });
  text('BUYER_LOCATIONS', 'Tenés 48 horas para pedir un cambio', {
    url: `${HERE}/hc/es/articles/360056557151`,
  });
  text('SELLER_LOCATIONS', 'Esta semana pagás 5% menos de comisión');
  // Limited by the id of one account, while the next one is limited by role and the one before by
  // nothing.
  text('SELLER_LOCATIONS', 'Carla, ya casi sos Premium! Te faltan 3 ventas', {
    sellers: [account(market, 'seller').id],
    url: `${HERE}/mis-ventas`,
  });
  text('SELLER_LOCATIONS', 'Showrooms: cargá tu nueva temporada y salís en la home', {
    user_types: ['ROLE_SHOWROOM'],
  });
  text('SELLING_LOCATIONS', 'Con luz de día tus fotos venden el doble', { url: 'https://example.com/fotos' });
  text('LOGIN_LOCATIONS', 'Registrate y te regalamos $3.000 para tu primera compra');
}
