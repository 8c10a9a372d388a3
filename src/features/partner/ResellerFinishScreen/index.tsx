/*
 * Confirms a request with one of three messages, chosen by the kind of user in the params and by
 * the matched partners in the store. On mounting it loads the user's details again. The button
 * leads a supplier to her panel and a reseller to the home page.
 */
import { useEffect } from 'react';
import { navigate } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { userDetails } from '~/state/auth/accountCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { useHeader } from '~/ui/header/useHeader';
import { ProgrammeNotice } from '../shared/ProgrammeNotice';

const sent = 'Tu solicitud fue enviada!';
const texts = {
  reseller: [
    sent,
    'Tu solicitud está en proceso de revisión, te notificaremos cuando haya un cambio de estado.',
  ],
  matched: [sent, 'Te vamos a notificar cuando te conectemos con un revendedor.'],
  alone: [
    'UPS! No hay revendedores en tu localidad.',
    'Pero no te preocupes, cuando se registre un revendedor para tu localidad te vamos a avisar.',
  ],
} as const;

/** Confirms a request to join the programme, and tells what happens next. */
export default function ResellerFinishScreen() {
  const dispatch = useAppDispatch();
  const { isSupplier } = useParams<'ResellerFinishScreen'>();
  const hasMatches = useAppSelector(({ partner }) => !!partner.matchedPartners);
  // Back leads to the home page too, instead of to whatever page was open before the confirmation.
  useHeader({ back: () => navigate('Home') });
  // The request has given her a membership and changed her roles.
  useEffect(() => void dispatch(userDetails()), [dispatch]);

  // The kind of user is asked first, so matches make a difference only to suppliers. `as const`
  // above keeps each pair a tuple of title and text.
  const [title, text] = texts[!isSupplier ? 'reseller' : hasMatches ? 'matched' : 'alone'];
  return (
    <ProgrammeNotice
      title={title}
      onPress={() => (isSupplier ? navigate('SupplierPanelScreen', { backToHome: true }) : navigate('Home'))}
    >
      {text}
    </ProgrammeNotice>
  );
}
