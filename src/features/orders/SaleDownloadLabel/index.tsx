/*
 * Shows the five steps for shipping a sale and a footer button that downloads the label. Once the
 * download reports success, that button is replaced by one that leads to the sales. The route
 * params decide the rest: `CA` selects the wording and the link for Correo Argentino, and
 * `generateLabel` changes where going back leads.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { inOneLine, shippedBy } from '~/base/labels/shipping';
import { openNew } from '~/navigation/navigation';
import type { Routes } from '~/navigation/routes';
import { useParams } from '~/navigation/useParams';
import { useBack } from '~/platform/back';
import { orderService } from '~/state/order/service';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { SecondaryButton } from '~/ui/buttons/SecondaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { Band } from '../shared/Band';
import { NoticePage } from '../shared/NoticePage';
import { useCarrierName } from '../shared/useCarrierName';
import { useLabelDownload } from '../shared/useLabelDownload';

interface StepProps {
  number: number;
  text: string;
  /** Shown below the text. */
  branch?: string;
}

/**
 * The branch goes on a line of its own, and the caller supplies the colon before it. With number 4
 * and a branch, the text reads "4 · Acercá tu paquete a la sucursal:" and the name follows below.
 */
const Step = ({ number, text, branch }: StepProps) => (
  <ZofText fontSize={18} style={styles.step}>
    <ZofMediumText fontSize={18}>{`${number} · `}</ZofMediumText>
    {text}
    {!!branch && <ZofLightText fontSize={18}>{`\n${inOneLine(branch)}`}</ZofLightText>}
  </ZofText>
);

/** Tells the seller how to ship a sale, and downloads its label. */
export default function SaleDownloadLabel() {
  const params = useParams<'SaleDownloadLabel'>();
  const { orderId, carrierId, CA, generateLabel } = params;
  const { downloadLabel, isLoading, dialog } = useLabelDownload(orderId, orderService.getShippingLabel);
  const [isShared, setIsShared] = useState(false);
  // The fallback also applies as long as the hook has no name to give. It doesn't matter for
  // Correo Argentino, because the heading then ignores `carrier`.
  const carrier = useCarrierName(orderId) ?? 'Oca';
  // With `||` an empty `carrierName` falls through to `carrier` too. If both are missing, step 4
  // drops the colon and the name.
  const branch = params.carrierName || params.carrier;
  const navigation = useNavigation<NativeStackNavigationProp<Routes>>();
  // `popTo` returns to a sales page that is already in the stack, so the pages above it are
  // removed and no second copy is pushed.
  const openSales = () => navigation.popTo('Sales');
  // Going back skips the page below, which would create another shipment.
  useHeader({ title: `Pedido ${orderId}`, back: generateLabel ? openSales : undefined });
  // The header button and the device's own back action are handled separately, so both need the
  // same target.
  useBack(openSales, generateLabel);

  // A download that fails, or a share sheet closed without sharing, leaves `isShared` false, so
  // the download button stays for another try.
  const download = async () => {
    if (await downloadLabel()) setIsShared(true);
  };
  const openBranches = () => {
    // `carrierId` may be absent from the params, and the list of branches can't be opened without
    // it.
    if (carrierId !== undefined) openNew('SalesCarriers', { orderId, carrierId, CA: true });
  };
  return (
    <NoticePage
      head={<Band carrier={shippedBy(CA ? 'Correo Argentino' : carrier)} title="Qué hago ahora?" />}
      footer={
        <>
          {isShared ? (
            <PrimaryButton text="IR A MIS VENTAS" onPress={openSales} />
          ) : (
            <PrimaryButton text="DESCARGAR ETIQUETA" loading={isLoading} onPress={download} />
          )}
          {CA && <SecondaryButton text="Ver sucursales habilitadas" onPress={openBranches} />}
        </>
      }
    >
      <Step number={1} text="Descargá la etiqueta de envío" />
      <Step number={2} text="Embalá los productos" />
      <Step number={3} text="Pegá la etiqueta en la parte externa del paquete" />
      {CA ? (
        <Step number={4} text="Acercá tu paquete a cualquier sucursal de Correo Argentino habilitada" />
      ) : (
        <Step number={4} text={`Acercá tu paquete a la sucursal${branch ? ':' : ''}`} branch={branch} />
      )}
      <Step number={5} text="Guardá tu comprobante de envío sellado" />
      {dialog}
    </NoticePage>
  );
}

const styles = StyleSheet.create({ step: { textAlign: 'center' } });
