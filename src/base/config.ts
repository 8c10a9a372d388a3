import { pageOrigin } from '../platform/page';

/**
 * What was fixed when the app was built. Expo writes each setting into the build, so each stands here by its full
 * name. In a browser the server is where the page came from, unless a setting says otherwise.
 */
export const AppConfig = {
  get API(): string {
    return process.env.EXPO_PUBLIC_API || `${pageOrigin()}/api`;
  },
  get baseURL(): string {
    return process.env.EXPO_PUBLIC_BASE_URL || `${pageOrigin()}/`;
  },
  get zenDeskURL(): string {
    return process.env.EXPO_PUBLIC_ZEN_DESK_URL || pageOrigin();
  },
  /** The article behind the button for who regrets a purchase. */
  get regretArticleURL(): string {
    const usual = this.SANDBOX ? `${this.zenDeskURL}/hc/es/articles/4731504442253` : '';
    return process.env.EXPO_PUBLIC_REGRET_ARTICLE_URL || usual;
  },
  /** Goes with the previews of tickets' files, and with nothing else. Every copy of the app holds it. */
  get helpDeskThumbnailCredential(): string {
    const usual = this.SANDBOX ? `Basic ${'sandbox+'.repeat(10)}` : '';
    return process.env.EXPO_PUBLIC_HELP_DESK_THUMBNAIL_CREDENTIAL || usual;
  },
  /** Where the messenger of the live chat comes from, and how it knows whose it is. */
  get liveChatAssetsURL(): string {
    return process.env.EXPO_PUBLIC_LIVE_CHAT_ASSETS_URL || (this.SANDBOX ? `${this.baseURL}messenger/` : '');
  },
  liveChatWidgetKey: process.env.EXPO_PUBLIC_LIVE_CHAT_WIDGET_KEY || '00000000-0000-4000-8000-000000000000',
  /** Where the state tells people their tax id. */
  taxIdHelpURL:
    process.env.EXPO_PUBLIC_TAX_ID_HELP_URL || 'https://www.argentina.gob.ar/obtener-constancia-de-cuil',
  /** Where the national postal carrier tells people their postal code. */
  postalCodeHelpURL:
    process.env.EXPO_PUBLIC_POSTAL_CODE_HELP_URL || 'https://www.correoargentino.com.ar/formularios/cpa',
  /** Where the tax agency tells sellers why VAT is withheld from a sale. */
  vatHelpURL: process.env.EXPO_PUBLIC_VAT_HELP_URL || 'https://www.afip.gob.ar/iva/',
  /** Where the payment gateway tells people how they are paid safely. */
  payoutHelpURL: process.env.EXPO_PUBLIC_PAYOUT_HELP_URL || 'https://www.mercadopago.com.ar/ayuda',
  /** Where buyers who fetched a purchase at the office take an exchange. */
  officeReturnAddress:
    process.env.EXPO_PUBLIC_OFFICE_RETURN_ADDRESS || 'Honduras 4762, piso 1, Palermo, Ciudad de Buenos Aires',
  UUID_NAMESPACE: process.env.EXPO_PUBLIC_UUID_NAMESPACE || '6f0a4a0e-5d0c-4f0e-9a57-3b1c2d7e8f90',
  ADJUST_TOKEN: process.env.EXPO_PUBLIC_ADJUST_TOKEN || '',
  GOOGLE_WEB_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || '',
  /** The build talks to a sandbox: the page of the kit is there, and the browser notes what a phone would do. */
  SANDBOX: Boolean(process.env.EXPO_PUBLIC_SANDBOX),

  iOS: process.env.EXPO_PUBLIC_IOS_STORE || 'https://apps.apple.com/ar/app/id0000000000',
  Android:
    process.env.EXPO_PUBLIC_ANDROID_STORE || 'https://play.google.com/store/apps/details?id=ar.zof.app&hl=es',
  /** The app of the other country. */
  iOSChile: process.env.EXPO_PUBLIC_IOS_STORE_CHILE || 'https://apps.apple.com/cl/app/id0000000001',
  AndroidChile:
    process.env.EXPO_PUBLIC_ANDROID_STORE_CHILE ||
    'https://play.google.com/store/apps/details?id=cl.zof.app&hl=es',

  /** The page on which the gateway is paid. A sandbox has one of its own. */
  get mpWebViewURL(): string {
    const usual = this.SANDBOX
      ? `${this.baseURL}gateway/checkout?pref_id=`
      : 'https://www.mercadopago.com.ar/checkout/v1/redirect?pref_id=';
    return process.env.EXPO_PUBLIC_MP_WEB_VIEW_URL || usual;
  },

  /** Where transfers go. An account of zeros takes no money. */
  bankName: process.env.EXPO_PUBLIC_BANK_NAME || 'Banco de prueba',
  bankHolder: process.env.EXPO_PUBLIC_BANK_HOLDER || 'MOLBRANI S.A',
  bankTaxId: process.env.EXPO_PUBLIC_BANK_TAX_ID || '30000000007',
  bankAlias: process.env.EXPO_PUBLIC_BANK_ALIAS || 'MOLBRANI',
  bankAccount: process.env.EXPO_PUBLIC_BANK_ACCOUNT || '0000000000000000000000',
  /** The payee at the counters of Rapipago, and where these are. */
  cashCompany: process.env.EXPO_PUBLIC_CASH_COMPANY || 'Molbrani',
  cashBranchesURL: process.env.EXPO_PUBLIC_CASH_BRANCHES_URL || 'https://www.rapipago.com.ar/',

  /** The pictures of the programme of resellers and suppliers, its video, and its page on the web site. */
  get partnerMediaURL(): string {
    return process.env.EXPO_PUBLIC_PARTNER_MEDIA_URL || `${this.baseURL}media/`;
  },
  partnerHowToVideoId: process.env.EXPO_PUBLIC_PARTNER_HOW_TO_VIDEO_ID || 'zaredu-como-funciona',
  get partnerLandingURL(): string {
    return process.env.EXPO_PUBLIC_PARTNER_LANDING_URL || `${this.baseURL}zar-edu`;
  },
  /** What draws the player of the video service. A sandbox has one of its own. */
  get videoPlayerURL(): string {
    const usual = this.SANDBOX ? `${this.baseURL}media/player.js` : 'https://www.youtube.com/iframe_api';
    return process.env.EXPO_PUBLIC_VIDEO_PLAYER_URL || usual;
  },

  womenCatId: '0b6f3c1e-7a52-4f3e-8d11-1f0c5a9e2b01',
  clothesCatId: '0b6f3c1e-7a52-4f3e-8d11-1f0c5a9e2b02',
  footwearCatId: '0b6f3c1e-7a52-4f3e-8d11-1f0c5a9e2b03',
  bootsCatId: '0b6f3c1e-7a52-4f3e-8d11-1f0c5a9e2b04',
  flopsCatId: '0b6f3c1e-7a52-4f3e-8d11-1f0c5a9e2b05',
  shoesCatId: '0b6f3c1e-7a52-4f3e-8d11-1f0c5a9e2b06',
  jacketsCatId: '0b6f3c1e-7a52-4f3e-8d11-1f0c5a9e2b07',
  skirtsCatId: '0b6f3c1e-7a52-4f3e-8d11-1f0c5a9e2b08',
  coatsCatId: '0b6f3c1e-7a52-4f3e-8d11-1f0c5a9e2b09',
  shortsCatId: '0b6f3c1e-7a52-4f3e-8d11-1f0c5a9e2b10',
  sweatersCatId: '0b6f3c1e-7a52-4f3e-8d11-1f0c5a9e2b11',
  dressesCatId: '0b6f3c1e-7a52-4f3e-8d11-1f0c5a9e2b12',
};
