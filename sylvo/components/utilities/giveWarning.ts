/** Marks a use of the design system that is better avoided. Nothing is written. */
export function giveWarning(_message: string): void {}
