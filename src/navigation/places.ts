import type { ScreenName, ScreenRoutes } from './routes';

/** The stack navigators. */
export type PageStack =
  /** The main stack, whose pages cover the tab bar. */
  | 'everyone'
  /** Also the main stack, but the pages are for members: links to them lead a guest to the sign-in first. */
  | 'own'
  /** As `own`, but the pages exist only while a user is signed in. */
  | 'members'
  /** As `members`, but without swiping back, because the user has just paid. */
  | 'confirmations'
  /** The stack of the Buy tab. */
  | 'buying'
  /** The stack of the route `Auth`. */
  | 'signingIn'
  /** The stack of the route `Sell`. */
  | 'publishing';
/** `ownTabs` are the tabs for members. */
export type Place = 'tabs' | 'ownTabs' | PageStack;

/** Where each screen is, and whether it is for members. A new route doesn't compile until it is in this table. */
const places: Record<keyof ScreenRoutes, Place | readonly Place[]> = {
  // the tab bar
  Home: 'tabs',
  Comprar: 'tabs',
  Vender: 'ownTabs',
  Notificaciones: 'ownTabs',
  Perfil: 'ownTabs',
  // everywhere
  // Also in the sign-in stack, as some others, so that it can open over a registration without closing it.
  Offline: ['everyone', 'signingIn'],
  LoginOrRegister: ['everyone', 'signingIn'],
  // guides
  HowItWorks: 'everyone',
  HowToBuy: 'everyone',
  HowToSell: 'everyone',
  // a product and what belongs to it
  ProductDetailScreen: 'everyone',
  ProtectedPurchase: 'everyone',
  ProductPaymentMethods: 'everyone',
  ShippingCost: 'everyone',
  ProductComments: 'everyone',
  BuyProducts: ['everyone', 'buying', 'publishing'],
  ProductFilterByBuy: 'everyone',
  // changing a published product
  EditProduct: 'own',
  EditProductImage: 'own',
  EditProductBrand: 'own',
  EditProductCondition: 'own',
  EditProductSize: 'own',
  EditProductDescription: 'own',
  EditProductPrice: 'own',
  EditProductColor: 'own',
  EditProductTags: 'own',
  EditProductSku: 'own',
  // closets and profiles
  ClosetDetailScreen: 'everyone',
  ClosetInfo: 'everyone',
  ClosetProductFilterBy: 'everyone',
  editInfo: 'own',
  profileSizesBrands: 'own',
  profilePicture: 'own',
  ShippingMethods: 'own',
  CarrierDetails: 'own',
  CarrierLocations: 'own',
  Countries: 'own',
  Bills: 'own',
  MessageThreadScreen: 'own',
  MessageScreen: 'own',
  Settings: 'own',
  profileInfo: 'own',
  Alerts: 'own',
  SchedulePromotion: 'own',
  Favourites: 'own',
  Social: 'own',
  Help: ['everyone', 'signingIn'],
  TermsAndConditions: ['everyone', 'signingIn'],
  Politics: 'everyone',
  OnLiveScreen: 'everyone',
  ConsumerDefense: 'everyone',
  PartnerLandingWebViewScreen: 'everyone',
  ResellerHowTo: 'everyone',
  ResellerRequestScreen: 'everyone',
  ResellerReceiverRequestScreen: 'everyone',
  // buying
  Comprando: 'members',
  MyPurchases: 'members',
  Offers: 'members',
  AlertClothes: 'members',
  // selling
  Vendiendo: 'members',
  MyProducts: 'members',
  Offer: 'members',
  Promotions: 'members',
  Sales: 'members',
  PaymentMethods: 'members',
  PendingEditionScreen: 'members',
  MyAccount: 'members',
  MyAccountRecords: 'members',
  // sales
  SaleDetail: 'members',
  SaleDownloadLabel: 'members',
  SalesCarriers: 'members',
  SalesCarrierMap: 'members',
  SalesCancelOrder: 'members',
  OrderTracking: 'members',
  Review: 'members',
  OrderChat: 'members',
  // purchases and exchanges
  PurchaseDetail: 'members',
  PurchaseGroupDetail: 'members',
  PaymentDataTransfer: 'members',
  PaymentDataRapipago: 'members',
  PurchaseReview: 'members',
  RequestChange: 'members',
  RequestChangeReason: 'members',
  RequestChangePrint: 'members',
  ImageSelection: ['members', 'publishing'],
  // cart and checkout
  CheckoutDetail: 'members',
  CartShippingMethodChange: 'members',
  CartShippingMethodOffice: 'members',
  CartShippingMethodCarrier: 'members',
  CartShippingMethodMap: 'members',
  CartShippingMethodAddAddress: 'members',
  Discount: 'members',
  CheckoutPaymentMethod: 'members',
  CheckoutPaymentMethodAccountCreditMP: 'members',
  CheckoutPaymentMethodAccountCreditMPWebView: 'members',
  CheckoutPaymentMethodAccountCreditMPPolling: 'members',
  CheckoutPaymentMethodCash: 'members',
  CheckoutPaymentMethodCreditCard: 'members',
  AddCreditCardScreen: 'members',
  AddCardWebView: 'members',
  InstallmentsScreen: 'members',
  CreditCardReviewScreen: 'members',
  SecurityCodeScreen: 'members',
  ShippingSelection: 'members',
  ShippingSummary: 'members',
  ShippingAddressList: 'members',
  CashMethod: 'members',
  PickupOptions: 'members',
  // help
  MyRequests: 'members',
  RequestConversation: 'members',
  NewRequest: 'members',
  HelpMainMenu: 'members',
  // resellers and suppliers
  ResellerRequestFormScreen: 'members',
  ResellerReceiverRequestFormScreen: 'members',
  ResellerFinishScreen: 'members',
  SupplierPanelScreen: 'members',
  PartnerChatScreen: 'members',
  SupplierResignScreen: 'members',
  PartnerGarmentSupplyScreen: 'members',
  ResellerPanelScreen: 'members',
  PartnerContractScreen: 'members',
  SupplierRequestScreen: 'members',
  ContractSignScreen: 'members',
  ResellerResignScreen: 'members',
  ResellerProposalScreen: 'members',
  ResellerTrainingScreen: 'members',
  ResellerEvaluationScreen: 'members',
  ResellerEvaluationResultScreen: 'members',
  SupplierInfoScreen: 'members',
  ZarEduExternalRouterScreen: 'members',
  ResellerSaleDetailsScreen: 'members',
  ResellerTrainingVideos: 'members',
  FavoritesFilterBy: 'members',
  // after a payment
  CheckoutPaymentMethodAccountCreditMPConfirm: 'confirmations',
  CheckoutPaymentMethodCreditCardConfirmation: 'confirmations',
  CheckoutPaymentMethodTransferConfirm: 'confirmations',
  CheckoutPaymentMethodTransferInReview: 'confirmations',
  CheckoutPaymentMethodTransfer: 'confirmations',
  // the Buy tab
  BuyScreen: 'buying',
  SubCategories: 'buying',
  SubSubCategories: 'buying',
  BuyClosets: ['buying', 'publishing'],
  ClosetFilterBy: ['buying', 'publishing'],
  ProductFilterBy: ['buying', 'publishing'],
  // signing in and registering
  Login: 'signingIn',
  RecoverPasswordEmail: 'signingIn',
  PinOptions: 'signingIn',
  PinRecover: 'signingIn',
  ResetPassword: 'signingIn',
  Register: 'signingIn',
  CreateAccount: 'signingIn',
  Validate: 'signingIn',
  ValidateEmail: 'signingIn',
  ValidatePhone: 'signingIn',
  PhoneRegister: 'signingIn',
  ProfilePhoto: 'signingIn',
  SelectSize: 'signingIn',
  Brands: 'signingIn',
  FollowClosets: 'signingIn',
  SocialNetwork: 'signingIn',
  FacebookPages: 'signingIn',
  Rewards: 'signingIn',
  PersonIdRegister: 'signingIn',
  PersonalSetup: 'signingIn',
  // publishing a product
  ImageEdition: 'publishing',
  CategorySelection: 'publishing',
  SubCategorySelection: 'publishing',
  SubSubCategorySelection: 'publishing',
  BrandSelection: 'publishing',
  ConditionSelection: 'publishing',
  SizeSelection: 'publishing',
  WriteDescription: 'publishing',
  TagsSelection: 'publishing',
  ColorSelection: 'publishing',
  SetPrice: 'publishing',
  SetStock: 'publishing',
  ReviewAndPublish: 'publishing',
  Finalize: 'publishing',
};

export const placesOf = (name: string): Place[] => [places[name as keyof ScreenRoutes] ?? []].flat();

export const pagesOf = (...stacks: PageStack[]): ScreenName[] =>
  (Object.keys(places) as ScreenName[]).filter((name) =>
    placesOf(name).some((place) => (stacks as Place[]).includes(place)),
  );

const everyones: Place[] = ['tabs', 'everyone', 'buying', 'signingIn'];
/** Whether a guest has to sign in before a link opens this page. */
export const isForMembers = (name: string): boolean =>
  placesOf(name).length > 0 && !placesOf(name).some((place) => everyones.includes(place));
