/*
 * Shows each dialog of the kit behind a button, and the system's own alerts at the end. The record
 * `dialogs` holds a drawing function for each example; `Dialogs` walks through it twice, by
 * component and by example, and draws a button and the dialog for each. One piece of state holds
 * the function whose dialog is open, so at most one of them is visible. Each function gets its
 * visibility and a way to close, and decides which callbacks of its dialog lead there. To add an
 * example, add an entry to the record.
 */
import { useState, type ReactNode } from 'react';
import { choose, showAlert } from '~/platform/alert';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { ConfirmProductActionModal } from '~/ui/dialogs/ConfirmProductActionModal';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { HeartInfoModal } from '~/ui/dialogs/HeartInfoModal';
import { InfoModal } from '~/ui/dialogs/InfoModal';
import { NoticeDialog } from '~/ui/dialogs/NoticeDialog';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import { TextField } from '~/ui/inputs/TextField';
import { Spacer } from '~/ui/layout/Spacer';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { Sample } from '../Sample';

/**
 * Repeated 14 times this gives about a thousand characters, enough to show what a dialog does with
 * a text that may not fit on the screen.
 */
const long = 'Estás por cambiar la dirección de envío de todas tus compras pendientes. '.repeat(14);
/**
 * Shared by the two product dialogs, so they differ in action and price but not in the name.
 */
const product = 'Campera de jean con corderito, talle M, casi sin uso';

/**
 * The options have a single property, so 'name' serves as both the text shown and the value. `as
 * const` keeps these as literal types when the object is spread into the select.
 */
const percentages = {
  title: 'Porcentaje',
  options: ['10%', '20%', '30%', '40%'].map((name) => ({ name })),
  optName: 'name',
  optValue: 'name',
  // The choice is not kept on this page: the select is here to show a field inside a dialog.
  onSelect: () => {},
} as const;

/**
 * Draws one example. It is called on every render, for closed dialogs too, so it must pass
 * `visible` on to the dialog and not open anything itself. `close` takes no account of the reason:
 * confirming and cancelling both just close the example.
 */
type Draw = (visible: boolean, close: () => void) => ReactNode;

/** For each component, its examples, by the text of the button that opens them. */
const dialogs: Record<string, Record<string, Draw>> = {
  ErrorModal: {
    'Sin textos': (visible, close) => <ErrorModal visible={visible} onClose={close} />,
    'Con extra': (visible, close) => (
      <ErrorModal
        visible={visible}
        onClose={close}
        title="Error"
        message="No pudimos pagar."
        extra="Código 51"
      />
    ),
    'Error largo': (visible, close) => <ErrorModal visible={visible} onClose={close} message={long} />,
    'Sin botón': (visible, close) => (
      <ErrorModal visible={visible} onClose={close} showPrimaryButton={false} />
    ),
  },
  NoticeDialog: {
    // Has a title and no `ok`, while the next example has `ok` and no title, so the pair covers
    // both props.
    Aviso: (visible, close) => (
      <NoticeDialog visible={visible} onClose={close} title="Woohoo!" message="Cambiaste tu contraseña!" />
    ),
    'Aviso con botón': (visible, close) => (
      <NoticeDialog visible={visible} onClose={close} message="No puede ser el mismo" ok />
    ),
  },
  ConfirmModal: {
    'Pregunta corta': (visible, close) => (
      <ConfirmModal
        visible={visible}
        title="Estas segura?"
        message="Querés eliminar la campera de tu carrito?"
        onConfirm={close}
        onCancel={close}
      />
    ),
    'Pregunta larga': (visible, close) => (
      <ConfirmModal visible={visible} title="IMPORTANTE!" message={long} onConfirm={close} onCancel={close} />
    ),
    'Pregunta enviándose': (visible, close) => (
      <ConfirmModal visible={visible} title="Estas segura?" message="Un momento." onCancel={close} loading />
    ),
  },
  InfoModal: {
    // The message ends in emoji, to show them in the dialog's own font and line height.
    Aviso: (visible, close) => (
      <InfoModal
        visible={visible}
        onClose={close}
        title="NUEVO!"
        message="Ahora podés elegir vestidores. 🛒✨"
      />
    ),
  },
  DialogModal: {
    'Con campos': (visible, close) => (
      <DialogModal
        visible={visible}
        onClose={close}
        primaryActionText="Guardar"
        onPrimaryAction={close}
        secondaryActionText="Cancelar"
        onSecondaryAction={close}
      >
        <DialogTitle>Estás cambiando de precio:</DialogTitle>
        <TextField
          placeholder="Nuevo precio"
          style={{ height: 45, marginVertical: 20, borderBottomWidth: 1 }}
        />
        <DropdownSelect {...percentages} />
      </DialogModal>
    ),
    'Programa, en fila': (visible, close) => (
      <DialogModal
        visible={visible}
        onClose={close}
        noClose
        center
        partner
        rowButtons
        primaryActionText="Cancelar"
        onPrimaryAction={close}
        secondaryActionText="Aceptar"
        onSecondaryAction={close}
      >
        <ZofText fontSize={16}>Pausar las solicitudes</ZofText>
      </DialogModal>
    ),
    'Contenido largo, enviándose': (visible, close) => (
      <DialogModal
        visible={visible}
        onClose={close}
        primaryActionText="Guardar"
        secondaryActionText="Cancelar"
        loading
      >
        <DialogMessage>{long}</DialogMessage>
      </DialogModal>
    ),
  },
  ActionModal: {
    'Dos botones': (visible, close) => (
      <ActionModal
        visible={visible}
        onClose={close}
        primaryActionText="SI, CONTINUAR"
        onPrimaryAction={close}
        closeText="Cancelar"
      >
        <DialogTitle>Estás cambiando tu medio de cobro</DialogTitle>
        <DialogMessage>Estás segura?</DialogMessage>
      </ActionModal>
    ),
    'Dos botones en fila, texto largo': (visible, close) => (
      <ActionModal
        visible={visible}
        onClose={close}
        row
        primaryActionText="Confirmar"
        onPrimaryAction={close}
        closeText="Cancelar"
      >
        <DialogMessage>{long}</DialogMessage>
      </ActionModal>
    ),
    'Otro fondo, botones angostos, el primero apagado': (visible, close) => (
      <ActionModal
        visible={visible}
        onClose={close}
        style={{ backgroundColor: ThemeColors.cream }}
        footerStyle={{ alignSelf: 'center', width: 180 }}
        primaryActionText="Continuar"
        primaryActionDisabled
        closeText="Cancelar"
      >
        <DialogMessage>Elegí primero una dirección.</DialogMessage>
      </ActionModal>
    ),
    'Sin botones': (visible, close) => (
      <ActionModal visible={visible} onClose={close}>
        <DialogTitle>No te preocupes!</DialogTitle>
        <DialogMessage>El estado de tu pedido cambia solo.</DialogMessage>
      </ActionModal>
    ),
  },
  ConfirmProductActionModal: {
    // This dialog takes its visibility as `show` inside `data`, together with the product, not as
    // a `visible` prop. This example leaves out the price, the subtext and the button's text; the
    // next one gives all three, with 12500 as a plain number.
    Republicar: (visible, close) => (
      <ConfirmProductActionModal
        data={{ show: visible, productName: product }}
        action="republicando"
        onPrimaryAction={close}
        onSecundaryAction={close}
        onClose={close}
      />
    ),
    'Aceptar oferta': (visible, close) => (
      <ConfirmProductActionModal
        data={{ show: visible, productName: product, price: 12500 }}
        action="aceptando oferta en"
        subtext="El precio va a bajar automáticamente y no lo vas a poder editar por 48hrs."
        primaryActionText="ACEPTAR"
        onPrimaryAction={close}
        onSecundaryAction={close}
        onClose={close}
      />
    ),
  },
  HeartInfoModal: {
    // The body is passed as children, not as a message, so the example has to bring its own text
    // component and size.
    Consejo: (visible, close) => (
      <HeartInfoModal visible={visible} onClose={close} title="Cómo funciona">
        <ZofText fontSize={16}>Publicá tus prendas y cobrá cuando la compradora las reciba.</ZofText>
      </HeartInfoModal>
    ),
  },
};

/**
 * Connects the buttons to the dialogs, and shows the answers that come back from the system's
 * dialogs.
 */
export default function Dialogs() {
  // Holds a function, which needs care: React calls a function given to a setter as an updater, so
  // `setOpen(draw)` would run `draw` and store its result. Hence `setOpen(() => draw)`. A dialog
  // is open when `open === draw`; this comparison works because the functions are made once, with
  // the record, and stay the same between renders. Pressing 'Sin textos' stores its function, that
  // one comparison becomes true, and `close` sets the state back to undefined.
  const [open, setOpen] = useState<Draw>();
  // The last answer, shown in the title of the system sample. Both buttons of the second alert set
  // it. `choose` gives its answer through a promise, and when that is null or undefined the title
  // says 'nada'. The plain alert leaves it as it was.
  const [answer, setAnswer] = useState('');
  // The dialogs are rendered next to their buttons even while closed, so each one sees `visible`
  // change from false to true and back, as it would in a real page, instead of being mounted
  // already open. The texts are React keys, so they must differ within a component; 'Aviso' may
  // appear under two components because their lists are separate.
  return (
    <>
      {Object.entries(dialogs).map(([component, samples]) => (
        <Sample key={component} title={component}>
          {Object.entries(samples).map(([text, draw]) => (
            <Spaced key={text}>
              <OutlineButton text={text} onPress={() => setOpen(() => draw)} />
              {draw(open === draw, () => setOpen(undefined))}
            </Spaced>
          ))}
        </Sample>
      ))}
      <Sample title={`Del sistema ${answer}`}>
        <Spaced>
          <OutlineButton text="Alerta" onPress={() => showAlert('Ups!')} />
        </Spaced>
        <Spaced>
          <OutlineButton
            text="Alerta con botones"
            onPress={() =>
              showAlert('Permisos requeridos', 'La app necesita acceso a tu galería.', [
                { text: 'Cancelar', style: 'cancel', onPress: () => setAnswer('Cancelar') },
                { text: 'Abrir la configuración', onPress: () => setAnswer('Configuración') },
              ])
            }
          />
        </Spaced>
        <OutlineButton
          text="Elegir"
          color={ThemeColors.darkGrey}
          onPress={async () => setAnswer((await choose(['Galería', 'PDF'])) ?? 'nada')}
        />
      </Sample>
    </>
  );
}

/**
 * Puts a gap after its children. It is a constant declared below its use, which works because
 * `Dialogs` reads it when it renders, after the whole module has run. Used while the module loads,
 * for instance in a top-level constant above, it would throw.
 */
const Spaced = ({ children }: { children: ReactNode }) => (
  <>
    {children}
    <Spacer />
  </>
);
