/*
 * Draws the button that starts a direct purchase once the auth guard lets the press through. It
 * holds no state of the purchase: `buy` and `busy` come from the caller's `useBuyNow`.
 */
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { styles } from './styles';
import type { useBuyNow } from './useBuyNow';

export function BuyNowButton({ buy, busy }: Pick<ReturnType<typeof useBuyNow>, 'buy' | 'busy'>) {
  const { validateWithCallback } = useAuthGuard();
  return (
    <PrimaryButton
      text="COMPRAR YA"
      loading={busy}
      onPress={() => validateWithCallback(() => void buy())}
      style={[styles.button, styles.half]}
      textStyle={styles.text}
    />
  );
}
