import type { Outcome } from '~/state/core/ask';

export const TRY_AGAIN = 'Hubo un error, por favor intenta de nuevo';

/** The server's message if it refused a payout account or an address. */
export function messageOf(last: Outcome): string | undefined {
  const { error } = last as { error?: { message?: unknown } | null };
  return typeof error?.message === 'string' ? error.message || undefined : undefined;
}
