import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '~/navigation/navigation';
import { useBack } from '~/platform/back';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { FieldLabel } from '~/ui/inputs/FormField';
import { Loader } from '~/ui/layout/Loader';
import { ZofText } from '~/ui/text';
import { sellFlowStyles } from '~/ui/theme';
import { CancelRegistrationIcon } from '../CancelRegistrationButton';
import { FormPage } from '../FormPage';

interface ContactPageProps {
  name: 'Mail' | 'Celular';
  /** The e-mail or phone that the user wants to change. Without it the page asks for the one that is missing. */
  current?: string | null;
  /** Defined, even if false, when the user comes from her personal data. */
  edit?: boolean;
  /** The back key closes the page also without `current`. */
  optional?: boolean;
  loading: boolean;
  button: string;
  isFilled: boolean;
  onSubmit: () => unknown;
  /** The field for the new e-mail or phone. */
  children: ReactNode;
}

/** Asks for a new e-mail or phone, or for the one that the user hasn't confirmed yet. */
export function ContactPage({ name, current, edit, optional, ...props }: ContactPageProps) {
  const { goBack } = useNavigation();
  const isChange = !!current;
  useHeader({
    title: `${isChange ? 'Cambiar' : 'Validar'} ${name.toLowerCase()}`,
    back: isChange ? goBack : null,
    right: isChange ? undefined : CancelRegistrationIcon,
  });
  useBack(() => {
    if (edit !== undefined) navigate('editInfo');
    else if (isChange || optional) goBack();
  });

  if (props.loading) return <Loader />;
  return (
    <FormPage>
      {isChange && (
        <View style={styles.current}>
          <FieldLabel text={`${name} actual:`} />
          <ZofText fontSize={16}>{current}</ZofText>
        </View>
      )}
      <FieldLabel text={isChange ? `${name} nuevo:` : `${name}:`} />
      {props.children}
      <PrimaryButton
        text={props.button}
        disabled={!props.isFilled}
        onPress={props.onSubmit}
        style={[sellFlowStyles.button, styles.button]}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  current: { rowGap: 6, marginBottom: 28 },
  button: { width: '100%', marginTop: 32 },
});
