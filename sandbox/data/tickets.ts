import type { TicketRecord } from '../../src/base/records/support';
import { stamp } from '../core/clock';
import type { User } from './users';

export interface Ticket {
  id: number;
  requester: User;
  status: TicketRecord['status'];
  subject: string;
  /** Code of the reason. */
  option: string;
  /** Number of the order it is about. */
  order: string | null;
  updated: Date;
}

export const ticketRecord = ({
  id,
  requester,
  status,
  subject,
  option,
  order,
  updated,
}: Ticket): TicketRecord => ({
  id,
  status,
  subject,
  updated_at: stamp(updated),
  requester_id: requester.id,
  fields: [
    { name: 'order', value: order },
    { name: 'option', value: option },
  ],
});
