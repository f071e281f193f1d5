/** How a camera reaches the cloud. */
export enum CurrentDeviceNetworkConnectivity {
  NoConnection = 0,
  Ethernet = 1,
  Wireless = 2,
  FreeCellular = 3,
  PaidCellular = 4,
}
