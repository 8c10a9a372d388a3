/*
 * Lists the payout methods and decides what a press on a switch does. usePayoutForms holds the
 * forms and the selected method, and useSaveAccount gets its send function to submit them. Without
 * a payout account a switch selects its method at once; with one, turning on asks for confirmation
 * first and turning off is refused. While a method is selected, it alone decides which switch is
 * on, and the summaries of the saved accounts are hidden.
 */
import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { PrimaryButton } from '~/ui/buttons/PrimaryButton';
import { ActionModal } from '~/ui/dialogs/ActionModal';
import { DialogTitle } from '~/ui/dialogs/texts';
import { Divider } from '~/ui/layout/Divider';
import { ZofLightText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { BankAccountForm } from './BankAccountForm';
import { MercadoPagoAccountForm } from './MercadoPagoAccountForm';
import { paymentOptions, type PayoutKind, type SavedAccounts } from './options';
import { PayoutOptionRow } from './PayoutOptionRow';
import { usePayoutForms } from './usePayoutForms';
import { useSaveAccount } from './useSaveAccount';

interface PayoutOptionsProps {
  saved: SavedAccounts;
  /** Whether the user has a payout account. */
  activePayment: boolean;
  fromSellingFlow: boolean;
}

/**
 * The payout methods, each with a switch. Turning a switch on opens its form. Once an account is saved, its
 * switch can only be turned off by turning on the other one.
 */
export function PayoutOptions({ saved, activePayment, fromSellingFlow }: PayoutOptionsProps) {
  const { forms, type, selectedMethod, select, edit, send, isSending } = usePayoutForms(saved);
  const save = useSaveAccount(fromSellingFlow, send);
  const mustStay = useErrorDialog();
  // The method that waits for the user's confirmation. The dialog is open exactly while this is
  // set.
  const [asked, ask] = useState<PayoutKind>();

  // Without a payout account the direction of the switch isn't looked at, and select gets the
  // method either way.
  const turn = (kind: PayoutKind, on: boolean) => {
    if (!activePayment) select(kind);
    else if (on) ask(kind);
    else mustStay.show({ title: 'Error', message: 'Debes tener un medio de cobro activo' });
  };
  // Builds the form of one method. The button is made here, because saving and isSending belong to
  // this component, but only the form knows whether it is whole, so it calls submit with that.
  const formOf = (kind: PayoutKind) => {
    const submit = (isWhole: boolean) => (
      <PrimaryButton
        text="CONFIRMAR"
        disabled={!isWhole}
        loading={isSending}
        onPress={() => save(forms, kind)}
        style={styles.submit}
      />
    );
    // The comparison also lets TypeScript narrow kind, so that forms[kind] has the type that each
    // form expects.
    return kind === 'paymentAccountBank' ? (
      <BankAccountForm form={forms[kind]} onChange={(fields) => type(kind, fields)} submit={submit} />
    ) : (
      <MercadoPagoAccountForm form={forms[kind]} onChange={(fields) => type(kind, fields)} submit={submit} />
    );
  };
  return (
    <>
      {paymentOptions.map((option) => (
        <Fragment key={option.id}>
          <PayoutOptionRow
            option={option}
            isOn={selectedMethod ? selectedMethod === option.key : !!saved[option.key]}
            isFaint={activePayment}
            saved={selectedMethod ? undefined : saved[option.key]}
            onTurn={(on) => turn(option.key, on)}
            onEdit={() => edit(option.key)}
          />
          {selectedMethod === option.key && formOf(option.key)}
          <Divider color={ThemeColors.fontColorGray} style={styles.line} />
        </Fragment>
      ))}
      <ActionModal
        visible={asked !== undefined}
        onClose={() => ask(undefined)}
        primaryActionText="SI, CONTINUAR"
        onPrimaryAction={() => {
          // Closes the dialog. asked keeps its value within this render, so the next line still
          // selects the method that was confirmed.
          ask(undefined);
          select(asked);
        }}
        closeText="Cancelar"
      >
        <DialogTitle>Estás cambiando tu medio de cobro</DialogTitle>
        <ZofLightText fontSize={15} style={styles.sure}>
          Estás segura?
        </ZofLightText>
      </ActionModal>
      {mustStay.dialog}
    </>
  );
}

const styles = StyleSheet.create({
  submit: { marginTop: 24 },
  line: { width: 'auto', height: 0.5, marginHorizontal: 32 },
  sure: { marginTop: 16, textAlign: 'center' },
});
