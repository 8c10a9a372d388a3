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

/** What comes after a request to be part of the programme. */
export default function ResellerFinishScreen() {
  const dispatch = useAppDispatch();
  const { isSupplier } = useParams<'ResellerFinishScreen'>();
  const hasMatches = useAppSelector(({ partner }) => !!partner.matchedPartners);
  useHeader({ back: () => navigate('Home') });
  // She has a membership now, and another role.
  useEffect(() => void dispatch(userDetails()), [dispatch]);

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
