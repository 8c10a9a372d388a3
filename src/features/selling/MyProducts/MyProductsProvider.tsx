import { useCallback, useMemo, useState, type ReactNode } from 'react';
import type { ProductRecord } from '~/base/records/product';
import { hasRole } from '~/base/roles';
import { useAppSelector } from '~/state/hooks';
import { useSeller } from '../shared/useSeller';
import { MyProductsContext } from './context';
import { dialogs, type DialogName } from './dialogs';

interface Opened {
  name: DialogName;
  product: ProductRecord;
  /** Resolves the promise that `show` returned. */
  end: () => void;
}

/**
 * Provides what the rows of all tabs need, and renders their dialogs. The dialogs aren't part of the rows, because
 * a row may disappear while its dialog is open.
 */
export function MyProductsProvider({ children }: { children: ReactNode }) {
  const { isShowroom } = useSeller();
  const isOnVacation = useAppSelector(({ auth }) => hasRole(auth.userDetails, 'ROLE_VACATION'));
  const [opened, open] = useState<Opened>();
  const show = useCallback(
    (name: DialogName, product: ProductRecord) =>
      new Promise<void>((end) => {
        open({ name, product, end });
      }),
    [],
  );
  const shared = useMemo(() => ({ isShowroom, isOnVacation, show }), [isShowroom, isOnVacation, show]);

  const Dialog = opened && dialogs[opened.name];
  const close = (answer?: Promise<unknown>) => {
    // Another dialog may have been opened meanwhile: that one stays open.
    open((now) => (now === opened ? undefined : now));
    void Promise.resolve(answer).then(opened?.end);
  };
  return (
    <MyProductsContext value={shared}>
      {children}
      {Dialog && <Dialog product={opened.product} onClose={close} />}
    </MyProductsContext>
  );
}
