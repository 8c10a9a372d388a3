/*
 * Draws the card of one returned product: the item, the choice of a reason, and, where photos are
 * needed, the photos with an optional comment. It stores nothing itself. Each input sends only the
 * field that it changed through onChange, and the new value comes back in row.
 */
import { StyleSheet, View } from 'react-native';
import { orderConstants } from '~/base/labels/orders';
import type { ChangeMotive } from '~/base/records/order';
import { CheckedField } from '~/ui/inputs/CheckedField';
import { LabeledTextInput } from '~/ui/inputs/LabeledTextInput';
import { ContentCard } from '~/ui/layout/ContentCard';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { ExchangeItem } from '../shared/exchange/ExchangeItem';
import { FaultPhotos, type FaultPhotosProps } from './FaultPhotos';
import type { Row } from './useReturnRows';

/**
 * The two omitted props are made here from the row: the photos are row.images, and dropping them
 * is a change to an empty list. The parent still has to pass resizing and onAddPhotos.
 */
interface ReasonRowProps extends Omit<FaultPhotosProps, 'photos' | 'onDropPhotos'> {
  row: Row;
  /** What is missing for this product. */
  error?: string;
  /** The product was free and has to be returned with the others, so the buyer gives no reason for it. */
  mandatory: boolean;
  /**
   * Decided by the parent from the row's motive, so the photo block can appear or vanish as soon
   * as another reason is chosen.
   */
  needsPhotos: boolean;
  /**
   * Gets a partial row. The receiver has to merge it into the old one, or the other fields would
   * be lost.
   */
  onChange: (news: Partial<Row>) => void;
}

/**
 * The rest argument photos holds no pictures, just resizing and onAddPhotos, which go on to
 * FaultPhotos unchanged.
 */
export const ReasonRow = ({ row, error, mandatory, needsPhotos, onChange, ...photos }: ReasonRowProps) => (
  <ContentCard style={styles.card}>
    <View style={styles.item}>
      <ExchangeItem item={row} mandatory={mandatory} />
    </View>
    {!mandatory && (
      <CheckedField error={error}>
        <DropdownSelect
          title="Seleccionar opción"
          label={`Razón del cambio de ${row.product.title}`}
          options={orderConstants.CHANGE_MOTIVE_AS_LIST}
          optName="name"
          optValue="value"
          optSelected={row.motive}
          onSelect={({ value }) => onChange({ motive: value as ChangeMotive })}
        />
      </CheckedField>
    )}
    {needsPhotos && (
      <>
        <FaultPhotos photos={row.images} onDropPhotos={() => onChange({ images: [] })} {...photos} />
        <LabeledTextInput
          label="Danos mas información sobre el estado (opcional)"
          value={row.comment}
          onChangeText={(comment) => onChange({ comment })}
          styleLabel={styles.label}
        />
      </>
    )}
  </ContentCard>
);

const styles = StyleSheet.create({
  card: { padding: 14, rowGap: 14 },
  item: { flexDirection: 'row' },
  label: { fontSize: 14 },
});
