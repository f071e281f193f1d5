/** The status icon of a list item. */
export enum DisplayStatus {
  Unknown = 0,
  Success = 1,
  Warning = 2,
  Critical = 3,
}
