import { AppConfig } from '~/base/config';
import { openNew } from '~/navigation/navigation';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { Step, Title, Warning } from './texts';

const openCosts = () => openNew('Help', { uri: `${AppConfig.zenDeskURL}/hc/es/articles/5157162177805` });

export const ByCarrier = ({ sellerPays }: { sellerPays: boolean }) => (
  <>
    <Title>¿Cómo envío el cambio?</Title>
    <Step>Enviá tu producto de vuelta a la vendedora.</Step>
    <Step>Tenés 3 días hábiles para imprimir la etiqueta de envío y despachar el paquete.</Step>
    <Step>Si no se envía el cambio antes de esta fecha, la solicitud queda sin efecto.</Step>
    <Warning>Importante!</Warning>
    {sellerPays ? (
      <Step>
        El dinero de los productos comprados se te devolverá como crédito en cuenta para usar en ZOF. La
        vendedora asume el costo de envío de esta devolución.{' '}
      </Step>
    ) : (
      <>
        <Step>
          El dinero de los productos comprados se te devolverá como crédito en cuenta para usar en ZOF y se te
          descontará el costo del envío del cambio.
        </Step>
        <UnderlinedLinkButton
          text="Consultar costo de envío actualizado."
          onPress={openCosts}
          style={{ alignItems: 'center' }}
          textStyle={{ fontSize: 15 }}
        />
      </>
    )}
  </>
);
