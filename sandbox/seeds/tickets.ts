/*
 * Adds a fixed set of help tickets for the account "buyer" to the market. Each row becomes a
 * ticket with its question as first comment; the subject then serves as the key to an answer and
 * to attached files. Dates are counted back from now, so the tickets keep their age whenever the
 * sandbox starts.
 */
import { pdf } from '../core/pdf';
import type { Market, Ticket, TicketFile } from '../data/model';
import { garmentPhoto } from '../data/photos';
import { keepFile, typed, write } from '../data/tickets';
import { account } from './people';

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;

/**
 * `days` is the age of the ticket and may be a fraction: 0.1 means 2.4 hours ago.
 */
type Row = [
  Ticket['status'],
  subject: string,
  option: string,
  order: string | null,
  days: number,
  question: string,
];
/**
 * A subject changed here must change in `answers` and `files` too, or its ticket silently loses
 * them. The orders of the last three rows differ on purpose in form: a phrase, a real null and the
 * text "null".
 */
const rows: Row[] = [
  [
    'new',
    'El correo dice entregado y no recibí nada',
    'compra_no_llega',
    '10023417',
    0.1,
    'Hola! Desde ayer figura como entregado, pero en mi casa no hay nada.\nPregunté a los vecinos & tampoco.',
  ],
  [
    'open',
    'Pagué dos veces la misma compra',
    'compra_pago',
    '10022980',
    1,
    'Me aparecen dos cargos en la tarjeta. Les dejo el resumen.',
  ],
  [
    'pending',
    'El vestido tiene el cierre roto',
    'compra_cambio',
    '10022851',
    3,
    'El cierre no sube. Les mando fotos.',
  ],
  [
    'solved',
    'Necesito cambiar mi mail',
    'cuenta_datos',
    'No Aplica',
    20,
    'Perdí el acceso a mi mail anterior.',
  ],
  ['closed', 'No me llega el código al celular', 'cuenta_datos', null, 90, 'Lo pedí tres veces.'],
  ['closed', 'Cómo hago para vender?', 'cuenta_vieja', 'null', 400, 'Recién empiezo!'],
];

/**
 * These are HTML already and are written as they stand, while the questions are plain text that
 * passes through `typed` first.
 */
const answers: Record<string, string> = {
  'Pagué dos veces la misma compra':
    '<p>Hola! Lo estamos mirando con el medio de pago. Mientras tanto:</p><ul><li>No desconozcas el cargo.</li><li>Guardá el resumen.</li></ul>',
  'El vestido tiene el cierre roto':
    '<p>Hola! Qué pena. Podés <b>pedir el cambio</b> desde Mis compras. Te contamos cómo <a href="https://ayuda.zof.test/hc/es/articles/360056557151">en este artículo</a>.</p>',
  'Necesito cambiar mi mail': '<p>Listo, ya podés entrar con el mail nuevo.</p>',
};

/** Adds a ticket in each status, and files of every kind. */
export function addTickets(market: Market) {
  const requester = account(market, 'buyer');
  const picture = (type: string, view: number, hasThumbnail = true): TicketFile => ({
    id: market.newId(),
    type,
    photo: garmentPhoto('dress', 'c0392b', view),
    hasThumbnail,
  });
  const paper = () =>
    keepFile(market, { name: 'resumen.pdf', type: 'application/pdf', bytes: pdf(['Resumen de la tarjeta']) });
  // Functions, so that ids are drawn and the PDF is kept only when the loop reaches the row that
  // needs them.
  const files: Record<string, () => TicketFile[]> = {
    'Pagué dos veces la misma compra': () => [paper()],
    'El vestido tiene el cierre roto': () => [
      picture('image/jpeg', 0),
      picture('image/jpeg', 1, false),
      picture('image/png', 2),
    ],
  };
  for (const [status, subject, option, order, days, question] of rows) {
    const asked = new Date(Date.now() - days * DAY);
    const ticket: Ticket = {
      id: market.newId(),
      requester,
      status,
      subject,
      option,
      order,
      updated: asked,
      comments: [],
    };
    // `write` gets the ticket with an empty list of comments, so the question has to go first,
    // then the answer, then the thanks. Rows without files pass undefined.
    write(market, ticket, requester, { html: typed(question), at: asked, files: files[subject]?.() });
    const answer = answers[subject];
    // The answered rows are at least a day old, so an hour after the question still lies in the
    // past.
    const at = new Date(asked.getTime() + HOUR);
    if (answer) write(market, ticket, null, { html: answer, at });
    if (status === 'pending') write(market, ticket, requester, { html: 'Gracias!', at: null });
    market.tickets.push(ticket);
  }
}
