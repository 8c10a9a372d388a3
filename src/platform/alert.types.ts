export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

/** What the system draws itself. Pages draw theirs with the kit's dialogs. */
export interface Alerts {
  /** Without buttons it has one: "OK". */
  showAlert(title: string, message?: string, buttons?: AlertButton[]): void;
  /** Answers the text that was touched; nothing when the sheet was closed without a choice. */
  choose(options: string[]): Promise<string | undefined>;
}
