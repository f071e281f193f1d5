/** The last finished step of an installation's finalisation. Usage events carry the number. */
export enum FinalizeInstallStep {
  UNKNOWN = -1,
  CAMERA_COMPLETE_INSTALL = 0,
  DISCONNECT_WIFI = 1,
  GET_INSTALLATION = 2,
  POSITIONED = 3,
  UPLOAD_RAW_IMAGES = 4,
  UPDATE_SETUP_STATUS = 5,
}
