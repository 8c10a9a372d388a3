/*
 * Shows the form for brands, interests and sizes and passes each press on to useChoices, which
 * holds the choices and saves them. The three lists keep no choices of their own: they draw what
 * `chosen` contains and report a press, and the new value comes back to them through `chosen`.
 * What can be chosen comes from `offered` and doesn't change while the user edits.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toggled } from '~/base/filters';
import { BrandPickerList } from '~/ui/filters/BrandPickerList';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofBoldText, ZofMediumText, ZofText } from '~/ui/text';
import { sellFlowStyles, ThemeColors } from '~/ui/theme';
import type { ProfileChoices } from './loadProfileChoices';
import { SizeRows } from './SizeRows';
import { useChoices } from './useChoices';
import { SubCategoryCheckList } from './SubCategoryCheckList';

const Question = ({ text }: { text: string }) => (
  <ZofMediumText fontSize={17} accessibilityRole="header" style={styles.question}>
    {text}
  </ZofMediumText>
);

interface ChoicesFormProps {
  /**
   * Holds both the options and the earlier choices. The earlier ones are in `offered.chosen` and
   * are the starting point of the form.
   */
  offered: ProfileChoices;
}

/**
 * Each handler gives `change` only the part that it concerns. For brands and interests, that is a
 * new list made from the current ids and the pressed one; for sizes, it is the complete object
 * that SizeRows has put together. Interests are wrapped as `subCategories`, the name that the
 * check list expects.
 */
export function ChoicesForm({ offered }: ChoicesFormProps) {
  const { chosen, change, save, isSending } = useChoices(offered.chosen);
  // The text in the brand search is kept apart from `chosen`, so typing there neither counts as an
  // unsaved change nor gets sent.
  const [brandText, setBrandText] = useState('');
  return (
    <>
      <ScrollArea>
        <View style={styles.band}>
          <ZofBoldText fontSize={17} accessibilityRole="header" style={styles.title}>
            PERSONALIZÁ TU PERFIL
          </ZofBoldText>
          <ZofText fontSize={14}>así te mostramos los mejores productos!</ZofText>
        </View>
        <View style={styles.content}>
          <Question text="Seleccioná tus marcas" />
          <BrandPickerList
            brands={offered.brands}
            filter={chosen}
            onPress={({ id }) => change({ brands: toggled(chosen.brands, id) })}
            brandText={brandText}
            handleChangeBrandText={setBrandText}
            showTitle={false}
          />
          <Question text="Seleccioná tus intereses" />
          <SubCategoryCheckList
            subCategories={offered.interests}
            filter={{ subCategories: chosen.interests }}
            onPress={({ id }) => change({ interests: toggled(chosen.interests, id) })}
          />
          <Question text="Seleccioná tus talles" />
          <SizeRows sizes={offered.sizes} chosen={chosen.sizes} onChange={(sizes) => change({ sizes })} />
        </View>
      </ScrollArea>
      <PrimaryButton
        text="GUARDAR"
        loading={isSending}
        onPress={save}
        style={[sellFlowStyles.button, styles.save]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  band: {
    minHeight: 72,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 4,
    backgroundColor: ThemeColors.headerYellow,
  },
  title: { color: ThemeColors.zofRed },
  content: { paddingHorizontal: 20, paddingBottom: 24 },
  // Negative, because the lists below the questions have a margin of their own.
  question: { marginTop: 24, marginBottom: -8 },
  save: { marginTop: 10 },
});
