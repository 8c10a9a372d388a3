/*
 * Fills a small `CardFront` for the card that is paying, taking each detail from the token first
 * and from the saved card if the token lacks it.
 */
import type { CheckoutRoutes } from '~/navigation/checkout';
import { CardFront } from '../shared/CardFront';
import type { CardToken } from './token';

type PayingCardProps = { token?: CardToken } & CheckoutRoutes['InstallmentsScreen']['userData'];

/** The chosen card, with only the last digits of its number. */
export function PayingCard({ token, issuer, card }: PayingCardProps) {
  const digits = issuer?.settings[0]?.card_number?.length ?? 16;
  // Dots fill the number up to `digits`: '1111' with 16 becomes twelve dots and 1111. Without
  // known digits it is all dots.
  const last = token?.last_four_digits ?? card?.last_four_digits ?? '';
  const month = token?.expiration_month ?? card?.expiration_month;
  const year = token?.expiration_year ?? card?.expiration_year;
  return (
    <CardFront
      small
      thumbnail={(issuer ?? card)?.secure_thumbnail}
      number={last.padStart(digits, '•')}
      name={(token?.cardholder?.name ?? card?.name ?? '').toUpperCase()}
      exp={month && year ? `${month}/${String(year).slice(-2)}` : 'MM/YY'}
    />
  );
}
