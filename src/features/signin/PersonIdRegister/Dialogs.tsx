/*
 * Shows the result of the tax number's look-up or saving, with at most one dialog open at a time.
 * `useTaxId` owns the outcome, and this component only maps it: 'found' asks for confirmation,
 * 'saved' announces success, and the outcomes with a text in `refusals` open the error dialog.
 * Confirming calls `save`; the other ways out call `close`, which decides whether the page is
 * left.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '~/state/hooks';
import { ConfirmModal } from '~/ui/dialogs/ConfirmModal';
import { ErrorModal } from '~/ui/dialogs/ErrorModal';
import { NoticeDialog } from '~/ui/dialogs/NoticeDialog';
import { ZofBoldText, ZofText } from '~/ui/text';
import type { Outcomes, useTaxId } from './useTaxId';

/**
 * 'found' and 'saved' have no text here because they have dialogs of their own. A new outcome that
 * gets neither a text nor a dialog would show nothing.
 */
const refusals: Partial<Record<Outcomes, string>> = {
  unknown: 'No encontramos información con este número de documento',
  noAnswer: 'No pudimos encontrar tu información en la AFIP en este momento, intentalo más tarde',
  taken:
    'Al parecer, tu número de CUIT/CUIL está registrado por otro usuario. Si no sos vos el que registró este CUIT/CUIL, comunicate con ZOF',
  notSaved: 'No pudimos registrar tu CUIT/CUIL',
};

type Props = Pick<ReturnType<typeof useTaxId>, 'outcome' | 'close' | 'save'>;

export function Dialogs({ outcome, close, save }: Props) {
  // Undefined both without an outcome and for 'found' or 'saved', which keeps the error dialog
  // closed. With 'taken' it is the text about another user, and its presence opens the dialog.
  const refusal = outcome && refusals[outcome];
  return (
    <>
      <ConfirmModal
        visible={outcome === 'found'}
        title="Confirmá tus datos!"
        message={<Holder />}
        confirmText="Confirmar"
        onConfirm={save}
        onCancel={close}
      />
      <NoticeDialog
        visible={outcome === 'saved'}
        title="Woohoo!"
        message="Cambiaste tu CUIT/CUIL!"
        ok
        onClose={close}
      />
      <ErrorModal visible={!!refusal} title="Error!" message={refusal} onClose={close} />
    </>
  );
}

/** The person or company to whom the number belongs, as the tax agency has reported. */
function Holder() {
  // May be absent, hence the `?.` below. The labels then stand without values, and `?? ''` keeps
  // the word "undefined" out of the text.
  const holder = useAppSelector(({ user }) => user.afipInfo);
  const lines = [
    ['Razón social:', holder?.RazonSocial],
    ['Tipo de documento:', holder?.TipoDoc],
    ['Documento:', holder?.NroDoc],
    ['Domicilio:', holder?.Domicilio],
    ['Localidad:', holder?.CiudadNombre],
  ];
  return (
    <View style={styles.holder}>
      {lines.map(([label, value]) => (
        <ZofText key={label} fontSize={16}>
          <ZofBoldText fontSize={16}>{label}</ZofBoldText>
          {`\n${value ?? ''}`}
        </ZofText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ holder: { rowGap: 8, marginVertical: 15 } });
