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
  /** Whoever opened the dialog waits for this. */
  end: () => void;
}

/** What the rows of all tabs share. The dialogs lie here: a row may go while one of its own is open. */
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
    // Another one may have been opened since.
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
