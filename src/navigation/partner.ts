import type { Open } from './later';

/** The programme of resellers and suppliers. */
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
