/** What a closet is like. */
export interface Character {
  /** How many products it has on sale. */
  amount: number;
  /** Factor for the usual prices. */
  level: number;
  /** The start of paths in the category tree, such as "Mujer/Ropa". */
  sells: string[];
  /**
   * May hold one paragraph break, written as " / " in the text below. A slash without spaces
   * around it stays as it is.
   */
  about: string;
  /** The last sentence of its product descriptions. */
  farewell: string;
}

// First line: the key of the account, products on sale, price level, categories. Then the closet's own
// description, and the last sentence of its products.
const characters = `
buyer: 2, 1, Mujer/Ropa/Remeras, Mujer/Calzado/Zapatillas
Compro más de lo que vendo, pero de a poco voy vaciando el placard.
Cualquier duda escribime!

sales: 4, 1, Mujer/Ropa, Mujer/Accesorios
Vendo todos los días y despacho los lunes. Más de quinientas ventas con amor.
Despacho todos los lunes.

seller-commission: 3, 1, Mujer/Ropa/Blusas, Mujer/Ropa/Polleras
Ropa de oficina casi sin uso.
Precio redondo, no hago rebajas.

showroom-premium: 3, 1.4, Mujer/Ropa/Vestidos
Vestidos de autora, hechos de a uno.
Consultá por tu medida.

sub-types: 3, 0.8, Mujer/Ropa, Kids
Vendo por otras y una parte es para el comedor.
Gracias por ayudar!

popular: 8, 1.1, Mujer/Ropa/Vestidos, Mujer/Ropa/Polleras, Mujer/Accesorios
Mamá de dos, fanática de los vestidos con vuelo. Renuevo todo el tiempo, seguime que subo cosas los domingos!
Seguime que los domingos subo más cositas!

seller: 30, 1, Mujer
Diseñadora gráfica y acumuladora en recuperación. Todo lo que ves lo usé y lo quise mucho; ahora le toca a otra. / Despacho en 24 horas, siempre con un regalito.
Despacho en el día y va con regalito.

seller-no-carriers: 3, 0.9, Mujer/Ropa/Sweaters, Mujer/Ropa/Buzos, Mujer/Ropa/Tapados
Recién arranco por acá. Ropa de invierno que ya no uso.
Es mi primera publicación, tenganme paciencia :)

seller-no-payout: 3, 0.8, Mujer/Accesorios
Vendo los accesorios que hacía para ferias.
Si llevás dos te hago precio.

seller-no-address: 3, 0.9, Mujer/Ropa/Jeans, Mujer/Ropa/Shorts
Cambié de talle y de vida, así que se va todo.
Se va porque me queda grande.

seller-check-payout: 3, 1, Mujer/Calzado/Zapatos, Mujer/Accesorios/Carteras
Vendo desde que esto era una feria de barrio. Cosas buenas y bien cuidadas.
Siempre guardé todo en su bolsa de tela.

seller-299: 4, 0.6, Kids
Mis chicos crecen más rápido que los precios. Ropita que quedó casi sin usar.
Ambiente libre de humo, lavado con jabón blanco.

seller-300: 4, 0.9, Hombre/Ropa
Vendo ropa de mi marido (con permiso!).
Él no sabe todavía, apuren!

seller-withdrawing: 3, 1.1, Mujer/Calzado
Calzo 37 y tengo un problema con los zapatos.
Vienen con su caja original.

vacation: 5, 1, Mujer/Ropa/Mallas, Mujer/Ropa/Bikinis, Mujer/Ropa/Shorts
Ropa de playa todo el año. En enero cierro y me voy al mar, obvio.
Ideal para las vacaciones!

sanctioned-selling: 3, 1, Mujer/Ropa/Camperas
Camperas y abrigos para todos los gustos.
No hago cambios.

sanctioned-login: 3, 1, Mujer/Accesorios/Relojes, Mujer/Accesorios/Anteojos
Relojes y anteojos.
Consultame.

blocks-buyer: 4, 1.2, Mujer/Ropa/Blusas, Mujer/Ropa/Camisas
Camisas de oficina impecables. Precio final, no insistan.
No acepto ofertas ridículas, gracias.

blocked-by-buyer: 4, 0.9, Mujer/Ropa/Remeras, Mujer/Ropa/Jeans
Básicos que van con todo.
Hablame por cualquier cosita!

sanctioned-order: 3, 1, Mujer/Ropa/Kimonos
Kimonos y túnicas traídos de viaje.
Únicos, no hay otro igual.

same-device: 3, 1, Mujer/Calzado/Sandalias, Mujer/Calzado/Ojotas
Sandalias de verano.
Horma normal.

carriers-all: 6, 1, Mujer/Ropa, Mujer/Belleza
Mando a todo el país por el correo que prefieras. Más de diez años vendiendo online.
Envío a todo el país, vos elegís el correo.

carriers-one: 5, 0.8, Mujer/Ropa/Sweaters, Mujer/Accesorios/Bufandas, Mujer/Accesorios/Sombreros
Tejidos de mi abuela y otros tesoros del sur. Despacho martes y viernes.
Despacho martes y viernes.

carriers-office: 5, 0.7, Mujer/Ropa, Kids/Niñas
Prefiero entregar en mano, así no usamos tanto cartón.
Se retira sin cargo por la oficina.

premium: 10, 1.5, Mujer/Ropa/Vestidos, Mujer/Ropa/Tapados, Mujer/Calzado, Mujer/Accesorios/Carteras
Curaduría de prendas atemporales. Cada pieza pasa por tintorería antes de llegar a tus manos y viaja en papel de seda.
Se entrega limpi@ de tintorería y en papel de seda.

vip: 9, 1.8, Mujer/Alta Costura, Mujer/Ropa/Vestidos, Mujer/Calzado/Zapatos
Vestidos de fiesta con una sola noche encima. Trabajé quince años en una casa de novias: sé lo que vendo.
Te asesoro con el talle, mandame tus medidas.

celebrity-1: 8, 2, Mujer/Alta Costura, Mujer/Calzado, Mujer/Accesorios
Actriz. Lo que usé en estrenos y alfombras, ahora en tu placard. Una parte va para el refugio Patitas del Oeste.
Con tu compra ayudás al refugio Patitas del Oeste.

celebrity-2: 7, 1.9, Mujer/Ropa/Camperas, Mujer/Ropa/Jeans, Mujer/Calzado/Borcegos
Conductora, rockera y madre. Cuero, tachas y algún brillo.
L@ van a reconocer de la tele, jaja.

showroom: 14, 1.4, Mujer/Ropa, Mujer/Accesorios/Carteras
Diseño propio, tandas chicas, talles reales del XS al 3XL. Cosemos en Tandil con telas de fin de rollo.
Consultá por otros colores y talles.

marketplace: 10, 0.9, Hombre, Mujer/Ropa/Remeras
Feria permanente: ropa seleccionada para toda la familia, nuevas prendas cada semana.
Prendas seleccionadas una por una.

solidary: 8, 0.5, Mujer/Ropa, Kids, Hombre/Ropa
Todo lo que vendemos paga la merienda de 80 chicos en el comedor La Esquina. Gracias por elegirnos!
Lo recaudado va al comedor La Esquina.

reseller: 7, 0.9, Mujer/Ropa, Mujer/Calzado
Le encuentro casa a la ropa que otras no tienen tiempo de vender. Fotos reales, medidas reales.
Todas las medidas están tomadas con la prenda apoyada.

promo-2x1: 7, 0.8, Mujer/Ropa/Remeras, Mujer/Ropa/Blusas, Mujer/Ropa/Polleras
Me mudo a un monoambiente: llevate dos y pagá una!
Me mudo, se va todo!

promo-3x2: 7, 0.7, Kids
Tres nenas, ropa que pasa de una a otra y ahora a las tuyas. Combiná y ahorrá.
Armá tu combo de tres.

promo-20: 6, 1, Mujer/Ropa/Sweaters, Mujer/Ropa/Camperas
Fin de temporada en mi placard.
Aprovechá el descuento de fin de temporada.

promo-30: 6, 1.1, Mujer/Calzado, Mujer/Accesorios
Zapatos y carteras que van de la oficina al after.
Últimos días de promo!

promo-40: 6, 1.1, Mujer/Ropa/Vestidos, Mujer/Ropa/Kimonos
Liquido todo para irme a vivir afuera. Última oportunidad, en serio.
Me voy del país, no se guarda nada.

promo-shipping: 6, 1, Mujer/Ropa/Jeans, Mujer/Ropa/Camisas
Desde Ushuaia a toda la Argentina, el envío lo pongo yo.
El envío corre por mi cuenta desde $15.000.

promo-expired: 4, 1, Mujer/Belleza, Hombre/Belleza
Cosmética que me regalan por trabajo y no llego a usar.
Cerrad@ de fábrica.

promo-scheduled: 5, 1, Hombre/Calzado, Hombre/Accesorios
Zapatillas y accesorios para ellos.
Pronto se viene promo, guardalo en favoritos.
`;

/**
 * Parsed once, when the module loads, into a map from account key to character that keeps the
 * order of the text. The trim matters: without it the first block would start with a line break,
 * and its key would be empty. Blocks are parted by exactly one empty line. A second empty line
 * would leave a line break at the start of the next block and cost it its key. If a key appears
 * twice, the later block wins. Accounts such as "empty-1" have no block, so a lookup gives
 * undefined for them.
 */
export const closets = new Map(
  characters
    .trim()
    .split('\n\n')
    .map((block): [string, Character] => {
      // The lines count by position, so a description has to stay on one line. If it ran on to a
      // second, that line would be taken for the farewell and the real farewell dropped, because
      // lines after the third are ignored. A missing line becomes an empty text. A separating line
      // that holds a space doesn't part two blocks, and the closet after it would vanish in the
      // same way.
      const [head = '', about = '', farewell = ''] = block.split('\n');
      // Cuts "premium: 10, 1.5, Mujer/Ropa/Vestidos" into "premium" and the rest. The key must
      // equal that of the account exactly. A second colon with a space after it would cut off
      // whatever follows, since just two parts are kept.
      const [key = '', figures = ''] = head.split(': ');
      // Two figures come first and whatever remains is a path, so a closet can have one path or
      // several. "2, 1, Mujer/Ropa/Remeras, Mujer/Calzado/Zapatillas" gives "2", "1" and two
      // paths. The separator is a comma with a space: names such as "Alta Costura" stay whole, but
      // "3,1" would remain one piece and turn into NaN below.
      const [amount, level, ...sells] = figures.split(', ');
      // Figures need a decimal point, as in 1.4, for Number to read them. Nothing checks the
      // result: a first line without figures gives an amount of 0 and a level of NaN. The
      // description of "seller" shows the paragraph break: its sentence about posting within 24
      // hours ends up after an empty line. Just the first " / " is replaced, because replace with
      // a text as its pattern stops after one match.
      return [
        key,
        {
          amount: Number(amount),
          level: Number(level),
          sells,
          about: about.replace(' / ', '\n\n'),
          farewell,
        },
      ];
    }),
);
