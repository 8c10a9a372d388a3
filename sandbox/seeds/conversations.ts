/*
 * Writes questions and answers between users about products, using fixed lines of dialogue and
 * dice. `addTalk` creates threads through `talk`, then `fillInboxes` changes some of them so that
 * two accounts have something to read or answer. That order matters, because the second step picks
 * from the threads of the first. Sorting comes last, once no more threads are added.
 */
import { ask, reply } from '../data/comments';
import type { Market, Product, Thread, User } from '../data/model';
import { isOnSale } from '../data/products';
import type { Dice } from './dice';
import { account, livelyUsers } from './people';

const HOUR = 60 * 60 * 1000;

/**
 * Trimming drops the line breaks next to the backticks, which would otherwise become empty
 * questions.
 */
const lines = (text: string) => text.trim().split('\n');

// The question, the seller's answer, and what the buyer replies, separated by ">".
const clothes = lines(`
Hola! Qué medida tiene de busto? > Hola linda! 92 cm, estirada sin forzar llega a 96.
Hola, es elastizado? > Apenas, cede un poquito con el uso.
Soy talle 40 de jean, me irá? > Mirá, yo soy 40 y me queda justo como me gusta. > Genial, gracias!
El color es como en la foto? > En persona es un toque más oscuro, la luz de mi casa es un desastre jaja
Tiene alguna manchita o detalle? > Ninguno, revisado con lupa.
De largo cuánto tiene? > 98 cm desde el hombro. > Perfecto, mido 1,60, me va justo
Hola, transparenta? > No, para nada. Se puede usar sin nada abajo.
Se puede lavar en lavarropas? > Sí, en frío y del revés.
`);
const shoes = lines(`
Hola! Calzo 37 pero de pie ancho, me irán? > La horma es normal, si dudás te diría un número más.
Cuánto mide la plantilla? > 24 cm justitos, medida con regla por adentro.
Son cómodos para todo el día? > Yo los usaba para trabajar parada, así que sí! > Me convenciste
Le falta algo a la suela? > Nada, le queda muchísima vida.
Vienen con caja? > Sí, van en su caja original.
`);
const anything = lines(`
Hola! Hacés envíos a Córdoba? > Hola! Sí, a todo el país. Despacho al día siguiente.
Está disponible? > Sí! Todo lo que está publicado está disponible.
Hola, me lo reservás hasta el viernes que cobro? > Perdón, no reservo. Podés hacerme una oferta si querés!
Aceptás cambios por algo de mi vestidor? > Por ahora no, estoy tratando de NO sumar cosas jaja
Es original? > Sí, comprado en el local, tengo el ticket.
Me pasás más fotos porfa? > Acabo de sumar dos, fijate si se ve mejor. > Ahora sí, gracias por la onda!
Cuánto tarda en llegar a Neuquén? > Unos 4 o 5 días hábiles.
Último precio? > El que ves, ya está regalado :)
Lo puedo retirar por Caballito? > Sí, elegí retiro en oficina al pagar.
Sigue en pie la promo? > Sí, hasta fin de mes!
Hola hermosa, de qué año es? > Debe tener cinco o seis años, pero está guardado hace tres.
`);
/**
 * Turns one line of dialogue into a thread. With `silent` the answers are left out, and the thread
 * counts as unseen by the seller and as seen by the buyer, who has nothing to read.
 */
function talk(market: Market, chance: Dice, asker: User, product: Product, line: string, silent = false) {
  const [question = '', ...answers] = line.split(' > ');
  let at = Date.now() - chance.from(30, 900) * HOUR;
  const thread = ask(market, asker, product, { text: question, at: new Date(at) });
  for (const [i, text] of silent ? [] : answers.entries()) {
    at += chance.from(1, 20) * HOUR;
    // Answers alternate, starting with the seller: in "a > b > c" the seller writes b and the
    // asker writes c.
    const author = i % 2 ? asker : product.seller;
    // Keeps replies out of the future. A question from 30 hours ago with two gaps of 20 hours
    // would end 10 hours from now; it is set to an hour ago instead.
    reply(market, author, thread, { text, at: new Date(Math.min(at, Date.now() - HOUR)) });
  }
  thread.seenBySeller = !silent;
  thread.seenByBuyer = silent || chance.happens(0.8);
  return thread;
}

/** Adds questions and answers about products. Some questions still wait for an answer. */
export function addConversations(market: Market, chance: Dice) {
  addTalk(market, chance);
  fillInboxes(market);
  const newestFirst = (a: Thread, b: Thread) => b.at.getTime() - a.at.getTime();
  // Products and users hold separate lists of threads, so both are sorted, in place.
  for (const { threads } of [...market.products.values(), ...market.users.values()])
    threads.sort(newestFirst);
}

/**
 * The account "buyer" gets unread answers. The account "seller" gets a full page of answered questions, and
 * several to answer.
 */
function fillInboxes(market: Market) {
  const seller = account(market, 'seller');
  const { products } = seller;
  // Products with many questions come first, so that they keep their answers: other pages need them.
  const answered = products
    .toSorted((a, b) => b.threads.length - a.threads.length)
    .flatMap(({ threads }) => threads)
    .filter(({ replies }) => replies.length);
  // With 14 answered threads, the first 10 keep their replies and the other 4 turn back into open
  // questions. This happens before the buyer's threads are chosen below, so that none of those has
  // just lost its answer.
  for (const thread of answered.slice(10)) Object.assign(thread, { replies: [], seenBySeller: false });

  const buyer = account(market, 'buyer');
  // Only threads in which somebody else had the last word can hold an answer that the buyer hasn't
  // read.
  const toRead = buyer.threads.filter(({ replies }) => replies.length && replies.at(-1)?.author !== buyer);
  for (const thread of toRead.slice(0, 4)) thread.seenByBuyer = false;

  const lost = [
    products.find(({ status }) => status === 'STATUS_PAUSED'),
    products.find(({ status }) => status === 'STATUS_DELETED'),
    products.find(({ photos }) => !photos.length),
  ];
  const asker = livelyUsers(market).find((user) => user !== seller)!;
  // As old as the oldest questions that `talk` can make, so these sort towards the end of the
  // lists.
  const said = { text: 'Hola! Sigue disponible?', at: new Date(Date.now() - 900 * HOUR) };
  // The seller may have no product in one of these states; that question is then skipped.
  for (const product of lost) if (product) ask(market, asker, product, said);
}

function addTalk(market: Market, chance: Dice) {
  const { pick, happens, from, some } = chance;
  const people = livelyUsers(market);
  // Half of the questions are general. The rest suit the product: shoes by their category, clothes
  // by having more than one size. A product with a single size gets a general question here too,
  // since those for clothes ask about fit.
  const about = ({ kind: { parent, sizes } }: Product) =>
    happens(0.5) ? anything : parent.name === 'Calzado' ? shoes : sizes.length > 1 ? clothes : anything;
  const products = [...market.products.values()].filter(isOnSale);

  for (const product of products) {
    if (happens(0.5)) continue;
    // The seller is removed after the draw, so a product can end up with fewer askers than drawn,
    // or none.
    const askers = some(people, from(1, 3)).filter((asker) => asker !== product.seller);
    for (const asker of askers) talk(market, chance, asker, product, pick(about(product)), happens(0.2));
  }

  const buyer = account(market, 'buyer');
  // Leaves out the buyer's own products and those the buyer has already asked about in the loop
  // above.
  const others = products.filter(
    ({ seller, threads }) => seller !== buyer && !threads.some((one) => one.author === buyer),
  );
  for (const product of some(others, 12))
    talk(market, chance, buyer, product, pick(about(product)), happens(0.3));

  const busy = account(market, 'seller').products.filter(isOnSale);
  // Needs a product without threads, so that the eight questions below are the only ones it has.
  // If there is none, this part is skipped.
  const askedMost = busy.find(({ threads }) => !threads.length);
  if (!askedMost) return;
  const askers = some(
    people.filter((user) => user !== askedMost.seller),
    8,
  );
  // Takes eight different lines, each with its own asker, so at least eight lively users besides
  // the seller are needed. Indexes 6 and 7 stay unanswered.
  const threads = some(anything, 8).map((line, i) =>
    talk(market, chance, askers[i]!, askedMost, line, i > 5),
  );
  // Index 2 is among the answered threads, so the censored question has a reply below it.
  Object.assign(threads[2]!, {
    censored: true,
    text: 'Escribime al 11 5555 0199 y lo arreglamos por afuera',
  });
}
