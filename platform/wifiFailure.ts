/** How the phone's Wi-Fi control fails. The app tells failures apart by these codes and texts. */
export class WifiFailure extends Error {
  override name = 'WifiFailure';

  constructor(
    readonly code: 'getSSID' | 'connectToWifi',
    message: string,
  ) {
    super(message);
  }
}

export const wifiFailureTexts = {
  locationDeniedOnIos: 'Location permission has been denied. Can not access current Wi-Fi SSID',
  locationDeniedOnAndroid: 'Location permission has not been granted',
  noNetwork: 'Could not get current SSID',
  wifiOff: 'WiFi is not enabled on this device',
  joinDismissedOnIos: 'Error applying configuration',
  joinDismissedOnAndroid: 'Network onUnavailable',
};
