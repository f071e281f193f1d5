/**
 * Where the user is on the way to putting a camera on a Wi-Fi network. "App" is this phone, "device" the
 * camera: the phone joins the camera's own Wi-Fi first.
 */
export enum ConnectDeviceToNetworkWorkflowState {
  Initializing = 0,
  ConnectAppToDevice = 1,
  ConnectAppToDeviceSuccess = 2,
  ConnectAppToDeviceFailed = 3,
  FetchingNetworksAvailableToDevice = 4,
  FetchingNetworksAvailableToDeviceSuccess = 5,
  FetchingNetworksAvailableToDeviceFailed = 6,
  CheckingForSavedConnection = 7,
  GetNetworkCredentials = 8,
  ConnectDeviceToNetwork = 9,
  ConnectDeviceToNetworkSuccess = 10,
  ConnectDeviceToNetworkInvalidPasswordError = 11,
  ConnectDeviceToNetworkFailed = 12,
  DisconnectDeviceFromNetwork = 13,
  DisconnectDeviceFromNetworkSuccess = 14,
  DisconnectDeviceFromNetworkFailed = 15,
  AppDisconnectingFromDevice = 16,
  AppDisconnectedFromDevice = 17,
}
