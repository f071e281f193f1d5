/** Which light the user sees on a camera that is offline. */
export enum TroubleshootingState {
  noLights = 'no_lights',
  yellowLights = 'yellow_lights',
  redLights = 'red_lights',
  /** During an installation. */
  yellowLightsInstallOverWifi = 'yellow_lights_install',
}
