import type { Id } from '../base/address';
import type {
  PartnerNoticeRecord,
  PartnerRelationRecord,
  PartnerSide,
  ResellerMonthSaleRecord,
} from '../base/records/partner';

/** The pages about the programme, and the requests to join it. */
type EntryRoutes = {
  /**
   * Opens the page for the member's stage in the programme. With `backToHome` the back
   * arrow of that page may lead to the home page.
   */
  ZarEduExternalRouterScreen:
    { screen: 'ZarEduExternalRouterScreen'; params?: { backToHome?: boolean } } | undefined;
  PartnerLandingWebViewScreen: undefined;
  ResellerHowTo: undefined;
  /** For members who look for a reseller: how it works, and the form. */
  ResellerRequestScreen: undefined;
  ResellerRequestFormScreen: undefined;
  /** For members who want to be resellers: how it works, and the form. */
  ResellerReceiverRequestScreen: undefined;
  ResellerReceiverRequestFormScreen: undefined;
  /** Shown after both forms. */
  ResellerFinishScreen: { isSupplier: boolean };
};

/** The training of new resellers. */
type TrainingRoutes = {
  /** `evaluation`: true if the request was accepted and the videos come next, false while it is under review. */
  ResellerTrainingScreen: { evaluation: boolean };
  ResellerEvaluationScreen: undefined;
  ResellerEvaluationResultScreen: undefined;
  /** The videos of the training, to watch them again. */
  ResellerTrainingVideos: undefined;
};

/**
 * Which list the panel shows. All flags have to be given, because `navigate`
 * merges them into the params of an open panel.
 */
interface ResellerList {
  initActive: boolean;
  initPending: boolean;
  initFinished: boolean;
}
/** The same for the supplier's panel. Without flags it keeps the chosen list. */
type SupplierList =
  { initActive: boolean; initFinished: boolean } | { initActive?: undefined; initFinished?: undefined };

type PanelRoutes = {
  ResellerPanelScreen: ResellerList & {
    backToHome?: boolean;
    type?: 'suppliers' | 'metrics' | 'profile' | 'sales';
    /** The id of the membership whose sales are shown. */
    supplier?: Id;
  };
  SupplierPanelScreen: (SupplierList & { backToHome?: boolean }) | undefined;
  SupplierInfoScreen: { relation: PartnerRelationRecord };
  ResellerSaleDetailsScreen: { sale: ResellerMonthSaleRecord };
};

/** The pages for the two sides of an agreement. `type` and `userType` say on which side the signed-in user is. */
type AgreementRoutes = {
  PartnerChatScreen: { relation: PartnerRelationRecord; type: PartnerSide };
  PartnerContractScreen: { relation: PartnerRelationRecord; userType: PartnerSide };
  ContractSignScreen: { relation: PartnerRelationRecord; type: PartnerSide };
  /** With `dispatchNotice` the supplier reports an agreed delivery, otherwise she proposes a new one. */
  PartnerGarmentSupplyScreen: {
    relation: PartnerRelationRecord;
    dispatchNotice: boolean;
    lastPartnerNotice?: PartnerNoticeRecord;
  };
  ResellerProposalScreen: { relation: PartnerRelationRecord; notice: PartnerNoticeRecord };
  /** `supplier` is the whole agreement that waits for the reseller's approval, not only the supplier. */
  SupplierRequestScreen: { supplier: PartnerRelationRecord };
};

/** Ending an agreement, or leaving the programme. `expired`: the three months of the agreement are over. */
type LeavingRoutes = {
  SupplierResignScreen: { relation?: PartnerRelationRecord; expired?: boolean; isDropout?: boolean };
  ResellerResignScreen:
    | { type: 'dropout' }
    | { type: 'reject'; relation: PartnerRelationRecord }
    | { type: 'end'; relation: PartnerRelationRecord; expired: boolean };
};

/** The programme of resellers and suppliers. */
export type PartnerRoutes = EntryRoutes & TrainingRoutes & PanelRoutes & AgreementRoutes & LeavingRoutes;
