/*
 * Gives the dialogs of mass editing their common form: a step that can be confirmed or cancelled,
 * a result with one button, and a radio group for choosing an action. The dialogs are visible for
 * as long as they are rendered, so a caller closes one by no longer rendering it after `onClose`.
 * Nothing is remembered here: the chosen option and the progress come in as props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DialogModal, type DialogModalProps } from '~/ui/dialogs/DialogModal';
import { DialogMessage, DialogTitle } from '~/ui/dialogs/texts';
import { RadioDot } from '~/ui/buttons/RadioDot';
import { Press } from '~/ui/press';
import { ZofText } from '~/ui/text';

interface StepDialogProps extends Pick<DialogModalProps, 'loading'> {
  title: string;
  confirmText: string;
  /**
   * May be an async function. The dialog shows progress through `loading`, which the caller has to
   * set.
   */
  onConfirm: () => unknown;
  disabled?: boolean;
  /**
   * Runs for "Cancelar" too, so cancelling and dismissing have the same effect.
   */
  onClose: () => void;
  /** A text, or the fields of this step. */
  children: ReactNode;
}

/** One step of editing many products at once. */
export const StepDialog = ({ title, confirmText, onConfirm, disabled, ...props }: StepDialogProps) => (
  <DialogModal
    visible
    onClose={props.onClose}
    primaryActionText={confirmText}
    onPrimaryAction={onConfirm}
    disablePrimaryAction={disabled}
    loading={props.loading}
    secondaryActionText="Cancelar"
    onSecondaryAction={props.onClose}
  >
    <DialogTitle>{title}</DialogTitle>
    <DialogMessage>{props.children}</DialogMessage>
  </DialogModal>
);

interface ResultDialogProps {
  title: string;
  /**
   * The text of the single button, which does nothing but call `onClose`.
   */
  button?: string;
  onClose: () => void;
  children: ReactNode;
}

/** Tells the result, or why the change isn't possible. */
export const ResultDialog = ({ title, button = 'Ok', onClose, children }: ResultDialogProps) => (
  <DialogModal
    visible
    onClose={onClose}
    primaryActionText={button}
    onPrimaryAction={onClose}
    hideSecondaryAction
  >
    <DialogTitle>{title}</DialogTitle>
    <DialogMessage>{children}</DialogMessage>
  </DialogModal>
);

/**
 * Takes the place of the first step when there is nothing to edit, so no request with an empty
 * list can be confirmed.
 */
export const NothingSelected = ({ onClose }: { onClose: () => void }) => (
  <ResultDialog title="Ups" button="Volver" onClose={onClose}>
    Parece que no seleccionaste productos para editar de manera masiva!
  </ResultDialog>
);

/**
 * `Name` ties the three props together: with the keys "add" and "remove", `chosen` and `onChoose`
 * accept just these two. The options appear in the order of the keys.
 */
interface ActionChoiceProps<Name extends string> {
  /** The text of each option. */
  actions: Record<Name, string>;
  chosen: Name;
  /**
   * Not called when the chosen option is pressed again.
   */
  onChoose: (name: Name) => void;
}

/** Radio buttons for what the seller can do with the selected products. */
export const ActionChoice = <Name extends string>({ actions, chosen, onChoose }: ActionChoiceProps<Name>) => (
  <>
    <ZofText fontSize={15} style={stepStyles.text}>
      Qué acción querés hacer?
    </ZofText>
    <View accessibilityRole="radiogroup">
      {(Object.keys(actions) as Name[]).map((name) => (
        <Press
          key={name}
          accessibilityRole="radio"
          aria-checked={name === chosen}
          onPress={() => name !== chosen && onChoose(name)}
          style={styles.row}
        >
          <RadioDot selected={name === chosen} />
          <ZofText fontSize={15}>{actions[name]}</ZofText>
        </Press>
      ))}
    </View>
  </>
);

/**
 * Exported for the steps that lay out their own fields. `ActionChoice` above can use it because it
 * reads it while rendering, when the module has already run.
 */
export const stepStyles = StyleSheet.create({
  content: { rowGap: 14, marginVertical: 20 },
  text: { textAlign: 'center' },
});

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
});
