/** iOS: wheels for date and time, part of the page. */
export type DateTimeSpinnerProps = {
  value: Date;
  minimum?: Date;
  /** Called with each turn of a wheel. */
  onChange: (value: Date) => void;
  /** The page below. Left to itself, the spinner follows the phone and can be white on white. */
  background?: 'light' | 'dark';
  testID?: string;
};

export type DateTimeDialogOptions = {
  /** Android asks for the day and for the time of day in two dialogs. */
  step: 'date' | 'time';
  value: Date;
  minimum?: Date;
  /** Of what was picked only the step's part counts. Undefined: the dialog was left without a choice. */
  onAnswer: (picked: Date | undefined) => void;
};

/** Opens Android's dialog. Gives the function that takes it away again, after which no answer comes. */
export type OpenDateTimeDialog = (options: DateTimeDialogOptions) => () => void;
