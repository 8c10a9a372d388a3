import { randomUUID } from 'node:crypto';
import type {
  TicketAttachment,
  TicketCommentRecord,
  TicketOption,
  TicketRecord,
} from '~/base/records/support';
import { HERE } from '../core/answer';
import { stamp } from '../core/clock';
import type { Upload } from '../core/fields';
import { refuse } from '../core/refuse';
import type { Market, Ticket, TicketComment, TicketFile, User } from './model';
import { tell } from './notifications';
import { keepUpload, productMedia } from './photos';

/**
 * The reasons to write to the help desk, each as group, code and label. A code with "-" is outdated and can't
 * be chosen.
 */
const reasons = `
Compras: compra_no_llega Mi compra no llega
Compras: compra_cambio Quiero hacer un cambio
Compras: compra_pago Tengo un problema con un pago
Ventas: venta_envio No sé cómo despachar mi venta
Ventas: venta_cobro Quiero cobrar mis ventas
Ventas: venta_publicacion Me rechazaron una publicación
Mi cuenta: cuenta_datos Quiero cambiar mis datos
Mi cuenta: -cuenta_facebook Entraba con otra red social
: otro Otra consulta
`;

export const ticketOptions = reasons
  .trim()
  .split('\n')
  .map((line): TicketOption => {
    const [, group, retired, value = '', name = ''] = /^([^:]*): (-?)(\w+) (.+)$/.exec(line) ?? [];
    return { name, value, group: group || null, selectable: !retired };
  });

/** The author id of all comments by the help desk's staff. */
const STAFF = 1;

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

const fileRecord = ({ id, type, photo, upload, hasThumbnail }: TicketFile): TicketAttachment => ({
  id,
  content_type: type,
  content_url: photo ? productMedia(photo).original : `${HERE}/uploads/${upload}`,
  thumbnails: photo && hasThumbnail ? [{ mapped_content_url: `${HERE}/help-desk/thumbnails/${photo}` }] : [],
});

export const ticketCommentRecord = ({ id, author, html, at, files }: TicketComment): TicketCommentRecord => ({
  id,
  author_id: author?.id ?? STAFF,
  html_body: html,
  created_at: at && stamp(at),
  attachments: files.map(fileRecord),
});

export function keepFile(market: Market, upload: Upload): TicketFile {
  const { type } = upload;
  const id = market.newId();
  if (type.startsWith('image/')) return { id, type, photo: keepUpload(market, upload), hasThumbnail: true };
  const name = randomUUID();
  market.uploads.set(name, upload);
  return { id, type, upload: name, hasThumbnail: false };
}

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '\n': '<br>' };
/** Converts typed text to HTML, the format in which the help desk stores comments. */
export const typed = (text: string) => text.replace(/[&<>\n]/g, (one) => entities[one]!);

interface Said {
  html: string;
  files?: TicketFile[];
  at?: Date | null;
}

export function write(
  market: Market,
  ticket: Ticket,
  author: User | null,
  { html, files = [], at = new Date() }: Said,
) {
  ticket.comments.push({ id: market.newId(), author, html, at, files });
  ticket.updated = at ?? ticket.updated;
}

/** The user adds a comment. If the ticket was waiting for her, it is open again. */
export function ask(market: Market, ticket: Ticket, said: Said) {
  if (ticket.status === 'solved' || ticket.status === 'closed') throw refuse(400, 'This ticket is closed');
  write(market, ticket, ticket.requester, said);
  if (ticket.status === 'pending') ticket.status = 'open';
}

/** The help desk answers. The ticket then waits for the user. */
export function answerTicket(market: Market, ticket: Ticket, said: Said) {
  write(market, ticket, null, said);
  ticket.status = 'pending';
  tell(market, ticket.requester, {
    as: 'BUYER',
    title: 'Respondimos tu consulta',
    body: ticket.subject,
    link: `/ayuda/mis-consultas/${ticket.id}`,
  });
}
