import type { Outcome } from '~/state/core/ask';

export const TRY_AGAIN = 'Hubo un error, por favor intenta de nuevo';

/** What the server says of a payout account or an address that it refused, if it says anything. */
export function messageOf(last: Outcome): string | undefined {
  const { error } = last as { error?: { message?: unknown } | null };
  return typeof error?.message === 'string' ? error.message || undefined : undefined;
}
