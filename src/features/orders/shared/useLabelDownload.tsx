import { useState } from 'react';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useWhileInView } from '~/blocks/useWhileInView';
import { papers } from '~/platform/papers';
import { ask, isFailure } from '~/state/core/ask';
import { base64 } from '~/state/core/body';
import type { Answer } from '~/state/core/client';
import type { ShippingLabel } from '~/state/order/service';

const message =
  'Parece que hubo un error al comunicarnos con el sistema de correo, intenta de nuevo mas tarde!';

/** Downloads an order's shipping label and opens the share sheet, where the user can send, save or print it. */
export function useLabelDownload(
  orderId: number,
  getLabel: (orderId: number) => Promise<Answer<ShippingLabel>>,
) {
  const whileInView = useWhileInView();
  const [isLoading, setLoading] = useState(false);
  const failure = useErrorDialog();

  /** Resolves to true if the user has shared the label. */
  const downloadLabel = async (): Promise<boolean> => {
    setLoading(true);
    const last = await whileInView(ask(() => getLabel(orderId), base64, 200));
    setLoading(false);
    if (isFailure(last)) failure.tell(last, { message });
    if (!last.body) return false;
    return papers.sharePdf(last.body, `etiqueta-${orderId}.pdf`).catch(() => false);
  };
  return { downloadLabel, isLoading, dialog: failure.dialog };
}
