import { useNavigation } from '@react-navigation/native';
import type { PinValidationRequest } from '../../../navigation/pinValidation';
import { ErrorModal } from '../../../ui/dialogs/ErrorModal';
import { NoticeDialog } from '../../../ui/dialogs/NoticeDialog';
import { leave } from './next';
import type { Notice } from './usePin';

const notices: Partial<Record<Notice, { title: string; message: string }>> = {
  wrong: { title: 'Ups! El Código que \n ingresaste es incorrecto.', message: 'Volvé a intentarlo!' },
  sentToMail: { title: 'Te reenviamos el código!', message: 'Revisá tu mail ;)' },
  sentToPhone: { title: 'Te reenviamos el código!', message: 'Revisá tu celular ;)' },
};

function getErrorMessage({ field, withdrawalAmount }: PinValidationRequest) {
  if (field === 'contraseña') {
    return 'Cambiaste tu contraseña\nPor motivos de seguridad vamos a cerrar la sesión. Vas a poder ingresar con tu nueva contraseña!';
  }
  if (field === 'retiro') {
    return `Retiraste ${withdrawalAmount}\nEstamos gestionando tu pago.\nTe vamos a avisar cuando esté listo!`;
  }
  return `Cambiaste tu ${field}`;
}

interface DialogsProps {
  request: PinValidationRequest;
  notice?: Notice;
  close: () => void;
}

export function Dialogs({ request, notice, close }: DialogsProps) {
  const navigation = useNavigation();
  const text = notice && notices[notice];
  return (
    <>
      <NoticeDialog visible={!!text} onClose={close} {...text} />
      <ErrorModal
        visible={notice === 'success'}
        title="Woohoo!"
        message={getErrorMessage(request)}
        onClose={() => {
          close();
          leave(request.field, navigation.goBack);
        }}
      />
    </>
  );
}
