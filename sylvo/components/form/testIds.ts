/** The test id of a control's label. A control without an id gives none. */
export function toSylvoLabelID(id?: string): string | undefined {
  return id && `${id}-label`;
}

/** The test id of a control's help line. A control without an id gives none. */
export function toSylvoHelpTextID(id?: string): string | undefined {
  return id && `${id}-help-text`;
}
