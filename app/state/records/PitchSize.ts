/** The pitch sizes that a portable camera can be calibrated for, in the order they are offered. */
export enum PitchSize {
  ElevenASide = 'ElevenASide',
  NineASide = 'NineASide',
  SevenASide = 'SevenASide',
  FiveASide = 'FiveASide',
}

export type FieldDimensions = {
  lengthInMeters: number;
  widthInMeters: number;
};

export function isPitchSize(text: string): text is PitchSize {
  return Object.values<string>(PitchSize).includes(text);
}
