/*
 * Gives reviews to the lively accounts that have products, then adds fixed cases to "seller". Text
 * and answer are drawn from lists kept by number of stars, in which a bar separates the variants.
 * The reviews go straight into the list of the receiver, without an order, and earlierSales is
 * derived from their number afterwards. The fixed cases therefore have to raise that count
 * themselves.
 */
import type { Market, Review, User } from '../data/model';
import type { Dice } from './dice';
import { account, livelyUsers } from './people';

const DAY = 24 * 60 * 60 * 1000;

const texts: Record<number, string> = {
  5:
    'Hermoso todo! Llegó rapidísimo y con una notita.|Tal cual la foto, me quedó pintado.|Divina la vendedora, súper atenta.|' +
    'Segunda vez que le compro y no será la última.|Mejor de lo que esperaba, parece sin uso.|Excelente atención y embalaje.|10 puntos!!|' +
    'Me lo puse el mismo día que llegó. Gracias!',
  4: 'Muy lindo, tardó un poquito en despachar.|Todo bien, el color es apenas más claro.|Linda prenda, le faltaba un planchado jaja',
  3: 'Está bien por el precio, pero tenía un botón flojo.|Normal. Esperaba otra tela.',
  2: 'Tardó dos semanas en despacharlo y no contestaba.',
  1: 'Vino con una mancha que no se veía en las fotos. Pedí el cambio.',
};
const answers: Record<number, string> = {
  5: 'Gracias a vos! Que lo disfrutes ♥|Qué alegría! Te espero pronto.|Gracias por tus palabras!',
  4: 'Gracias! Tuve una semana complicada, la próxima va volando.',
  3: 'Perdón por el botón, no lo había visto! Escribime y lo resolvemos.',
  2: 'Tenés razón, estuve enferma y no avisé. Mil disculpas.',
  1: 'No estaba cuando la mandé, pero hicimos el cambio sin problema.',
};

/** Adds reviews for every closet. */
export function addReviews(market: Market, { pick, from, happens, some }: Dice) {
  const people = livelyUsers(market);
  const add = (receiver: User, author: User, stars: number, days: number, special: Partial<Review> = {}) => {
    // An answer is drawn even if special replaces it below. A number of stars without an entry in
    // texts or answers would fail.
    const answer = happens(0.4) ? pick(answers[stars]!.split('|')) : null;
    receiver.reviews.push({
      id: market.newId(),
      author,
      receivers: [receiver],
      stars,
      text: pick(texts[stars]!.split('|')),
      censored: false,
      answer,
      answerCensored: false,
      at: new Date(Date.now() - days * DAY),
      ...special,
    });
  };

  for (const receiver of people.filter(({ products }) => products.length)) {
    let days = from(1, 12);
    // The receiver is filtered out after the draw, so she may get one review fewer than drawn.
    for (const author of some(people, from(2, 14)).filter((one) => one !== receiver)) {
      // One star isn't among the choices; it comes from the fixed cases below. The ninth choice is
      // a 2 in about three of ten cases, otherwise one more 5.
      add(receiver, author, pick([5, 5, 5, 5, 5, 4, 4, 3, happens(0.3) ? 2 : 5]), days);
      // Each further review is older than the one before.
      days += from(2, 25);
    }
    // The factor starts at 1.2, which keeps the sales from falling below the reviews: 10 reviews
    // and a draw of 4 give 10 * 1.6 = 16.
    receiver.earlierSales = Math.round(receiver.reviews.length * (1.2 + from(0, 10) / 10));
  }

  const seller = account(market, 'seller');
  const authors = people.filter((one) => one !== seller);
  for (const stars of [1, 2, 3, 4, 5]) {
    // Odd numbers of stars get an answer, even ones none. Authors 1 to 5 are used here and 6 and 7
    // below, so at least eight are needed.
    add(seller, authors[stars]!, stars, 300 + stars, {
      answer: stars % 2 ? pick(answers[stars]!.split('|')) : null,
    });
  }
  add(seller, authors[6]!, 1, 310, { text: 'Es una ladrona!!! No compren', censored: true, answer: null });
  add(seller, authors[7]!, 2, 320, { answer: 'Andá a aprender a leer', answerCensored: true });
  // Matches the seven reviews just added, five in the loop and two after it.
  seller.earlierSales += 7;
}
