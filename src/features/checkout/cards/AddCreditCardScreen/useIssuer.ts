import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CardIssuerRecord } from '~/base/records/checkout';
import { ask } from '~/state/core/ask';
import { list, record, type Raw } from '~/state/core/body';
import { financialService } from '~/state/financial/service';

const firstOf = (body: Raw<{ results: CardIssuerRecord[] }>) => {
  const results = record(body, 'results').results as unknown as Raw<CardIssuerRecord[]>;
  return list(results, 'id', 'payment_type_id', 'settings')[0];
};

/**
 * Requests the issuer of a card by the first digits of its number. Returns a function that returns the issuer for
 * a number, or undefined if it isn't known. An issuer for which `refuse` returns true is ignored.
 */
export function useIssuer(
  number: string,
  refuse: (issuer: CardIssuerRecord) => boolean,
): (number: string) => CardIssuerRecord | undefined {
  const [found, setFound] = useState<{ digits: string; issuer: CardIssuerRecord }>();
  const digits = number.length > 3 ? number.slice(0, 6) : '';
  const asked = useRef('');
  const isRefused = useEffectEvent(refuse);
  useEffect(() => {
    if (digits === asked.current) return;
    asked.current = digits;
    if (!digits) return;
    void ask(() => financialService.getIssuer(digits), firstOf, 200).then(({ body: issuer, meta }) => {
      if (digits !== asked.current) return;
      if (issuer && !isRefused(issuer)) setFound({ digits, issuer });
      // The request has failed. It is sent again when the number changes.
      if (meta) asked.current = '';
    });
  }, [digits, number]);
  return (card) => (found && card.startsWith(found.digits) ? found.issuer : undefined);
}
