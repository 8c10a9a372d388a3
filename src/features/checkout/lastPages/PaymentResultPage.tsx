import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OrderGroupRecord } from '~/base/records/order';
import { useBack } from '~/platform/back';
import { useAppDispatch } from '~/state/hooks';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { HomeHeaderButton } from '~/ui/header/HomeHeaderButton';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ThemeColors } from '~/ui/theme';
import { openMyPurchases } from '../paying/openMyPurchases';

interface PaymentResultPageProps {
  title: string;
  /** The purchase whose tab "Ir a mis compras" opens. */
  group: OrderGroupRecord | undefined;
  /** The result of the payment. */
  children: ReactNode;
  /** Shown below the white block. */
  below?: ReactNode;
}

/** The last page of a payment. The user can't go back from here, only on to her purchases or the home page. */
export function PaymentResultPage({ title, group, children, below }: PaymentResultPageProps) {
  const dispatch = useAppDispatch();
  useHeader({ title, left: HomeHeaderButton });
  useBack(() => undefined);
  return (
    <ScreenSafeArea style={styles.page}>
      <ScrollArea>
        <View style={styles.block}>
          {children}
          <PrimaryButton text="Ir a mis compras" onPress={() => dispatch(openMyPurchases(group))} />
        </View>
        {below}
      </ScrollArea>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'rgb(239,237,237)' },
  block: { rowGap: 20, padding: 20, backgroundColor: ThemeColors.white },
});
