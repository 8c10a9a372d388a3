import { StyleSheet, View } from 'react-native';
import { formatPrice } from '~/base/money';
import { freeShippingTexts } from '~/base/purchase/freeShipping';
import { terms } from '~/base/terms';
import { HeartInfoModal, type HeartInfoModalProps } from '~/ui/dialogs/HeartInfoModal';
import { ZofMediumText, ZofText } from '~/ui/text';

const steps = [
  ['1.', 'Elegí la promoción que querés activar'],
  ['2.', 'Configurá las fechas de inicio y fin.'],
  ['3.', 'Listo! Se activa la promo y todas tus seguidoras se enteran :)'],
];

const questions = [
  [
    'Quién asume el costo de la promoción?',
    'El descuento lo asumís vos, como vendedora. Se toma automáticamente del valor del pedido.',
  ],
  [
    'Cómo funciona el 2x1?',
    'Cuando una compradora lleva dos prendas de tu vestidor, la de menor valor es gratis. Por ejemplo: si elige una prenda de $600 y otra de $200, paga solo la de $600.',
  ],
  [
    'Cómo funciona el 3x2?',
    'Cuando una compradora lleva tres prendas de tu vestidor, la de menor valor es gratis. Por ejemplo: si elige prendas de $600, $500 y $200, la de $200 es gratis.',
  ],
  [
    'Cómo funcionan el 20, 30 o 40% de descuento extra?',
    'El descuento extra se aplica sobre el precio de venta publicado de todos los productos que compren en tu vestidor. No hay mínimo ni máximo de compra.',
  ],
  [
    freeShippingTexts.question,
    `Le regalás a la compradora el costo de envío, que se descuenta de tu ganancia por esa compra. Si el envío cuesta más que tu ganancia, la compradora no puede aplicar la promo. Por ejemplo: por un producto de $3.000 ganás el ${terms.sellersPart}% ($${formatPrice(30 * terms.sellersPart)}), así que el envío tiene que costar menos que eso.`,
  ],
  [
    'La promo es acumulable con una oferta?',
    'Si. En caso que tengas ofertas activas, la promoción se va a acumular con la oferta.',
  ],
];

export const PromotionsInfoModal = (props: Pick<HeartInfoModalProps, 'visible' | 'onClose'>) => (
  <HeartInfoModal {...props} title="Cómo funcionan las promos?">
    <View style={styles.text}>
      {steps.map(([lead, text]) => (
        <ZofText key={lead} fontSize={16}>
          <ZofMediumText fontSize={16}>{lead}</ZofMediumText>
          {` ${text}`}
        </ZofText>
      ))}
      <ZofMediumText fontSize={16}>Tip: Cuantas más seguidoras tengas, más chances de vender!</ZofMediumText>
      {questions.map(([question, answer]) => (
        <View key={question}>
          <ZofMediumText fontSize={16}>{question}</ZofMediumText>
          <ZofText fontSize={16}>{answer}</ZofText>
        </View>
      ))}
    </View>
  </HeartInfoModal>
);

const styles = StyleSheet.create({ text: { rowGap: 18 } });
