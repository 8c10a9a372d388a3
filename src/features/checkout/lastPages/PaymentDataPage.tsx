import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { leftToPay } from '~/base/orders/payment';
import { deadline } from '~/base/orders/statusText';
import type { OrderGroupRecord } from '~/base/records/order';
import { useBack } from '~/platform/back';
import { HomeHeaderButton } from '~/ui/header/HomeHeaderButton';
import { useHeader } from '~/ui/header/useHeader';
import { ContentCard } from '~/ui/layout/ContentCard';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Picture } from '~/ui/Picture';
import { ZofBoldText, ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { PaymentData } from './PaymentData';

interface PaymentDataPageProps {
  /** From `useBoughtGroup`. */
  group: OrderGroupRecord | undefined;
  /** What the buyer has to do until the deadline, as in "Tenés hasta el 5 ene a las 9:05 hs. para pagar". */
  toDo: string;
  /** Whether the header has a button to the home page. */
  home?: boolean;
  /** Shown in the white card, below the amount. */
  children?: ReactNode;
  /** Shown below the white card. */
  below?: ReactNode;
  /** Shown at the bottom. It stays visible while the rest scrolls. */
  footer?: ReactNode;
}

/**
 * The last page of a purchase that still has to be paid. It tells the amount, the deadline and how to pay. The
 * user can't go back from here, so the page needs buttons to leave it.
 */
export function PaymentDataPage({ group, toDo, home, children, below, footer }: PaymentDataPageProps) {
  useHeader({ title: `Pedido ${group?.id ?? ''}`, back: null, left: home ? HomeHeaderButton : undefined });
  useBack(() => undefined);
  const page = (
    <ScreenSafeArea style={styles.page}>
      <ScrollArea contentContainerStyle={styles.content}>
        {!!group?.checkpoint && (
          <ZofText fontSize={14.5} style={styles.deadline}>
            {deadline(group.checkpoint, toDo)}
          </ZofText>
        )}
        <ContentCard style={styles.card}>
          <View style={styles.title}>
            <Picture name="bank" size={30} />
            <ZofMediumText fontSize={21} accessibilityRole="header">
              Datos para el pago
            </ZofMediumText>
          </View>
          <ZofBoldText fontSize={18}>Monto: ${formatCurrency(leftToPay(group ?? {}))}</ZofBoldText>
          {children}
        </ContentCard>
        {below}
      </ScrollArea>
      {footer}
    </ScreenSafeArea>
  );
  return group ? <PaymentData groupId={group.id}>{page}</PaymentData> : page;
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'rgb(239,237,237)' },
  content: { rowGap: 20, padding: 20 },
  deadline: {
    padding: 14,
    borderRadius: 10,
    lineHeight: 22,
    overflow: 'hidden',
    backgroundColor: ThemeColors.backgroundYellow,
  },
  card: { rowGap: 14, borderRadius: 12 },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
});
