/*
 * Forwards log records, user details and upload addresses to the phone's logger, adding the shared
 * attributes to each record on the way. `init` sets up the native side with the first upload
 * address, which `setUploadURL` can replace later. Shared attributes live in one object of this
 * module, so a new one shows up in records written afterwards, not in earlier ones.
 */
import { nativeLogger } from '@/platform/nativeLogger';
import type { LogAttributes } from '@/platform/nativeLogger.types';
import { os } from '@/platform/os';

const defaultUploadEndpoint = 'api/v2/logfile';
/** Put under the own attributes of every record. */
const globalAttributes: LogAttributes = {};

/** Hands records to the phone's logger, which keeps them in files and uploads these. */
export const OstrelLogger = {
  module: nativeLogger,
  defaultUploadEndpoint,
  globalAttributes,

  init({
    isReleaseBuild,
    baseURL,
    appName,
    diskLimitIOS = -1,
    uploadEndpoint = defaultUploadEndpoint,
  }: {
    isReleaseBuild: boolean;
    baseURL: string;
    appName: string;
    diskLimitIOS?: number;
    uploadEndpoint?: string;
  }) {
    const uploadURL = joinURL(baseURL, uploadEndpoint);
    // Only the iOS setup is given the disk limit.
    if (os.name === 'ios') this.module.setup(isReleaseBuild, uploadURL, appName, diskLimitIOS);
    else this.module.setup(isReleaseBuild, uploadURL, appName);
  },

  // Without an endpoint this takes the default, even if `init` was given another, so a caller with
  // its own endpoint has to pass it again.
  setUploadURL(baseURL: string, endpoint = defaultUploadEndpoint) {
    this.module.setUploadURL(joinURL(baseURL, endpoint));
  },

  // The four values travel together, and one that is left out is handed on as undefined.
  setUserInfo({
    userID,
    authToken,
    teamID,
    role,
  }: {
    userID?: string;
    authToken?: string;
    teamID?: string;
    role?: string;
  }) {
    this.module.setUserInfo(userID, authToken, teamID, role);
  },

  addGlobalCustomAttribute(name: string, value: unknown) {
    this.globalAttributes[name] = value;
  },

  // Goes straight to the native logger and leaves `globalAttributes` as it is.
  addNativeGlobalCustomAttributesIOS(attributes: LogAttributes) {
    this.module.addGlobalAttributes(attributes);
  },

  logUsage(func: string, op: string, attributes?: LogAttributes) {
    this.module.logUsage(func, op, { ...this.globalAttributes, ...attributes });
  },

  logError(text: string, method: string, attributes?: LogAttributes) {
    this.module.logError(text, method, { ...this.globalAttributes, ...attributes });
  },

  logWarn(message: string, method: string, attributes?: LogAttributes) {
    this.module.logWarn(message, method, { ...this.globalAttributes, ...attributes });
  },

  logInfo(message: string, method: string, attributes?: LogAttributes) {
    this.module.logInfo(message, method, { ...this.globalAttributes, ...attributes });
  },

  async flushAndUpload() {
    await this.module.flushAndUpload();
  },

  /** Writes nothing: what is logged belongs on the phone and in the cloud, not on a console. */
  consoleLog() {},
};

/**
 * Puts exactly one slash between the parts and none at the end: 'host' or 'host/' with
 * '/api/logs/' gives 'host/api/logs'. One leading slash of the base is dropped as well.
 */
function joinURL(baseURL: string, endpoint: string): string {
  const base = baseURL.replace(/^\//, '');
  return `${base.endsWith('/') ? base : `${base}/`}${endpoint.replace(/^\//, '').replace(/\/$/, '')}`;
}
