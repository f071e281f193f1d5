/** How the app reaches a camera. */
export enum ConnectionFlow {
  /** Not decided yet. */
  None = 0,
  /** The phone is on the camera's own Wi-Fi and talks to the camera. */
  Local = 1,
  /** Through the maker's cloud. */
  Cloud = 2,
}
