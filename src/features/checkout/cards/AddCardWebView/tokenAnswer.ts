import { errorDictionay } from '~/state/financial/paymentGatewayApi';

interface Refusal {
  code?: string | number;
  cause?: { code?: string | number }[];
}
interface CardAnswer {
  token?: { id?: string };
  error?: Refusal | Refusal[];
}

/** What the gateway finds fault with, in words; nothing when it gives no reason. */
function reasonOf(error: CardAnswer['error']): string | undefined {
  const first = Array.isArray(error) ? error[0] : error;
  const code = first?.cause?.[0]?.code ?? first?.code;
  return code === undefined ? undefined : errorDictionay(code);
}

/** Nothing for what the page says for purposes of its own. */
export function readAnswer(text: string): { isToken: boolean; reason?: string } | undefined {
  try {
    const answer = JSON.parse(text) as CardAnswer | null;
    if (answer?.token?.id && !answer.error) return { isToken: true };
    return { isToken: false, reason: reasonOf(answer?.error) };
  } catch {
    return undefined;
  }
}
