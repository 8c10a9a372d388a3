import type { Id } from '../base/address';
import type {
  PartnerNoticeRecord,
  PartnerRelationRecord,
  PartnerSide,
  ResellerMonthSaleRecord,
} from '../base/records/partner';

/** What the programme is, and asking to be part of it. */
type EntryRoutes = {
  /** Leads each member to where she stands. The arrow of what it opens may lead home, not back. */
  ZarEduExternalRouterScreen:
    { screen: 'ZarEduExternalRouterScreen'; params?: { backToHome?: boolean } } | undefined;
  PartnerLandingWebViewScreen: undefined;
  ResellerHowTo: undefined;
  /** Asking for a reseller: how it works, and the form. */
  ResellerRequestScreen: undefined;
  ResellerRequestFormScreen: undefined;
  /** The same for who wants to be one. */
  ResellerReceiverRequestScreen: undefined;
  ResellerReceiverRequestFormScreen: undefined;
  /** After either request. */
  ResellerFinishScreen: { isSupplier: boolean };
};

/** On the way to be a reseller. */
type TrainingRoutes = {
  /** `evaluation`: accepted, the videos are next; else her request is under review. */
  ResellerTrainingScreen: { evaluation: boolean };
  ResellerEvaluationScreen: undefined;
  ResellerEvaluationResultScreen: undefined;
  /** The same videos, to watch them again. */
  ResellerTrainingVideos: undefined;
};

/** Which list the panel shows. All flags are given: on a panel that is open, new params are laid over the old ones. */
interface ResellerList {
  initActive: boolean;
  initPending: boolean;
  initFinished: boolean;
}
/** The same for a supplier. Without flags the list stays that was chosen. */
type SupplierList =
  { initActive: boolean; initFinished: boolean } | { initActive?: undefined; initFinished?: undefined };

type PanelRoutes = {
  ResellerPanelScreen: ResellerList & {
    backToHome?: boolean;
    type?: 'suppliers' | 'metrics' | 'profile' | 'sales';
    /** Whose sales are shown: the id of a membership. */
    supplier?: Id;
  };
  SupplierPanelScreen: (SupplierList & { backToHome?: boolean }) | undefined;
  SupplierInfoScreen: { relation: PartnerRelationRecord };
  ResellerSaleDetailsScreen: { sale: ResellerMonthSaleRecord };
};

/** What the two sides of an agreement do. `type` and `userType` say on which one the reader stands. */
type AgreementRoutes = {
  PartnerChatScreen: { relation: PartnerRelationRecord; type: PartnerSide };
  PartnerContractScreen: { relation: PartnerRelationRecord; userType: PartnerSide };
  ContractSignScreen: { relation: PartnerRelationRecord; type: PartnerSide };
  /** A delivery that was agreed on is reported with `dispatchNotice`, else a new one is proposed. */
  PartnerGarmentSupplyScreen: {
    relation: PartnerRelationRecord;
    dispatchNotice: boolean;
    lastPartnerNotice?: PartnerNoticeRecord;
  };
  ResellerProposalScreen: { relation: PartnerRelationRecord; notice: PartnerNoticeRecord };
  /** The whole agreement that waits for the reseller's approval, not the supplier alone. */
  SupplierRequestScreen: { supplier: PartnerRelationRecord };
};

/** Ending an agreement, or leaving the programme. `expired`: the agreement has held for its three months. */
type LeavingRoutes = {
  SupplierResignScreen: { relation?: PartnerRelationRecord; expired?: boolean; isDropout?: boolean };
  ResellerResignScreen:
    | { type: 'dropout' }
    | { type: 'reject'; relation: PartnerRelationRecord }
    | { type: 'end'; relation: PartnerRelationRecord; expired: boolean };
};

/** The programme of resellers and suppliers. */
export type PartnerRoutes = EntryRoutes & TrainingRoutes & PanelRoutes & AgreementRoutes & LeavingRoutes;
