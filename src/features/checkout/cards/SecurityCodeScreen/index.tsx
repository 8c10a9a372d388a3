import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { useHeader } from '~/ui/header/useHeader';
import { CardBack } from '../shared/CardBack';
import { CardPage } from '../shared/CardPage';
import { CardStepInput } from '../shared/CardStepInput';

/** Some brands have a code of four digits. Only the gateway knows which ones, so it checks the length. */
const LONGEST = 4;

/** To pay with a saved card, the buyer has to type its security code. */
export default function SecurityCodeScreen() {
  useHeader({ title: 'Verificá tu tarjeta' });
  const navigation = useNavigation();
  const {
    groupId,
    data: { card },
  } = useParams<'SecurityCodeScreen'>();
  const [code, setCode] = useState('');
  return (
    <CardPage>
      <CardBack code={code} />
      <CardStepInput
        label="Código de seguridad"
        keyboard="number-pad"
        autoComplete="cc-csc"
        value={code}
        handleTextChange={(text) => setCode(text.replace(/\D/g, '').slice(0, LONGEST))}
        onBack={() => navigation.goBack()}
        onNext={() => openNew('AddCardWebView', { groupId, data: { card: { ...card, code } } })}
        error={code.length > 2 ? undefined : 'El código tiene 3 o 4 dígitos'}
      />
    </CardPage>
  );
}
