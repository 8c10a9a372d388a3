import { AppConfig } from '~/base/config';
import { Step, Title, Warning } from './texts';

/** For a purchase that the buyer picked up at the office: she returns the products there. */
export const ToOffice = () => (
  <>
    <Title>Qué hago ahora?</Title>
    <Warning>
      Hacé llegar tu cambio a {AppConfig.officeReturnAddress} (Días hábiles) de lunes a viernes de 10 a 17hs
    </Warning>
    <Step>
      Importante! El costo de este envío corre por tu cuenta. Descargá la etiqueta y pegala en tu paquete para
      poder hacer entrega del cambio. No se recibirán paquetes sin la correspondiente etiqueta.
    </Step>
  </>
);
