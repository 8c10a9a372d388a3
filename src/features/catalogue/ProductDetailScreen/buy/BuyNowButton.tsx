import type { ProductRecord } from '~/base/records/product';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { styles } from './styles';
import { useBuyNow } from './useBuyNow';

export function BuyNowButton({ product }: { product: ProductRecord }) {
  const { validateWithCallback } = useAuthGuard();
  const { buy, busy, errorDialog } = useBuyNow(product);
  return (
    <>
      <PrimaryButton
        text="COMPRAR YA"
        loading={busy}
        onPress={() => validateWithCallback(() => void buy())}
        style={[styles.button, styles.half]}
        textStyle={styles.text}
      />
      {errorDialog}
    </>
  );
}
