import type { KeyboardTypeOptions } from 'react-native';
import type { Motives, PartnerMotiveLists, PartnerRelationRecord } from '~/base/records/partner';
import { ask } from '~/state/core/ask';
import type { Request } from '~/state/core/request';
import { readRelations } from '~/state/partner/now';
import { partnerService, type Farewell } from '~/state/partner/service';

/** Who leaves, and what binds her. */
export interface Bond {
  /** Of her own membership. */
  partner: number;
  /** None: she leaves the programme without an agreement. */
  relation?: PartnerRelationRecord;
  /** It has held for as long as it must. */
  expired?: boolean;
}

/** Only the staff can end such an agreement. */
export const isInForce = ({ relation, expired }: Bond): boolean =>
  relation?.status === 'STATUS_SIGNED' && !expired;

/**
 * The agreement that keeps her in the programme: null without one, nothing when that can't be told. It is asked for at
 * this moment, whatever the panels show and whichever agreement she began at, which counts first.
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

/** The page that says what has come of it. */
export interface Result {
  title: string;
  text: string;
  onRead: () => void;
}

export interface Parting {
  request: Request;
  /** A result to read, or where it leads at once. */
  next: Result | (() => void);
  /** The staff may have a request of hers already. */
  goesToStaff?: boolean;
}

/** What one of the two answers does. Nothing, when it can't be told what has to be sent. */
export type Part = (bond: Bond, farewell: Farewell) => Parting | undefined | Promise<Parting | undefined>;

/** One way to part: its words, and what is sent. */
export interface Way {
  title: string;
  question: string;
  reasonsOf: (lists: PartnerMotiveLists) => Motives;
  /** Asks for her opinion. */
  invitation: string;
  keyboard?: KeyboardTypeOptions;
  /** Asked before anything is sent. */
  confirmation?: {
    text: (reason: string) => string;
    no: string;
    yes: string;
    /** Without it "no" leaves the page. */
    refuse?: Part;
  };
  accept: Part;
}
