import { useRef, type ComponentRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { CardRecord } from '~/base/records/checkout';
import { PaymentMethodOption } from '~/features/checkout/shared/PaymentMethodOption';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Press } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface CardRowProps {
  card: CardRecord;
  onPress: () => void;
  onDelete: () => void;
}

const MARGIN = 20;

/** A saved card. Swiping it to the left shows the button that deletes it. */
export function CardRow({ card, onPress, onDelete }: CardRowProps) {
  const row = useRef<ComponentRef<typeof ScrollArea>>(null);
  const { width } = useWindowDimensions();
  const remove = () => {
    row.current?.scrollTo({ x: 0 });
    onDelete();
  };
  return (
    <ScrollArea ref={row} horizontal pagingEnabled>
      <View style={[styles.card, { width }]}>
        <PaymentMethodOption
          icon={{ uri: card.secure_thumbnail }}
          title={`**** ${card.last_four_digits}`}
          onPress={onPress}
          chevron
        />
      </View>
      <Press
        label={`Eliminar la tarjeta terminada en ${card.last_four_digits}`}
        onPress={remove}
        style={styles.delete}
      >
        <ZofMediumText style={styles.white}>Eliminar</ZofMediumText>
      </Press>
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  // Leaves room for the shadow of the card.
  card: { paddingHorizontal: MARGIN, paddingVertical: 6 },
  // As high as the card, and with the same distance to the edge.
  delete: {
    width: 100,
    minHeight: 66,
    marginVertical: 6,
    marginRight: MARGIN,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: ThemeColors.liveRed,
  },
  white: { color: ThemeColors.white },
});
