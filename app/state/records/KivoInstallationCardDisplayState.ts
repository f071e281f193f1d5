/** What the home list shows of a portable camera. */
export enum KivoInstallationCardDisplayState {
  Offline = 0,
  Online = 1,
  Recording = 2,
}
