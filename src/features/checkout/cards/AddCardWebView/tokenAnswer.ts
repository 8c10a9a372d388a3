interface Refusal {
  code?: string | number;
  cause?: { code?: string | number }[];
}
interface CardAnswer {
  token?: { id?: string };
  error?: Refusal | Refusal[];
}

/** The texts for the gateway's error codes. */
const texts: Record<string, string> = {
  E301: 'Ingresa un número de tarjeta válido',
  E302: 'Revisa el código de seguridad',
  316: 'Ingresa un nombre válido',
  322: 'El tipo de documento es inválido',
  323: 'Revisa tu documento',
  324: 'El documento es inválido',
  325: 'El mes es inválido',
  326: 'El año es inválido',
  E205: 'El año es inválido',
};
const errorDictionay = (code: string | number): string =>
  (Object.hasOwn(texts, code) && texts[code]) || 'Revisa los datos';

/** The text for the gateway's error. Undefined if the error has no code. */
function reasonOf(error: CardAnswer['error']): string | undefined {
  const first = Array.isArray(error) ? error[0] : error;
  const code = first?.cause?.[0]?.code ?? first?.code;
  return code === undefined ? undefined : errorDictionay(code);
}

/** Reads a message from the page. Undefined if it isn't JSON: then it isn't the answer to our request. */
export function readAnswer(text: string): { isToken: boolean; reason?: string } | undefined {
  try {
    const answer = JSON.parse(text) as CardAnswer | null;
    if (answer?.token?.id && !answer.error) return { isToken: true };
    return { isToken: false, reason: reasonOf(answer?.error) };
  } catch {
    return undefined;
  }
}
