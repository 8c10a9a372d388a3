/*
 * Builds the seller's guide as a fixed list of page elements and hands that list to the shared
 * `Guide`, which gets nothing else but a title. The elements are created once, when the module
 * loads, so they hold no state and cannot call hooks themselves. The one part that needs a hook,
 * the button that leads to the sell page, is therefore a small component inside the list. Waiting
 * times come from `terms` and not from the texts, so the guide states the same numbers as other
 * code that reads them.
 */
import { terms } from '~/base/terms';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { Guide } from '../guides/Guide';
import { CoverPage, IconListPage, QuestionsPage, StepsPage, TipsPage } from '../guides/pages';
import {
  CoverScriptText,
  CoverText,
  GuideIconItem,
  GuideStepItem,
  GuideStepLink,
  GuideTipCard,
  LinkWords,
} from '../guides/parts';

/**
 * Maps the text of each question to the path of its help article. The paths have no host, so
 * whatever opens them must add it. The text is the key of the object: two questions with the same
 * wording would leave only the later path. Accented letters in a path stay percent-encoded, such
 * as `%C3%A1` for "á", and must be copied that way when a link is replaced.
 */
const questions = {
  'Qué productos puedo vender?': '/hc/es/articles/360056110632',
  'Cómo tienen que ser las fotos?': '/hc/es/articles/360059914172',
  'Cuál es la comisión de venta?': '/hc/es/articles/360059911872-Cu%C3%A1l-es-la-comisi%C3%B3n-de-venta-',
  'Cómo cobro mis ventas?': '/hc/es/articles/360056800551--C%C3%B3mo-cobro-mis-ventas-',
  'Cómo envío mis ventas?': '/hc/es/articles/360056113792',
  'Cómo funcionan los cambios?': '/hc/es/articles/360056557151--C%C3%B3mo-funcionan-los-cambios-',
  'Cómo me convierto en vendedora Premium?': '/hc/es/articles/360056342772',
};

/**
 * A component of its own because `useAuthGuard` is a hook and may run only while a component
 * renders. The `pages` array below is built outside of any component, so calling the hook there
 * would throw.
 */
function SellButton() {
  const guard = useAuthGuard();
  // Navigates through the guard and not directly, so the guard gets to decide what happens when
  // the button is pressed.
  return <PrimaryButton text="AHORA SI, A VENDER!" onPress={() => guard.navigate('Sell')} />;
}

/**
 * Kept outside the component so that each render passes the same array and the same elements to
 * `Guide`. Each element needs its own `key`, because React tells the members of an array apart by
 * it. The step numbers are written by hand and run on across two pages, 1 to 5 and then 6 to 8, so
 * a step added to the first page shifts those of the second. The texts with `terms` are put
 * together at load time: with `hoursToApprove` at 24, step 4 would read "dentro de las 24 horas"
 * until the app starts again.
 */
const pages = [
  <CoverPage
    key="cover"
    picture="how-to-sell/slide1/slide1"
    upper={<CoverText>{'Ganá plata vendiendo\nla ropa que\nya no usás'}</CoverText>}
    lower={
      <>
        <CoverText>Abrí tu vestidor a todo el país</CoverText>
        <CoverScriptText>fácil y seguro</CoverScriptText>
      </>
    }
  />,
  <IconListPage key="benefits" picture="how-to-sell/slide2/slide2">
    <GuideIconItem image="camera/camera" lead="Publicá gratis" content="y sin moverte de tu casa." />
    <GuideIconItem
      image="truck/white-truck"
      lead="Vendé a todo el país:"
      content="despachás tus ventas por correo."
    />
    <GuideIconItem
      image="user/white-user"
      lead="Sin encuentros:"
      content="no tenés que coordinar ni verte con la compradora."
    />
    <GuideIconItem
      image="dollar-sign/dollar-sign"
      lead="Cobrá como quieras:"
      content="por transferencia, por Mercado Pago o como crédito para comprar."
    />
  </IconListPage>,
  <StepsPage key="first steps" picture="how-to-sell/slide3/slide3">
    <GuideStepItem step={1} content="Elegí ropa que ya no uses y que esté en perfecto estado." />
    <GuideStepItem step={2} content="Tocá el botón de vender." />
    <GuideStepItem step={3} content="Sacale fotos y publicala con su precio y su descripción." />
    <GuideStepItem
      step={4}
      content={`Revisamos tu producto y lo aprobamos dentro de las ${terms.hoursToApprove} horas.`}
    />
    <GuideStepItem
      step={5}
      content="Sumá seguidoras, promociones y me gusta para que te vean más compradoras."
    />
  </StepsPage>,
  <StepsPage key="last steps" picture="how-to-buy/slide3/slide3">
    <GuideStepLink
      step={6}
      route="Sales"
      content={
        <>
          Cuando vendas, tenés {terms.daysToSend} días hábiles para imprimir la etiqueta del correo desde{' '}
          <LinkWords>Mis Ventas</LinkWords> y despachar.
        </>
      }
    />
    <GuideStepItem
      step={7}
      content="Cuando el pedido se completa, ya podés usar tu crédito para comprar en ZOF."
    />
    <GuideStepItem
      step={8}
      content={`A los ${terms.daysToWithdraw} días de completado, podés retirar tu dinero.`}
    />
    <SellButton />
  </StepsPage>,
  <TipsPage key="advice" picture="how-to-buy/slide3/slide3">
    <GuideTipCard
      image="camera/camera-red"
      title="La foto es clave!"
      content="Sacala con luz natural y sobre un fondo claro y liso."
    />
    <GuideTipCard
      image="stars/stars"
      title="Vendé solo lo que le regalarías a una amiga!"
      content="Prendas en perfecto estado, de moda y a un precio justo."
    />
    <GuideTipCard
      image="share/share"
      title="Hacete notar!"
      content="Compartí tu vestidor en tus redes sociales."
    />
    <GuideTipCard
      image="message/message-circle"
      title="Las mujeres somos impulsivas!"
      content="Describí bien tus prendas y respondé rápido las preguntas."
    />
    <GuideTipCard
      image="package/package-red"
      title="Envíalo como a vos te gustaria recibirlo!"
      content="Despachá rápido y con un lindo packaging."
    />
  </TipsPage>,
  <TipsPage key="safety" picture="how-to-sell/slide4/slide4">
    <GuideTipCard
      title="· Sin necesidad de contactarte con tu compradora"
      content="No tenés que encontrarte ni coordinar nada. Nuestro equipo de atención las ayuda a las dos."
    />
    <GuideTipCard
      title="· Dinero protegido"
      content="Molbrani cobra el pago de la compradora y te lo acredita cuando el pedido se completa."
    />
    <GuideTipCard title="· Cobrá como quieras!" content="Elegí el medio de cobro que más te convenga." />
  </TipsPage>,
  <QuestionsPage
    key="questions"
    questions={questions}
    all="/hc/es/categories/201753363--Info-para-VENDER-"
  />,
];

/**
 * Takes no route parameters: the content is the same for everybody, and only `SellButton` depends
 * on the session.
 */
export default function HowToSell() {
  return <Guide title="Cómo vender" pages={pages} />;
}
