/** Terms that a school has accepted for an installation. */
export type TermsAcceptance = {
  termsType: TermsType;
  installationId: string;
};

export enum TermsType {
  Unknown = 0,
  LiveStreaming = 1,
}
