/*
 * Shows the kit's buttons, tabs, switches and carousel arrows, grouped into samples by component
 * or by prop. Four pieces of state drive the samples that react to a press: the sending button,
 * the switch, the first row of pills and the tabs. The other samples have fixed props, and many
 * have no `onPress`, so pressing them changes nothing on this page. Each sample passes just the
 * props it is about, so that the difference between neighbours is the effect of those props.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CarouselLeftArrow, CarouselRightArrow } from '~/ui/buttons/CarouselArrows';
import { IconButton } from '~/ui/buttons/IconButton';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { PillButton } from '~/ui/buttons/PillButton';
import { PillTabs } from '~/ui/buttons/PillTabs';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { RadioDot } from '~/ui/buttons/RadioDot';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { Switch } from '~/ui/buttons/Switch';
import { TextLinkButton } from '~/ui/buttons/TextLinkButton';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Sample } from '../Sample';

/**
 * Long enough to need more than one line on a phone, to show how a button copes with it. A filled
 * and an outlined button both use it.
 */
const long = 'Publicar la prenda y avisar a quienes siguen mi clóset que hay novedades';

/**
 * `as const` keeps 'row' and 'center' as literal types. Without it they would widen to string,
 * which the style types do not accept. Samples that need more, such as a background or wrapping,
 * put this object first in a style array, so it stays unchanged for the others.
 */
const row = { flexDirection: 'row', alignItems: 'center', columnGap: 8 } as const;

/**
 * Holds the state of the live samples in one place, so a press in one of them renders the whole
 * section again.
 */
export default function Buttons() {
  // Holds the text of the active pill, not its index, so it must equal one of the three texts in
  // the row for a pill to be active at the start. The counts beside the texts are i * 12: 0 for
  // 'Vendiendo', 12 for 'Vendidas' and none for 'Pausadas', which shows that a count of zero and a
  // missing count are separate cases.
  const [chosen, setChosen] = useState('Vendiendo');
  // A position in the list of tabs, counted from zero: 3 is 'Pendientes', the last of four.
  // Starting at the far end tests that the chosen tab is brought into view, since four pills of
  // width 110 take 440, more than many phones are wide.
  const [tab, openTab] = useState(3);
  // Belongs to the first switch. The disabled one beside it has a constant true value, so it stays
  // on whatever this state is.
  const [on, setOn] = useState(false);
  // Counts the finished sends and appears in the button's own text, so a send that ran twice would
  // show.
  const [sent, setSent] = useState(0);
  // Stands in for a request that takes one second. It returns the promise, which lets the button
  // know when the send is over, and the count rises before that promise resolves. The updater form
  // adds to the latest count: two overlapping sends starting from 0 would end at 2, where a
  // captured `sent` would give 1.
  const send = () =>
    new Promise<void>((resolve) => setTimeout(resolve, 1000)).then(() => setSent((count) => count + 1));
  // A style prop comes with the state it acts in: `disabledIconStyle` is passed together with
  // `disabled`, `iconStyle` to enabled buttons. The icon buttons without a text carry an
  // `accessibilityLabel`, as a screen reader would otherwise have no words for them; the one with
  // a `label` has its text.
  return (
    <>
      <Sample title="PrimaryButton (un envío por vez)">
        <PrimaryButton text={`Enviar (${sent})`} onPress={send} />
      </Sample>
      <Sample title="Switch: para tocar, disabled">
        <View style={row}>
          <Switch label="Recibir avisos" value={on} onChange={setOn} />
          <Switch label="Fijo" value disabled onChange={setOn} />
        </View>
      </Sample>
      <Sample title="con imagen, a la izquierda y a la derecha">
        <PrimaryButton text="Me gusta" icon="heart" style={{ marginBottom: 8 }} />
        <PrimaryButton text="Me gusta" icon="heart" iconRight />
      </Sample>
      <Sample title="iconStyle; disabledIconStyle, mientras está apagado">
        <PrimaryButton text="Me gusta" icon="heart" iconStyle={{ width: 14 }} style={{ marginBottom: 8 }} />
        <PrimaryButton text="Me gusta" icon="heart" disabled disabledIconStyle={{ tintColor: 'black' }} />
      </Sample>
      <Sample title="loading, disabled, active">
        <PrimaryButton text="Enviar" loading style={{ marginBottom: 8 }} />
        <PrimaryButton text="Enviar" disabled style={{ marginBottom: 8 }} />
        <PrimaryButton text="Siguiendo" active />
      </Sample>
      <Sample title="texto largo">
        <PrimaryButton text={long} />
      </Sample>
      <Sample title="SecondaryButton">
        <SecondaryButton text="Cancelar" style={{ marginBottom: 8 }} />
        <SecondaryButton text="Cancelar" disabled />
      </Sample>
      <Sample title="OutlineButton: con imagen, loading, disabled, otro color">
        <OutlineButton text="Ingresar con e-mail" icon="mail" style={{ marginBottom: 8 }} />
        <OutlineButton text="Ver más" icon="chevron-right" iconRight style={{ marginBottom: 8 }} />
        <OutlineButton text="Enviar" loading style={{ marginBottom: 8 }} />
        <OutlineButton text="Enviar" icon="mail" disabled style={{ marginBottom: 8 }} />
        <OutlineButton text={long} color="rgb(65,64,66)" style={{ marginBottom: 8 }} />
        <OutlineButton text="iconStyle" icon="mail" iconStyle={{ transform: [{ rotate: '-20deg' }] }} />
      </Sample>
      <Sample title="PillButton">
        <View style={row}>
          {['Vendiendo', 'Vendidas', 'Pausadas'].map((text, i) => (
            <PillButton
              key={text}
              text={text}
              additionalText={i === 2 ? undefined : i * 12}
              active={text === chosen}
              onPress={() => setChosen(text)}
            />
          ))}
        </View>
      </Sample>
      <Sample title="PillButton en una fila que se desliza">
        <ScrollArea horizontal contentContainerStyle={{ columnGap: 8 }}>
          {['M', 'Casi sin uso', 'Con etiqueta', 'Usada', 'Con detalles'].map((text) => (
            <PillButton key={text} text={text} active={text === 'Usada'} />
          ))}
        </ScrollArea>
      </Sample>
      <Sample title="PillTabs: la elegida siempre a la vista">
        <PillTabs
          label="Mis Productos"
          tabs={['A la venta', 'Reservados', 'Con Oferta', 'Pendientes'].map((name, i) => ({
            name,
            count: i * 12,
          }))}
          active={tab}
          onPress={openTab}
          pillWidth={110}
        />
      </Sample>
      <Sample title="UnderlinedLinkButton">
        <UnderlinedLinkButton text="¿Olvidaste tu contraseña?" />
      </Sample>
      <Sample title="TextLinkButton: normal, disabled, loading">
        <View style={row}>
          <TextLinkButton text="Reintentar" />
          <TextLinkButton text="Reintentar" disabled />
          <TextLinkButton text="Reintentar" loading />
        </View>
      </Sample>
      <Sample title="con imagen, sobre un fondo oscuro: a la izquierda, a la derecha, disabledIconStyle">
        <View style={[row, { backgroundColor: 'rgb(65,64,66)' }]}>
          <TextLinkButton text="Ayuda" icon="info" iconStyle={{ width: 14 }} />
          <TextLinkButton
            text="Ir a pagar"
            icon="chevron-right"
            iconRight
            buttonStyle={{ paddingHorizontal: 20 }}
          />
          <TextLinkButton text="Ayuda" icon="info" disabled disabledIconStyle={{ opacity: 0.4 }} />
        </View>
      </Sample>
      <Sample title="IconButton: normal, medium, small, disabled, con texto">
        <View style={[row, { flexWrap: 'wrap' }]}>
          <IconButton icon="trash" accessibilityLabel="Borrar" />
          <IconButton icon="trash" accessibilityLabel="Borrar" medium />
          <IconButton icon="trash" accessibilityLabel="Borrar" small />
          <IconButton icon="trash" accessibilityLabel="Borrar" disabled />
          <IconButton icon="trash" label="Vaciar" color="rgb(241,95,103)" fontSize={14} medium bold />
        </View>
      </Sample>
      <Sample title="RadioDot, flechas de carrusel">
        <View style={row}>
          <RadioDot />
          <RadioDot selected />
        </View>
        <View style={{ height: 60, marginTop: 8, backgroundColor: 'rgb(247,236,226)' }}>
          <CarouselLeftArrow />
          <CarouselRightArrow />
        </View>
      </Sample>
    </>
  );
}
