import dayjs from '~/base/dayjs';
import { getOffsetDate } from '~/base/dates';
import type { PartnerRelationRecord } from '~/base/records/partner';

const DAYS_TO_CHAT = 7;
const DAYS_TO_ANSWER = 5;

type Ended = Pick<PartnerRelationRecord, 'date_finished' | 'date_ended'>;

/** When the chat of a finished agreement closes. */
export const chatCloses = ({ date_finished, date_ended }: Ended) =>
  getOffsetDate(date_finished || date_ended)?.add(DAYS_TO_CHAT, 'day');

/** Whether the supplier and the reseller can write to each other. */
export const isChatOpen = (relation: Pick<PartnerRelationRecord, 'status'> & Ended): boolean =>
  relation.status === 'STATUS_SIGNED' ||
  (relation.status === 'STATUS_FINISHED' && !!chatCloses(relation)?.isAfter(dayjs()));

/** Until when the reseller can accept the supplier. */
export const answerDue = ({ date_created }: Pick<PartnerRelationRecord, 'date_created'>) =>
  getOffsetDate(date_created)?.add(DAYS_TO_ANSWER, 'day');
