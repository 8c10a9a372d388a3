/*
 * Renders one month either with the date from which its invoices can be had or with the button
 * that asks for them. `from` decides between the two, so a month with a date can't be requested.
 */
import { StyleSheet, View } from 'react-native';
import { Loader } from '~/ui/layout/Loader';
import { Picture } from '~/ui/Picture';
import { ButtonPress } from '~/ui/press';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface MonthRowProps {
  /**
   * Also part of the button's label, as in "SOLICITAR Marzo", because the visible text is the same
   * in every row.
   */
  name: string;
  /** The day on which the month's invoices become available. Undefined if they already are. */
  from: string | undefined;
  /**
   * Whether this month is the one being requested. It turns the text grey and puts a loader in
   * place of the envelope, while `disabled` blocks the buttons of the other months too.
   */
  isAsked: boolean;
  /** Whether the invoices of any month are being requested. */
  disabled: boolean;
  /**
   * Its result is ignored, so an async function will do. It has to deal with its own failures.
   */
  onPress: () => unknown;
}

export const MonthRow = ({ name, from, isAsked, disabled, onPress }: MonthRowProps) => (
  <View style={styles.row}>
    <ZofBoldText fontSize={20} style={styles.grey}>
      {name}
    </ZofBoldText>
    {from ? (
      <ZofText fontSize={14} style={[styles.grey, styles.from]}>
        Disponibles a partir del {from}
      </ZofText>
    ) : (
      <ButtonPress label={`SOLICITAR ${name}`} disabled={disabled} onPress={onPress} style={styles.button}>
        <ZofBoldText fontSize={14} style={isAsked ? styles.grey : styles.red}>
          SOLICITAR
        </ZofBoldText>
        <View style={styles.icon}>
          {isAsked ? <Loader size="small" /> : <Picture name="mail" size={20} tint={ThemeColors.zofRed} />}
        </View>
      </ButtonPress>
    )}
  </View>
);

/**
 * `icon` has a fixed size, equal to that of the picture, so the text beside it doesn't move when
 * the loader takes over.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingHorizontal: 20,
  },
  grey: { color: ThemeColors.warmGray },
  red: { color: ThemeColors.zofRed },
  from: { flexShrink: 1, textAlign: 'right' },
  button: { height: 44, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  icon: { width: 20, height: 20 },
});
