/*
 * Holds the content of the guide for buyers and hands it to `Guide`, which does the showing. The
 * pages follow the order of the array: cover, benefits, two pages of steps, tips and questions.
 * Amounts and periods come from `terms`, and the texts on payment from `aboutWaysToPay`, so a
 * changed condition is edited there and not in the sentences here.
 */
import { terms } from '~/base/terms';
import { aboutWaysToPay } from '~/base/waysToPay';
import { navigate } from '~/navigation/navigation';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ZofBoldText } from '~/ui/text';
import { Guide } from '../guides/Guide';
import { CoverPage, IconListPage, QuestionsPage, StepsPage, TipsPage } from '../guides/pages';
import {
  CoverBoldText,
  CoverScriptText,
  CoverText,
  GuideIconItem,
  GuideStepItem,
  GuideStepLink,
  GuideTipCard,
  LinkWords,
} from '../guides/parts';

/**
 * Each question points to the path of its article, without a host. The question is the key of the
 * object, so its wording must be unique, and the entries keep the order in which they are written.
 * The words at the end of a path need not match the question shown.
 */
const questions = {
  'Cómo puedo pagar mi compra?': '/hc/es/articles/360056405332',
  'Puedo comprar varios productos en un mismo pedido?':
    '/hc/es/articles/360056864651--Puedo-pagar-varios-pedidos-juntos-',
  'Cómo hago el seguimiento de mi compra?':
    '/hc/es/articles/360058592151--C%C3%B3mo-hago-el-seguimiento-de-mi-pedido-',
  'Qué pasa si no me queda bien o no envian mi compra?': '/hc/es/articles/360056405912',
  'Cómo aplico un descuento?': '/hc/es/articles/360056406972--C%C3%B3mo-aplico-un-descuento-en-mi-compra-',
};

/**
 * The elements are built once, when the module loads, so the values from `terms` are read at that
 * moment and not on each render. Each page needs its own key because they form an array; the
 * picture could not serve, since three pages and more share one. The step numbers are written by
 * hand and run on from the first page (1 to 5) to the second (6 to 8), so a new step means
 * renumbering those after it. The `{' '}` keeps the space before a link that starts on a new line.
 */
const pages = [
  <CoverPage
    key="cover"
    picture="how-to-buy/slide1/slide1"
    upper={
      <>
        <CoverText>{'Comprá las mejores marcas\nnacionales e importadas\nsin salir de tu casa'}</CoverText>
        <CoverBoldText>hasta con {terms.highestDiscount}% OFF</CoverBoldText>
      </>
    }
    lower={
      <>
        <CoverScriptText>Más de un millón de mujeres</CoverScriptText>
        <CoverText>ya venden lo que no usan</CoverText>
      </>
    }
  />,
  <IconListPage key="benefits" picture="how-to-buy/slide2/slide2">
    <GuideIconItem
      image="truck/white-truck"
      lead="Envíos a todo el país:"
      content="tu compra te llega por correo, estés donde estés."
    />
    <GuideIconItem
      image="user/white-user"
      lead="Sin encuentros:"
      content="no tenés que coordinar ni verte con la vendedora."
    />
    <GuideIconItem
      image="creditcard/creditcard-01"
      lead="Pagá como quieras:"
      content={aboutWaysToPay.inShort}
    />
    <GuideIconItem
      image="shield/white-shield"
      lead="Compra protegida:"
      content={`si no la despachan en ${terms.daysToSend} días te devolvemos el dinero.`}
    />
    <GuideIconItem
      image="refresh/refresh-cw"
      lead="Si no te queda, la cambiás:"
      content="pedís el cambio desde la app."
    />
  </IconListPage>,
  <StepsPage key="first steps" picture="how-to-buy/slide3/slide3">
    <GuideStepItem step={1} content="Creá tu cuenta." />
    <GuideStepItem step={2} content="Elegí las prendas que más te gusten." />
    <GuideStepItem step={3} content="Tocá el botón de comprar para sumarlas a tu carrito." />
    <GuideStepItem
      step={4}
      content="Elegí si querés recibirlas en tu casa o retirarlas por una sucursal de Correo Argentino o de OCA."
    />
    <GuideStepItem step={5} content={aboutWaysToPay.choice} />
  </StepsPage>,
  <StepsPage key="last steps" picture="how-to-buy/slide3/slide3">
    <GuideStepLink
      step={6}
      route="MyPurchases"
      content={
        <>
          Seguí el recorrido de tu pedido desde <LinkWords>Mis Compras</LinkWords>.
        </>
      }
    />
    <GuideStepItem step={7} content="Recibí tu compra y calificá a la vendedora." />
    <GuideStepLink
      step={8}
      route="MyPurchases"
      content={
        <>
          Si algo no está bien, tenés {terms.hoursToExchange} horas para pedir un cambio desde{' '}
          <LinkWords>Mis Compras</LinkWords>.
        </>
      }
    />
    <PrimaryButton text="AHORA SI, A COMPRAR!" onPress={() => navigate('Home')} />
  </StepsPage>,
  <TipsPage key="tips" picture="how-to-buy/slide3/slide3">
    <GuideTipCard
      image="user-plus/user-plus"
      content={
        <>
          · <ZofBoldText>Seguí vestidores</ZofBoldText> que tengan tu estilo o tus talles.
        </>
      }
    />
    <GuideTipCard
      image="heart/heart"
      content={
        <>
          · <ZofBoldText>Dale me gusta</ZofBoldText> a los productos y enterate primera de sus promos.
        </>
      }
    />
    <GuideTipCard
      image="smartphone/smartphone"
      content={
        <>
          · <ZofBoldText>Entrá todos los días:</ZofBoldText> se suben 3 productos por minuto.
        </>
      }
    />
  </TipsPage>,
  <QuestionsPage
    key="questions"
    questions={questions}
    all="/hc/es/categories/200065930--Info-para-COMPRAR-"
  />,
];

/**
 * `pages` stays outside the component, so `Guide` receives the same array on each render. A page
 * that depends on state or on a hook could not be written there as a plain element; it would need
 * a component of its own.
 */
export default function HowToBuy() {
  return <Guide title="Cómo comprar" pages={pages} />;
}
