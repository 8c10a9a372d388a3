import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * What a page that is open already is asked for when somebody comes to it again. New params are laid over the old
 * ones: these, once followed, are taken out, or they would be asked for at the next arrival too.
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
