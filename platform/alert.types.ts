export type AlertButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type AlertContent = {
  title: string;
  message?: string;
  /** Shown in this order; Android has room for three. Without any there is an "OK". */
  buttons?: AlertButton[];
  /**
   * An alert can be left without a choice by tapping outside or with the back key, which presses its cancel
   * button, or its only one. One that has neither, or that says false here, waits for a choice.
   */
  isDismissable?: boolean;
};

/** The phone's own alert, above everything that the app shows. */
export type Alert = {
  show(content: AlertContent): void;
};
