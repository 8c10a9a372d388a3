import { pageOrigin } from '../platform/page';

/**
 * The settings of the build. Expo replaces `process.env.EXPO_PUBLIC_...` by its value only where the full
 * name is written, so no function can read them by name. In a browser the server is by default the one that
 * the page came from.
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
  /** The help article that the "Botón de arrepentimiento" opens, for buyers who want to undo a purchase. */
  get regretArticleURL(): string {
    const usual = this.SANDBOX ? `${this.zenDeskURL}/hc/es/articles/4731504442253` : '';
    return process.env.EXPO_PUBLIC_REGRET_ARTICLE_URL || usual;
  },
  /**
   * Sent only with requests for previews of tickets' files. It isn't secret, because every copy of the app
   * contains it.
   */
  get helpDeskThumbnailCredential(): string {
    const usual = this.SANDBOX ? `Basic ${'sandbox+'.repeat(10)}` : '';
    return process.env.EXPO_PUBLIC_HELP_DESK_THUMBNAIL_CREDENTIAL || usual;
  },
  /** The folder of the live chat's messenger script, and the key by which it knows our account. */
  get liveChatAssetsURL(): string {
    return process.env.EXPO_PUBLIC_LIVE_CHAT_ASSETS_URL || (this.SANDBOX ? `${this.baseURL}messenger/` : '');
  },
  liveChatWidgetKey: process.env.EXPO_PUBLIC_LIVE_CHAT_WIDGET_KEY || '00000000-0000-4000-8000-000000000000',
  /** A page of the state on which users find their tax id. */
  taxIdHelpURL:
    process.env.EXPO_PUBLIC_TAX_ID_HELP_URL || 'https://www.argentina.gob.ar/obtener-constancia-de-cuil',
  /** A page on which users find their postal code. */
  postalCodeHelpURL:
    process.env.EXPO_PUBLIC_POSTAL_CODE_HELP_URL || 'https://www.correoargentino.com.ar/formularios/cpa',
  /** A page of the tax agency that explains why VAT is withheld from a sale. */
  vatHelpURL: process.env.EXPO_PUBLIC_VAT_HELP_URL || 'https://www.afip.gob.ar/iva/',
  /** A page of the payment gateway that explains how payouts are protected. */
  payoutHelpURL: process.env.EXPO_PUBLIC_PAYOUT_HELP_URL || 'https://www.mercadopago.com.ar/ayuda',
  /** The office to which buyers bring an exchange if they collected the purchase at an office. */
  officeReturnAddress:
    process.env.EXPO_PUBLIC_OFFICE_RETURN_ADDRESS || 'Honduras 4762, piso 1, Palermo, Ciudad de Buenos Aires',
  UUID_NAMESPACE: process.env.EXPO_PUBLIC_UUID_NAMESPACE || '6f0a4a0e-5d0c-4f0e-9a57-3b1c2d7e8f90',
  ADJUST_TOKEN: process.env.EXPO_PUBLIC_ADJUST_TOKEN || '',
  GOOGLE_WEB_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || '',
  /**
   * The build talks to a sandbox. It then has the page `/_kit`, and the browser records what only a phone
   * could do, such as push messages.
   */
  SANDBOX: Boolean(process.env.EXPO_PUBLIC_SANDBOX),

  iOS: process.env.EXPO_PUBLIC_IOS_STORE || 'https://apps.apple.com/ar/app/id0000000000',
  Android:
    process.env.EXPO_PUBLIC_ANDROID_STORE || 'https://play.google.com/store/apps/details?id=ar.zof.app&hl=es',
  /** The app for Chile. */
  iOSChile: process.env.EXPO_PUBLIC_IOS_STORE_CHILE || 'https://apps.apple.com/cl/app/id0000000001',
  AndroidChile:
    process.env.EXPO_PUBLIC_ANDROID_STORE_CHILE ||
    'https://play.google.com/store/apps/details?id=cl.zof.app&hl=es',

  /** The gateway's payment page. A sandbox has its own. */
  get mpWebViewURL(): string {
    const usual = this.SANDBOX
      ? `${this.baseURL}gateway/checkout?pref_id=`
      : 'https://www.mercadopago.com.ar/checkout/v1/redirect?pref_id=';
    return process.env.EXPO_PUBLIC_MP_WEB_VIEW_URL || usual;
  },

  /**
   * The bank account for payments by transfer. The default account number doesn't exist, so that no money can
   * get lost.
   */
  bankName: process.env.EXPO_PUBLIC_BANK_NAME || 'Banco de prueba',
  bankHolder: process.env.EXPO_PUBLIC_BANK_HOLDER || 'MOLBRANI S.A',
  bankTaxId: process.env.EXPO_PUBLIC_BANK_TAX_ID || '30000000007',
  bankAlias: process.env.EXPO_PUBLIC_BANK_ALIAS || 'MOLBRANI',
  bankAccount: process.env.EXPO_PUBLIC_BANK_ACCOUNT || '0000000000000000000000',
  /** The company name that buyers tell at the counters of Rapipago, and a page that lists these. */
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
  /** The script of the video service's player. A sandbox has its own. */
  get videoPlayerURL(): string {
    const usual = this.SANDBOX ? `${this.baseURL}media/player.js` : 'https://www.youtube.com/iframe_api';
    return process.env.EXPO_PUBLIC_VIDEO_PLAYER_URL || usual;
  },
};
