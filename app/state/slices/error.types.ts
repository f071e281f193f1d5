/** A new record for every failure, so that a repeated message shows again. */
export type ErrorState = {
  error?: string;
};
