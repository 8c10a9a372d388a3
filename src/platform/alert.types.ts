export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

/** Simple dialogs of the system. Dialogs with the app's own look are in `src/ui/dialogs`. */
export interface SystemDialogs {
  /** Without `buttons` the dialog has one button, "OK". */
  showAlert(title: string, message?: string, buttons?: AlertButton[]): void;
  /** Resolves to the text that the user pressed, or to undefined when she closed the list without a choice. */
  choose(options: string[]): Promise<string | undefined>;
}
