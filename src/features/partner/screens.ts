/*
 * Maps the partner section's route names to functions that require the matching screen module.
 * Because `require` sits inside the function, this map can be imported without evaluating the
 * screens; a module runs when its function is first called and is cached afterwards. `satisfies`
 * checks the object against `PartnerRoutes` without widening its type, so a change to those routes
 * has to be made here too.
 */
import type { PartnerRoutes } from '~/navigation/partner';
import type { Screens } from '~/navigation/routes';

export const partnerScreens = {
  ZarEduExternalRouterScreen: () => require('./ZarEduExternalRouterScreen'),
  PartnerLandingWebViewScreen: () => require('./PartnerLandingWebViewScreen'),
  ResellerHowTo: () => require('./ResellerHowTo'),
  // This route and `ResellerReceiverRequestScreen` load the same `RequestIntro`, so a change there
  // reaches both, though their forms are separate modules.
  ResellerRequestScreen: () => require('./RequestIntro'),
  ResellerRequestFormScreen: () => require('./ResellerRequestFormScreen'),
  ResellerReceiverRequestScreen: () => require('./RequestIntro'),
  ResellerReceiverRequestFormScreen: () => require('./ResellerReceiverRequestFormScreen'),
  ResellerFinishScreen: () => require('./ResellerFinishScreen'),
  ResellerPanelScreen: () => require('./ResellerPanelScreen'),
  ResellerSaleDetailsScreen: () => require('./ResellerSaleDetailsScreen'),
  SupplierInfoScreen: () => require('./SupplierInfoScreen'),
  SupplierPanelScreen: () => require('./SupplierPanelScreen'),
  ContractSignScreen: () => require('./ContractSignScreen'),
  PartnerChatScreen: () => require('./PartnerChatScreen'),
  PartnerContractScreen: () => require('./PartnerContractScreen'),
  PartnerGarmentSupplyScreen: () => require('./PartnerGarmentSupplyScreen'),
  ResellerProposalScreen: () => require('./ResellerProposalScreen'),
  ResellerResignScreen: () => require('./ResellerResignScreen'),
  SupplierRequestScreen: () => require('./SupplierRequestScreen'),
  SupplierResignScreen: () => require('./SupplierResignScreen'),
  ResellerTrainingScreen: () => require('./ResellerTrainingScreen'),
  ResellerTrainingVideos: () => require('./ResellerTrainingVideos'),
  ResellerEvaluationScreen: () => require('./ResellerEvaluationScreen'),
  ResellerEvaluationResultScreen: () => require('./ResellerEvaluationResultScreen'),
} satisfies Screens<keyof PartnerRoutes>;
