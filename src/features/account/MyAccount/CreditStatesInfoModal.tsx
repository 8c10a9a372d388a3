/*
 * Fills a dialog with two lists of paragraphs: what each state of the credit allows, then how the
 * money of a sale moves through them. The texts are constants of the module, and the parent
 * decides when the dialog is visible.
 */
import { StyleSheet, View } from 'react-native';
import { terms } from '~/base/terms';
import { HeartInfoModal, type HeartInfoModalProps } from '~/ui/dialogs/HeartInfoModal';
import { DialogTitle } from '~/ui/dialogs/texts';
import { LeadParagraph } from '../shared/LeadParagraph';
import { ZofText } from '~/ui/text';

/**
 * The first string of each pair is also its React key, so it must be unique within its list. `as
 * const` keeps the pairs as tuples of two strings, which the destructuring below relies on.
 */
const states = [
  [
    '· DISPONIBLE:',
    'Es el dinero que podés usar para pagar tus compras o retirar via transferencia bancaria o Mercadopago.',
  ],
  [
    '· SOLO PARA COMPRAR:',
    'Es el dinero que podés usar únicamente para pagar tus compras. Corresponde a ventas completadas recientemente, cambios y/o regalos.',
  ],
  [
    '· A LIBERAR:',
    'Es dinero que recibiste, pero que aún no podés usar. Corresponde a ventas enviadas sin completar y/o de cambios pendientes de verificación.',
  ],
] as const;

/**
 * The number of days comes from the same term that withdrawalDay adds to the end of a sale, so
 * this explanation and the day shown under the withdraw button can't drift apart.
 */
const steps = [
  ['1)', 'Apenas la compradora concreta el pedido, nosotras cobramos el dinero.'],
  ['2)', 'Cuando envías el pedido, tu crédito pasa a estar en A LIBERAR.'],
  [
    '3)',
    'Cuando el pedido se completa, el crédito pasa a SOLO PARA COMPRAR y, como su nombre lo indica, podés gastarlo en lo que quieras dentro de Molbrani.',
  ],
  [
    '4)',
    `A los ${terms.daysToWithdraw} días de que el pedido se marcó como completado, el crédito pasa a DISPONIBLE: podés usarlo para comprar en ZOF o retirarlo por transferencia bancaria o Mercadopago.`,
  ],
] as const;

/** Explains what the user can do with the credit in each state, and when the money of a sale reaches it. */
export const CreditStatesInfoModal = (props: Pick<HeartInfoModalProps, 'visible' | 'onClose'>) => (
  <HeartInfoModal {...props}>
    <View style={styles.text}>
      <DialogTitle>Cuáles son los estados del crédito?</DialogTitle>
      {states.map(([lead, text]) => (
        <LeadParagraph key={lead} lead={lead} text={text} />
      ))}
      <DialogTitle>Cuándo se libera el crédito de mi venta?</DialogTitle>
      <ZofText fontSize={16}>Estos son los estados del crédito a medida que avanza tu venta:</ZofText>
      {steps.map(([lead, text]) => (
        <LeadParagraph key={lead} lead={lead} text={text} />
      ))}
    </View>
  </HeartInfoModal>
);

/**
 * Titles and paragraphs are direct children of one View, so this single gap separates them all.
 */
const styles = StyleSheet.create({ text: { rowGap: 18 } });
