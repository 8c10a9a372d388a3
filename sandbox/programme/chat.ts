/*
 * Keeps the chat between the two sides of an agreement. Messages from the app pass through write,
 * which checks that the chat is open and stores a file with attach, while say appends without
 * these checks. The chat array runs from oldest to newest and is reversed for reading. Writing and
 * reading both update relation.seen, which tells whether a side has seen the latest message.
 */
import { randomUUID } from 'node:crypto';
import type { PartnerSide } from '~/base/records/partner';
import { HERE } from '../core/answer';
import type { Upload } from '../core/fields';
import { pdf } from '../core/pdf';
import { refuse } from '../core/refuse';
import type { Market, PartnerMessage, Relation } from '../data/model';
import { garmentPhoto, logo, productMedia, userMedia } from '../data/photos';

const OPEN_AFTER_THE_END = 7 * 24 * 60 * 60 * 1000;

/** The first bytes of documents, videos and pictures, in hexadecimal. */
const kinds: [kind: 'document' | 'video' | 'picture', start: RegExp][] = [
  ['document', /^25504446/],
  ['video', /^.{8}66747970|^1a45dfa3/],
  ['picture', /^(89504e47|ffd8ff|47494638|52494646)/],
];

/** Stores the file of a message. Returns the URLs of the file and of its preview. */
export function attach(market: Market, file: Upload): NonNullable<PartnerMessage['attachment']> {
  const start = Buffer.from(file.bytes.subarray(0, 12)).toString('hex');
  // The content decides the kind, and the type named by the sender is not consulted. If no pattern
  // fits, the empty array leaves kind undefined, and the file is refused before it is stored.
  const [kind] = kinds.find(([, pattern]) => pattern.test(start)) ?? [];
  if (!kind) throw refuse(400, 'This is no picture, video or PDF');
  const name = randomUUID();
  market.uploads.set(name, file);
  const kept = { id: market.newId(), original: `${HERE}/uploads/${name}` };
  if (kind === 'document') {
    return { ...kept, attachment_name: file.name, chat_document_small: logo('page-facing-up') };
  }
  return {
    ...kept,
    chat_small: kind === 'video' ? logo('clapper-board') : userMedia(`upload/${name}`).user_small,
  };
}

/** A sample file for the messages that the seeds and the controls write. */
export function sample(market: Market, kind: 'jpeg' | 'pdf'): NonNullable<PartnerMessage['attachment']> {
  if (kind === 'pdf') {
    const bytes = pdf(['Prendas entregadas', '12 remeras', '8 vestidos', '5 camperas']);
    return attach(market, { name: 'Lista de prendas.pdf', type: 'application/pdf', bytes });
  }
  const { original, default_small } = productMedia(garmentPhoto('dress', '7fb2ac'));
  return { id: market.newId(), original, chat_small: default_small };
}

/**
 * A finished agreement without an end date counts as closed.
 */
const isOpen = ({ status, ended }: Relation) =>
  status === 'STATUS_SIGNED' ||
  (status === 'STATUS_FINISHED' && !!ended && Date.now() - ended.getTime() < OPEN_AFTER_THE_END);

export function say(
  market: Market,
  relation: Relation,
  from: PartnerSide | 'system',
  text: string,
  attachment: PartnerMessage['attachment'] = null,
  at = new Date(),
): PartnerMessage {
  const author = from === 'system' ? null : relation[from];
  const message = { id: market.newId(), author, text, at, attachment };
  relation.chat.push(message);
  // Whoever writes has seen the chat, and the other side has not. A system message is new to both.
  relation.seen = { supplier: from === 'supplier', reseller: from === 'reseller' };
  return message;
}

/** Adds a message that the supplier or the reseller wrote in the app. */
export function write(
  market: Market,
  relation: Relation,
  from: PartnerSide,
  text: string,
  file: Upload | undefined,
): PartnerMessage {
  if (!isOpen(relation)) throw refuse(409, 'This chat is closed');
  if (!text.trim() && !file) throw refuse(400, 'A message needs a text or a file');
  // The file is attached first, so a refused one leaves no message behind. Without a file,
  // undefined makes say use its default of null.
  return say(market, relation, from, text, file && attach(market, file));
}

const newestFirst = (messages: PartnerMessage[]) => [...messages].reverse();

/**
 * Returns the newest messages. With `before`, it returns the `size` messages before that one, and all from
 * there on.
 */
export function readPage(
  relation: Relation,
  side: PartnerSide,
  before: number | undefined,
  size: number,
): { messages: PartnerMessage[]; hasNextPage: boolean } {
  const { chat } = relation;
  relation.seen[side] = true;
  const place = before === undefined ? chat.length : chat.findIndex(({ id }) => id === before);
  // In a chat of 45 messages, a size of 10 and a message at index 35 give a start of 25. The 20
  // messages from there on are returned, and hasNextPage is true.
  const start = Math.max(0, place - size);
  return { messages: newestFirst(chat.slice(start)), hasNextPage: start > 0 };
}

export function readSince(relation: Relation, side: PartnerSide, moment: Date): PartnerMessage[] {
  relation.seen[side] = true;
  // A message written at exactly this moment is left out.
  return newestFirst(relation.chat.filter(({ at }) => at.getTime() > moment.getTime()));
}
