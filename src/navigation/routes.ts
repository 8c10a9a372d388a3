import type { BuyRoutes, ListingRoutes, ProductRoutes } from './catalogue';
import type { CheckoutRoutes } from './checkout';
import type { Open } from './later';
import type { SignInRoutes } from './signIn';

type Inside<Held> = { [Name in keyof Held]: { screen: Name; params?: Held[Name] } }[keyof Held];

/** The tab bar and what it opens first. */
export type TabRoutes = Open<'Vender' | 'Notificaciones' | 'Perfil'> & {
  Home: undefined;
  Comprar: Inside<BuyRoutes> | undefined;
};

export type CatalogueRoutes = ListingRoutes & ProductRoutes & Open<'Alerts'>;

/** The steps after a registration. */
export type WelcomeRoutes = Open<
  | 'ProfilePhoto'
  | 'SelectSize'
  | 'Brands'
  | 'FollowClosets'
  | 'SocialNetwork'
  | 'FacebookPages'
  | 'Rewards'
  | 'PersonalSetup'
>;

export type OrderRoutes = Open<
  | 'Sales'
  | 'SaleDetail'
  | 'SaleDownloadLabel'
  | 'SalesCarriers'
  | 'SalesCarrierMap'
  | 'SalesCancelOrder'
  | 'OrderTracking'
  | 'Review'
  | 'OrderChat'
  | 'MyPurchases'
  | 'PurchaseDetail'
  | 'PurchaseGroupDetail'
  | 'PaymentDataTransfer'
  | 'PaymentDataRapipago'
  | 'PurchaseReview'
  | 'RequestChange'
  | 'RequestChangeReason'
  | 'RequestChangePrint'
>;

export type SellingRoutes = Open<
  | 'ImageSelection'
  | 'ImageEdition'
  | 'CategorySelection'
  | 'SubCategorySelection'
  | 'SubSubCategorySelection'
  | 'BrandSelection'
  | 'ConditionSelection'
  | 'SizeSelection'
  | 'WriteDescription'
  | 'TagsSelection'
  | 'ColorSelection'
  | 'SetPrice'
  | 'SetStock'
  | 'ReviewAndPublish'
  | 'Finalize'
  | 'EditProduct'
  | 'EditProductImage'
  | 'EditProductBrand'
  | 'EditProductCondition'
  | 'EditProductSize'
  | 'EditProductDescription'
  | 'EditProductPrice'
  | 'EditProductColor'
  | 'EditProductTags'
  | 'EditProductSku'
  | 'MyProducts'
  | 'Offer'
  | 'Promotions'
  | 'SchedulePromotion'
  | 'PendingEditionScreen'
>;

export type AccountRoutes = Open<
  | 'ClosetDetailScreen'
  | 'ClosetInfo'
  | 'ClosetProductFilterBy'
  | 'Social'
  | 'Comprando'
  | 'Vendiendo'
  | 'editInfo'
  | 'profileInfo'
  | 'profileSizesBrands'
  | 'profilePicture'
  | 'Settings'
  | 'ShippingMethods'
  | 'CarrierDetails'
  | 'CarrierLocations'
  | 'PaymentMethods'
  | 'Countries'
  | 'Bills'
  | 'MyAccount'
  | 'MyAccountRecords'
>;

export type SupportRoutes = Open<
  | 'MessageThreadScreen'
  | 'MessageScreen'
  | 'MyRequests'
  | 'RequestConversation'
  | 'NewRequest'
  | 'HelpMainMenu'
  | 'Help'
  | 'HowItWorks'
  | 'HowToBuy'
  | 'HowToSell'
  | 'TermsAndConditions'
  | 'Politics'
  | 'ConsumerDefense'
  | 'OnLiveScreen'
>;

export type PartnerRoutes = Open<
  | 'PartnerLandingWebViewScreen'
  | 'ResellerHowTo'
  | 'ResellerRequestScreen'
  | 'ResellerReceiverRequestScreen'
  | 'ResellerRequestFormScreen'
  | 'ResellerReceiverRequestFormScreen'
  | 'ResellerFinishScreen'
  | 'SupplierPanelScreen'
  | 'PartnerChatScreen'
  | 'SupplierResignScreen'
  | 'PartnerGarmentSupplyScreen'
  | 'ResellerPanelScreen'
  | 'PartnerContractScreen'
  | 'SupplierRequestScreen'
  | 'ContractSignScreen'
  | 'ResellerResignScreen'
  | 'ResellerProposalScreen'
  | 'ResellerTrainingScreen'
  | 'ResellerEvaluationScreen'
  | 'ResellerEvaluationResultScreen'
  | 'SupplierInfoScreen'
  | 'ZarEduExternalRouterScreen'
  | 'ResellerSaleDetailsScreen'
  | 'ResellerTrainingVideos'
>;

/** Every screen that a name leads to. */
export type ScreenRoutes = TabRoutes &
  CatalogueRoutes &
  SignInRoutes &
  WelcomeRoutes &
  CheckoutRoutes &
  OrderRoutes &
  SellingRoutes &
  AccountRoutes &
  SupportRoutes &
  PartnerRoutes & { Offline: undefined };

/** The Buy tab is a navigator of its own. */
export type ScreenName = Exclude<keyof ScreenRoutes, 'Comprar'>;

/** The navigators that are routes themselves: what they hold is reached by its own name too. */
export type NavigatorRoutes = Open<'App' | 'Root' | 'Sell'> & {
  Auth: Inside<SignInRoutes & WelcomeRoutes> | undefined;
};

export type Routes = ScreenRoutes & NavigatorRoutes;
export type RouteName = keyof Routes;

/** Loads a screen when it is first opened. */
export type ScreenLoader = () => { default: React.ComponentType<never> };
export type Screens<Names extends string> = Record<Names, ScreenLoader>;
