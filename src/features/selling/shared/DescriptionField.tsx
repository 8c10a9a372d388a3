/*
 * Provides a description field with a character count, and the rules that go with it. The two are
 * separate components without shared state, so a page can place them as it likes. The text belongs
 * to the caller, which gets each change through `onChangeText`.
 */
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '~/base/config';
import { navigate } from '~/navigation/navigation';
import { plainKeyboard } from '~/platform/input';
import { TextField } from '~/ui/inputs/TextField';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { fitFontSize, ThemeColors, windowSize } from '~/ui/theme';

/**
 * Sets both the typing limit and the point where the count turns red. The count's text spells out
 * 500 itself, so a new limit has to be entered there too.
 */
export const LONGEST_DESCRIPTION = 500;

interface DescriptionFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  /** Doesn't let the user type more than 500 characters. Without `stops` the count turns red instead. */
  stops?: boolean;
}

/**
 * The length counts UTF-16 units, so many emoji add two. The count is still in its normal colour
 * at 500 and turns red at 501.
 */
export const DescriptionField = ({ value, onChangeText, stops }: DescriptionFieldProps) => (
  <View style={styles.field}>
    <TextField
      multiline
      accessibilityLabel="Descripción"
      placeholder="Talle real de la etiqueta + medidas + tela + color + formas de uso + lo que quieras agregar"
      keyboardType={plainKeyboard}
      maxLength={stops ? LONGEST_DESCRIPTION : undefined}
      value={value}
      onChangeText={onChangeText}
      style={styles.box}
    />
    <ZofText fontSize={12} style={[styles.count, value.length > LONGEST_DESCRIPTION && styles.tooLong]}>
      {`${value.length}/500 caracteres`}
    </ZofText>
  </View>
);

/**
 * Opens the article through the Help route. Its path is already percent-encoded and must not be
 * encoded again.
 */
const openArticle = () =>
  navigate('Help', {
    uri: `${AppConfig.zenDeskURL}/hc/es/articles/360056110632--Qu%C3%A9-productos-puedo-vender-`,
  });

/** The rules for descriptions. `brief` leaves out the ones that resellers know. */
export const DescriptionRules = ({ brief }: { brief?: boolean }) => (
  <View style={styles.rules}>
    <ZofMediumText fontSize={14}>Importante!</ZofMediumText>
    <ZofText fontSize={13}>No incluyas datos de contacto o tu publicación será dada de baja.</ZofText>
    {!brief && (
      <>
        <ZofText fontSize={13}>
          Publicá solo productos en buen estado. Lo que le regalarías a una amiga ;)
        </ZofText>
        <Press accessibilityRole="link" hitSlop={15} onPress={openArticle} style={styles.link}>
          <ZofMediumText fontSize={13} style={styles.linkText}>
            Leer más{' '}
          </ZofMediumText>
          <Picture name="help-circle" size={16} tint={ThemeColors.zofRed} />
        </Press>
      </>
    )}
  </View>
);

/**
 * The height of the box is worked out once, when the module loads, so it doesn't follow a later
 * change of the window. A width of 320 gives 150, and 360 gives 250. On Android,
 * `textAlignVertical` is needed to start the text at the top of the tall box instead of its
 * middle.
 */
const styles = StyleSheet.create({
  field: { rowGap: 6 },
  box: {
    height: windowSize.windowWidth > 320 ? 250 : 150,
    paddingVertical: 12,
    paddingHorizontal: 14,
    fontSize: 18,
    lineHeight: fitFontSize(24),
    textAlignVertical: 'top',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: ThemeColors.fontColorGray,
    backgroundColor: ThemeColors.white,
  },
  count: { alignSelf: 'flex-end' },
  tooLong: { color: ThemeColors.zofRed },
  rules: { rowGap: 6 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  linkText: { color: ThemeColors.zofRed },
});
