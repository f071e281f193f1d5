/** An app's record as it travels: the texts of its enums are plain texts. */
export type Sent<Value> = Value extends string
  ? `${Value}`
  : Value extends object
    ? { [Key in keyof Value]: Sent<Value[Key]> }
    : Value;
