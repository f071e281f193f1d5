import type { LogAttributes } from '@/platform/nativeLogger.types';
import { settings } from '@/settings';
import type { Func } from './Func';
import type { Op } from './Op';
import { OstrelLogger } from './OstrelLogger';

/**
 * The one way to write a log record or a usage event. No message and no attribute may hold a token, a
 * password or a key.
 */

const uploadEndpoint = '/api/v2/harvo/log-app-file';

let sessionId = '';
let userToken: string | null | undefined;
let deviceToken: string | undefined;

/** Starts the logger. Every later record carries the session id, which crash reports carry too. */
export function init(runSessionId: string) {
  sessionId = runSessionId;
  OstrelLogger.init({
    isReleaseBuild: true,
    baseURL: settings.productionBaseUrl,
    appName: 'Veyra',
    uploadEndpoint,
  });
}

export function setLoggingBaseURL(baseURL: string) {
  OstrelLogger.setUploadURL(baseURL, uploadEndpoint);
}

/** Without arguments, forgets the user. */
export function setLoggingUserInfo(userID?: string, token?: string | null) {
  userToken = token;
  OstrelLogger.setUserInfo({ userID, authToken: userToken || deviceToken });
}

/** Lets the logs be uploaded while nobody is logged in. */
export function setDeviceToken(token: string) {
  deviceToken = token;
  if (deviceToken && !userToken) OstrelLogger.setUserInfo({ authToken: deviceToken });
}

export function logEvent(func: Func | 'HarvoTestFunc', op: Op | 'HarvoTestOp', attributes?: LogAttributes) {
  OstrelLogger.logUsage(func, op, { ...attributes, SessionId: sessionId });
}

export function logInfo(message: string, method: string, attributes?: LogAttributes) {
  OstrelLogger.logInfo(message, method, { ...attributes, SessionId: sessionId });
}

export function logWarn(message: string, method: string, attributes?: LogAttributes) {
  OstrelLogger.logWarn(message, method, { ...attributes, SessionId: sessionId });
}

export function logError(message: string, method: string) {
  const session = `SessionId=${sessionId}`;
  OstrelLogger.logError(message ? `${message},${session}` : session, method);
}

/** Marks what is worth knowing only while developing. Nothing is written. */
export function logDebug(_message: string, _method: string, _attributes?: LogAttributes) {}

export function getErrorMessage(error: unknown, fallback?: string): string {
  if (error instanceof Error) return error.message;
  return fallback ?? JSON.stringify(error) ?? String(error);
}
