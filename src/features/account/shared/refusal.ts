import type { Outcome } from '~/state/core/ask';

export const TRY_AGAIN = 'Hubo un error, por favor intenta de nuevo';

/** Faults of this kind are mended by hand. */
const FOR_SUPPORT = 'Error 5';

/** What the server says of a payout account or an address that it refused, if it says anything. */
export function refusalOf(last: Outcome): string | undefined {
  const { error } = last as { error?: { message?: unknown } | null };
  const message = error?.message;
  if (typeof message !== 'string' || !message) return undefined;
  return isForSupport(message) ? `${message}: Contactá a atención al cliente` : message;
}
export const isForSupport = (message: string) => message.includes(FOR_SUPPORT);
