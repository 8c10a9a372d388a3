import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Calls `follow` when another page navigates to this one, which is already open, with new params. Then it removes
 * these params, because `navigate` merges new params into the old ones: otherwise the next visit would follow them
 * again.
 */
export function useArrivals<Params extends object, Name extends keyof Params>(
  params: Params,
  names: readonly Name[],
  follow: (wishes: Pick<Params, Name>) => void,
) {
  const navigation = useNavigation();
  const isAsked = names.some((name) => params[name] !== undefined);
  const [seen, setSeen] = useState(params);
  if (params !== seen) {
    setSeen(params);
    if (isAsked) follow(params);
  }
  const takeOut = useEffectEvent(() =>
    navigation.setParams(Object.fromEntries(names.map((name) => [name, undefined])) as never),
  );
  useEffect(() => {
    if (isAsked) takeOut();
  }, [isAsked, params]);
}
