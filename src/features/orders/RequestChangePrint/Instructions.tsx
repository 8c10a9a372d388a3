import { useEffect, useEffectEvent } from 'react';
import { isExchange } from '~/base/orders/exchange';
import { isOfficePickup } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import { useAppSelector } from '~/state/hooks';
import { orderService } from '~/state/order/service';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ExchangePage } from '../shared/exchange/ExchangePage';
import { rowsOf } from '../shared/exchange/rows';
import { openExchangedOrder, useExchangeRequest } from '../shared/exchange/useExchangeRequest';
import { useLabelDownload } from '../shared/useLabelDownload';
import { ByCarrier } from './ByCarrier';
import { ToOffice } from './ToOffice';

interface InstructionsProps {
  order: OrderRecord;
  isLoading: boolean;
  /** The order couldn't be loaded again, so it may be outdated. */
  isOld: boolean;
}

/**
 * Tells the buyer how to return the products. An exchange that the staff don't have to check is requested when
 * this opens; the others were already requested with their reasons.
 */
export function Instructions({ order, isLoading, isOld }: InstructionsProps) {
  const waiting = useAppSelector((state) => state.order.changeProducts);
  const { request, isSending } = useExchangeRequest(order.id);
  const label = useLabelDownload(order.id, orderService.getChangeLabel);
  const isAsked = isExchange(order);
  const ask = () => request(rowsOf(order, waiting));

  const askAtOnce = useEffectEvent(() => {
    if (!isAsked) void ask();
  });
  useEffect(() => {
    if (!isLoading && !isOld) askAtOnce();
  }, [isLoading, isOld]);

  const print = async () => {
    if (!isAsked && !(await ask())) return;
    if (await label.downloadLabel()) openExchangedOrder(order.id);
  };
  return (
    <ExchangePage
      footer={
        <PrimaryButton
          text="Ok, Imprimir Etiqueta"
          loading={isLoading || isSending || label.isLoading}
          onPress={print}
        />
      }
    >
      {isOfficePickup(order) ? <ToOffice /> : <ByCarrier order={order} />}
      {label.dialog}
    </ExchangePage>
  );
}
