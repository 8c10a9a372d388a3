import type { KeyboardTypeOptions } from 'react-native';
import type { Motives, PartnerMotiveLists, PartnerRelationRecord } from '~/base/records/partner';
import { ask } from '~/state/core/ask';
import type { AnyRequest } from '~/state/core/request';
import { readRelations } from '~/state/partner/now';
import { partnerService, type Farewell } from '~/state/partner/service';

/** The member who leaves, and her agreement. */
export interface Bond {
  /** The id of her membership. */
  partner: number;
  /** Undefined if she leaves the programme without an agreement. */
  relation?: PartnerRelationRecord;
  /** Whether the minimum term of the agreement is over. */
  expired?: boolean;
}

/** Whether the minimum term of the agreement isn't over. Then only the staff can end it. */
export const isInForce = ({ relation, expired }: Bond): boolean =>
  relation?.status === 'STATUS_SIGNED' && !expired;

/**
 * The agreement that keeps the member in the programme, because its minimum term isn't over. Null if there is none,
 * undefined if the request fails. If there are several, `relation` is preferred. The agreements are loaded again,
 * because those in the store may be out of date.
 */
export async function bindingOf({
  partner,
  relation,
}: Bond): Promise<PartnerRelationRecord | null | undefined> {
  const { body: signed } = await ask(
    () => partnerService.getPartnerRelations(partner, { status: ['STATUS_SIGNED'] }),
    readRelations,
  );
  const inForce = signed?.filter((one) => !one.contract_expired);
  return inForce && (inForce.find(({ id }) => id === relation?.id) ?? inForce[0] ?? null);
}

/** The content of the page that tells the result. */
export interface Result {
  title: string;
  text: string;
  onRead: () => void;
}

export interface Parting {
  request: AnyRequest;
  /** The result to show, or a function that opens the next page at once. */
  next: Result | (() => void);
  /**
   * Whether the staff decide about the request. It fails with the status 409 if they are already looking at another
   * one.
   */
  goesToStaff?: boolean;
}

/**
 * Prepares the request for one of the two buttons. Returns undefined if the app can't find out which request is
 * needed.
 */
export type Part = (bond: Bond, farewell: Farewell) => Parting | undefined | Promise<Parting | undefined>;

/** One way to leave: its texts, and the requests that it sends. */
export interface Way {
  title: string;
  question: string;
  reasonsOf: (lists: PartnerMotiveLists) => Motives;
  /** The text that asks for the member's opinion. */
  invitation: string;
  keyboard?: KeyboardTypeOptions;
  /** A question that the member answers before anything is sent. */
  confirmation?: {
    text: (reason: string) => string;
    no: string;
    yes: string;
    /** What `no` sends. Without it this button closes the page. */
    refuse?: Part;
  };
  accept: Part;
}
