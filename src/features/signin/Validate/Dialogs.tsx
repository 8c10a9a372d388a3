/*
 * Shows the result of entering a PIN or asking for another. `notice` decides which dialog is
 * visible: those with a fixed text share one, while success has its own, whose text depends on the
 * request. Closing the latter also leaves the page.
 */
import { useNavigation } from '@react-navigation/native';
import type { PinValidationRequest } from '~/navigation/pinValidation';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { NoticeDialog } from '~/ui/dialogs/NoticeDialog';
import { DialogMessage } from '~/ui/dialogs/texts';
import { renewedPin } from '../shared/PinField';
import { doneText, leave } from './next';
import type { Notice } from './usePin';

/**
 * Partial, because a notice such as `success` has no fixed text. The lookup then gives undefined,
 * which keeps `NoticeDialog` hidden.
 */
const notices: Partial<Record<Notice, { title: string; message: string }>> = {
  wrong: { title: 'Ups! El Código que \n ingresaste es incorrecto.', message: 'Volvé a intentarlo!' },
  renewed: renewedPin,
  sentToMail: { title: 'Te reenviamos el código!', message: 'Revisá tu mail ;)' },
  sentToPhone: { title: 'Te reenviamos el código!', message: 'Revisá tu celular ;)' },
};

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
        // With larger letters the lines of the longest message would wrap.
        message={<DialogMessage fontSize={14}>{doneText(request)}</DialogMessage>}
        onClose={() => {
          // Clears the notice first; `leave` then picks the next page from the request's `field`.
          close();
          // Lets the dialog close before the page changes.
          setTimeout(() => leave(request.field, navigation.goBack), 5);
        }}
      />
    </>
  );
}
