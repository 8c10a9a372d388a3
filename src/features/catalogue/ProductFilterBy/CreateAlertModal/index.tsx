/*
 * Shows the form for a new alert: chips with the chosen filters, a title, a frequency and the save
 * button. `useNewAlert` holds the state of the form and saves it, while this component only draws
 * that state and passes input back. The chips are built separately, from the filters and the names
 * in the store. After a successful save the title goes to `getName`, and from then on the caller
 * decides what is visible.
 */
import { useMemo } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { ProductFilterState } from '~/base/filters';
import type { AlertFrequency } from '~/base/records/alert';
import { AlertChips } from '~/features/catalogue/shared/AlertChips';
import { chipsOfFilters } from '~/features/catalogue/shared/chips';
import { useAppSelector } from '~/state/hooks';
import { RadioDot } from '~/ui/buttons/RadioDot';
import { DialogModal } from '~/ui/dialogs/DialogModal';
import { CheckedField, errorRed } from '~/ui/inputs/CheckedField';
import { TextField } from '~/ui/inputs/TextField';
import { ReadAloud } from '~/ui/layout/ReadAloud';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Press } from '~/ui/press';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { useNewAlert } from './useNewAlert';

interface CreateAlertModalProps {
  visible: boolean;
  onClose: () => void;
  /** The filters of the new alert. */
  filters: ProductFilterState;
  /** Called with the title when the alert is saved. The caller then has to close the dialog. */
  getName: (title: string) => void;
}

/**
 * `hours` is the value that is saved, with 168 = 7 * 24 for a week. It is also the React key and
 * decides which radio button is checked, so it has to be unique.
 */
const frequencies: { hours: AlertFrequency; text: string }[] = [
  { hours: 24, text: 'Diaria: 1 vez por dia' },
  { hours: 168, text: 'Semanal: 1 vez por semana' },
];

/** Asks for the title and the frequency of a new alert, and saves it. */
export function CreateAlertModal({ visible, onClose, filters, getName }: CreateAlertModalProps) {
  // Two kinds of failure come back. `untitled` marks the title field and leaves the button usable,
  // so the user can correct it and save. `error` appears under the frequencies, is passed to
  // `ReadAloud`, and disables the button as long as it is set, so a failed request can't be
  // repeated at once.
  const alert = useNewAlert(filters, getName);
  return (
    <DialogModal
      visible={visible}
      onClose={() => {
        onClose();
        // The caller may keep this component mounted while `visible` is false, as
        // CreateAlertButton does. Without the reset, the state of a cancelled form would survive
        // until the next opening.
        alert.reset();
      }}
      primaryActionText="Guardar"
      onPrimaryAction={alert.save}
      disablePrimaryAction={!!alert.error}
      loading={alert.saving}
      hideSecondaryAction
    >
      <ZofMediumText fontSize={22} accessibilityRole="header" style={styles.title}>
        Crear alerta
      </ZofMediumText>
      <ZofMediumText fontSize={16} style={styles.heading}>
        Estas creando una alerta para:
      </ZofMediumText>
      <FilterChips filters={filters} />

      <ZofMediumText fontSize={16} style={styles.heading}>
        Título para la alerta
      </ZofMediumText>
      <CheckedField center error={alert.untitled ? 'El título es requerido' : undefined}>
        <TextField
          accessibilityLabel="Título para la alerta"
          value={alert.title}
          onChangeText={alert.changeTitle}
          autoCapitalize="none"
          returnKeyType="done"
          onSubmitEditing={Keyboard.dismiss}
          style={[styles.field, alert.untitled && styles.missing]}
        />
      </CheckedField>

      <ZofMediumText fontSize={16} style={styles.heading}>
        Elegí la frecuencia
      </ZofMediumText>
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel="Elegí la frecuencia"
        style={styles.frequencies}
      >
        {frequencies.map(({ hours, text }) => (
          <Press
            key={hours}
            accessibilityRole="radio"
            aria-checked={alert.frequency === hours}
            onPress={() => alert.setFrequency(hours)}
            style={styles.frequency}
          >
            <RadioDot selected={alert.frequency === hours} />
            <ZofLightText fontSize={15} style={styles.frequencyText}>
              {text}
            </ZofLightText>
          </Press>
        ))}
      </View>
      <ReadAloud says={alert.error}>
        {!!alert.error && (
          <ZofText fontSize={14} style={styles.error}>
            *{alert.error}
          </ZofText>
        )}
      </ReadAloud>
    </DialogModal>
  );
}

/**
 * Translates the filters into chips. The filters mostly hold ids, so the names come from the lists
 * in the store: size 3 becomes 'XL' if the store has a size with that id and name.
 */
function FilterChips({ filters }: { filters: ProductFilterState }) {
  // Each list has its own selector, so changes elsewhere in the store don't render the chips
  // again.
  const tree = useAppSelector(({ category }) => category.categoryStruct);
  const brands = useAppSelector(({ brand }) => brand.brands);
  const sizes = useAppSelector(({ size }) => size.sizes);
  const tags = useAppSelector((state) => state.tags.tags);
  const colors = useAppSelector((state) => state.colors.colors);
  // Typing a title renders the form again with the same filters, and the memo then reuses the
  // chips. All the lists are dependencies, because one that loads later may bring names that were
  // missing.
  const chips = useMemo(
    () => chipsOfFilters(filters, { tree, brands, sizes, tags, colors }),
    [filters, tree, brands, sizes, tags, colors],
  );
  return (
    <ScrollArea
      nestedScrollEnabled
      showsVerticalScrollIndicator
      automaticallyAdjustKeyboardInsets={false}
      style={styles.chipsArea}
    >
      <AlertChips chips={chips} style={styles.chips} />
    </ScrollArea>
  );
}

/**
 * `missing` follows `field` in the style array of the title, so its red replaces the grey of the
 * border. `flexShrink` on the frequency text lets a long line wrap beside the dot instead of
 * running out of the dialog.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: 15, color: ThemeColors.zofRed, textAlign: 'center' },
  heading: { marginTop: 16, textAlign: 'center' },
  // The limit keeps the title and its error visible with many filters too. It cuts a row of chips in half, which shows
  // that the area scrolls.
  chipsArea: { flexGrow: 0, maxHeight: 113, marginTop: 10 },
  chips: { justifyContent: 'center' },
  field: {
    width: '70%',
    alignSelf: 'center',
    paddingVertical: 6,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.darkGrey,
    fontSize: 20,
    textAlign: 'center',
  },
  missing: { borderBottomColor: errorRed },
  error: { marginTop: 6, color: errorRed, textAlign: 'center' },
  frequencies: { alignSelf: 'center', marginTop: 4 },
  frequency: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  frequencyText: { flexShrink: 1 },
});
