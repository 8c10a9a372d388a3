/*
 * Renders the form with which a user writes to the help desk. `useTicketForm` owns the values, the
 * errors and the sending; the inputs only show `fields` and report each edit through `change` with
 * the one field that differs. The reasons come separately from `useTicketOptions` and are turned
 * into dropdown entries here. Pressing the main button calls `submit`, which validates before it
 * sends anything.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AttachmentPicker } from '~/blocks/attachments/AttachmentPicker';
import { OutlineButton } from '~/ui/buttons/OutlineButton';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { useHeader } from '~/ui/header/useHeader';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { LoadedField } from '~/ui/pickers/LoadedField';
import { ThemeColors } from '~/ui/theme';
import { useTicketOptions } from '../shared/useTicketOptions';
import { OrderField } from './OrderField';
import { TicketField } from './TicketField';
import { useTicketForm } from './useTicketForm';

/** The reasons that a new ticket can have, each with the name of its group before it. */
function useReasons() {
  // Whatever the hook returns besides the options is passed on untouched, so that `LoadedField`
  // can wrap the dropdown with it.
  const { options, ...loading } = useTicketOptions();
  // An option with the group "Compra" and the name "Pago" is shown as "Compra - Pago", and one
  // without a group as "Pago". Options that aren't selectable are left out. The `value` stays as
  // it is, because that is what the ticket stores and what a link can preset.
  const reasons = useMemo(
    () =>
      options
        .filter(({ selectable }) => selectable)
        .map(({ group, name, value }) => ({ name: group ? `${group} - ${name}` : name, value })),
    [options],
  );
  // Before there are options to offer, `reasons` is an empty array if `options` is, so the
  // dropdown doesn't need a case of its own.
  return { reasons, ...loading };
}

/** The form for a new ticket at the help desk. */
export default function NewRequest() {
  useHeader({ title: 'Nueva consulta' });
  const navigation = useNavigation();
  const { reasons, ...loading } = useReasons();
  // There is no error for the reason: `errorsIn` checks the subject, the description and the order
  // only. `isBusy` blocks going back with the button below and shows the main button as loading,
  // also while another ticket request is running.
  const { fields, change, errors, isBusy, submit } = useTicketForm();
  return (
    <ScreenSafeArea>
      <ScrollArea contentContainerStyle={styles.form}>
        <LoadedField {...loading}>
          <DropdownSelect
            title="Cuál es el motivo de tu consulta?"
            options={reasons}
            optName="name"
            optValue="value"
            optSelected={fields.option}
            onSelect={({ value }) => change({ option: value })}
            withDot
          />
        </LoadedField>
        <OrderField value={fields.order} onChange={(order) => change({ order })} error={errors.order} />
        <TicketField
          label="Asunto (Título Breve)"
          value={fields.subject}
          onChangeText={(subject) => change({ subject })}
          error={errors.subject}
        />
        <TicketField
          label="Descripción"
          multiline
          value={fields.comment}
          onChangeText={(comment) => change({ comment })}
          error={errors.comment}
        />
        <AttachmentPicker
          linkType
          mainText="Cargar archivos"
          files={fields.files}
          setFileSelected={(files) => change({ files })}
        />
        <View style={styles.buttons}>
          <OutlineButton
            text="Volver"
            textColor={ThemeColors.black}
            styleText={styles.buttonText}
            disabled={isBusy}
            onPress={navigation.goBack}
            buttonStyle={styles.button}
          />
          <PrimaryButton text="Crear ticket" loading={isBusy} onPress={submit} buttonStyle={styles.button} />
        </View>
      </ScrollArea>
    </ScreenSafeArea>
  );
}

/**
 * With `flex: 1` and `minWidth: 0`, both buttons get the same width however long their texts are.
 */
const styles = StyleSheet.create({
  form: { rowGap: 18, padding: 20 },
  buttons: { flexDirection: 'row', columnGap: 12, marginTop: 6 },
  button: { flex: 1, minWidth: 0, borderRadius: 11 },
  // The same size as the text of the other button.
  buttonText: { fontSize: 14 },
});
