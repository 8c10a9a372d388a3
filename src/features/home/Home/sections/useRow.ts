import { useEffect, useEffectEvent, useState } from 'react';
import { isFailure } from '~/state/core/ask';
import type { Request } from '~/state/core/request';
import { useAppDispatch } from '~/state/hooks';

/**
 * Loads the content of a row each time `wanted` becomes true. After a failure `retry` tries again, and so does the next
 * time that `wanted` becomes true.
 */
export function useRow(wanted: boolean, request: () => Request) {
  const dispatch = useAppDispatch();
  const [row, setRow] = useState<'fresh' | 'failed' | 'retrying'>('fresh');
  if (row !== 'fresh' && !wanted) setRow('fresh');
  const ask = useEffectEvent(() => dispatch(request()));
  const asks = wanted && row !== 'failed';
  useEffect(() => {
    if (asks) void ask().then((last) => setRow(isFailure(last) ? 'failed' : 'fresh'));
  }, [asks]);
  return { failed: row === 'failed', retrying: row === 'retrying', retry: () => setRow('retrying') };
}
