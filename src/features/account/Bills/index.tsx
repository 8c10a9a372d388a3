/*
 * Lists the months of the chosen year and has the invoices of one of them mailed. A press runs
 * `request`, which marks the month as asked, waits for `mailBills` and then opens either the
 * dialog of success or that of failure. One request runs at a time, because `asked` disables the
 * buttons of all rows until the answer is there.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MONTHS } from '~/base/labels/months';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isFailure } from '~/state/core/ask';
import { hasNoBills, mailBills } from '~/state/financial/bills';
import { useAppSelector } from '~/state/hooks';
import { HeartInfoModal } from '~/ui/dialogs/HeartInfoModal';
import { useHeader } from '~/ui/header/useHeader';
import { Divider } from '~/ui/layout/Divider';
import { InfoHeaderBanner } from '~/ui/layout/InfoHeaderBanner';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { SearchableSelect } from '~/ui/pickers/SearchableSelect';
import { ZofBoldText, ZofText } from '~/ui/text';
import { billsFrom, yearsUntil } from './available';
import { MonthRow } from './MonthRow';

/**
 * Having no invoices in a month also comes back as a failure, but trying again wouldn't help, so
 * it has its own text.
 */
const problems = {
  none: 'No se pudo encontrar facturas del mes seleccionado.',
  failed: 'No pudimos enviar tus facturas, intentá nuevamente.',
};

/** Sends the user the invoices of a month by e-mail. */
export default function Bills() {
  useHeader({ title: 'Mis Facturas' });
  const email = useAppSelector(({ auth }) => auth.email);
  // Kept from the first render, so that the list of years and the dates in the rows are reckoned
  // from the same day, even if the page stays open past midnight.
  const [today] = useState(() => new Date());
  const [year, setYear] = useState(today.getFullYear());
  // The month being requested, counted from 1. Undefined while nothing is under way.
  const [asked, setAsked] = useState<number>();
  const [isSent, setSent] = useState(false);
  const error = useErrorDialog();

  // Uses the year that was selected at the press. Choosing another year meanwhile changes the rows
  // but not the request.
  const request = async (month: number) => {
    setAsked(month);
    const last = await mailBills(year, month);
    // Cleared for success and failure alike, before a dialog opens. Otherwise the buttons would
    // stay disabled and the user couldn't try again.
    setAsked(undefined);
    // `tell` shows this message unless the app has already told the user, or it is unclear whether
    // the server did it; then it has a text of its own.
    if (isFailure(last)) error.tell(last, { message: problems[hasNoBills(last) ? 'none' : 'failed'] });
    else setSent(true);
  };
  // `Object.entries` gives the months as strings, hence `Number(month)` for `billsFrom` and
  // `request`, and the comparison with '1', which leaves out the line above January. On 31 May
  // 2026, for example, April has a button and May shows "11/06".
  return (
    <ScreenSafeArea>
      <ScrollArea>
        <InfoHeaderBanner
          title="Solicitá tu factura"
          subTitle="Recibí por mail tus facturas seleccionando el mes y año que necesites."
          height={130}
        />
        <View style={styles.year}>
          <ZofText fontSize={16}>Seleccionar año:</ZofText>
          <SearchableSelect
            title="Año"
            options={yearsUntil(today)}
            optName="name"
            optValue="id"
            optSelected={{ id: year, name: String(year) }}
            onSelect={({ id }) => setYear(id)}
            containerStyle={styles.select}
          />
        </View>
        {Object.entries(MONTHS).map(([month, name]) => (
          <View key={month}>
            {month !== '1' && <Divider style={styles.line} />}
            <MonthRow
              name={name}
              from={billsFrom(year, Number(month), today)}
              isAsked={asked === Number(month)}
              disabled={asked !== undefined}
              onPress={() => request(Number(month))}
            />
          </View>
        ))}
      </ScrollArea>
      <HeartInfoModal visible={isSent} onClose={() => setSent(false)} title="Facturas solicitadas">
        <ZofText fontSize={16} style={styles.sent}>
          Tus facturas serán enviadas al siguiente correo electrónico:{' '}
          <ZofBoldText fontSize={16}>{email}</ZofBoldText>
        </ZofText>
      </HeartInfoModal>
      {error.dialog}
    </ScreenSafeArea>
  );
}

/**
 * `width: 'auto'` lets the margins shorten the line, so that it starts and ends with the text of
 * the rows, which have the same 20 at their sides.
 */
const styles = StyleSheet.create({
  year: { flexDirection: 'row', alignItems: 'center', columnGap: 12, padding: 20 },
  select: { width: 100 },
  line: { width: 'auto', marginHorizontal: 20 },
  sent: { textAlign: 'center' },
});
