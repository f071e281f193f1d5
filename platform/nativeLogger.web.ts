/*
 * Collects log records in memory, where a script can read them, and sends nothing. The four log
 * calls go through `keep`, which adds the global attributes and limits the list, while the calls
 * for setup and user just note their values.
 */
import type { LogAttributes, NativeLogger } from './nativeLogger.types';

type LogRecord =
  | { kind: 'usage'; func: string; op: string; attributes: LogAttributes }
  | { kind: 'error' | 'warning' | 'info'; text: string; method: string; attributes: LogAttributes };

/** What the scripted phone was given to log, the newest record last. */
export const nativeLoggerScript = {
  records: [] as LogRecord[],
  appName: '',
  uploadUrl: '',
  user: {} as { userId?: string; authToken?: string; teamId?: string; role?: string },
};

// Days of development in one page must not fill the browser's memory.
const maxRecords = 1000;

let globalAttributes: LogAttributes = {};

export const nativeLogger: NativeLogger = {
  setup(_isReleaseBuild, uploadUrl, appName) {
    nativeLoggerScript.uploadUrl = uploadUrl;
    nativeLoggerScript.appName = appName;
  },
  setUploadURL(uploadUrl) {
    nativeLoggerScript.uploadUrl = uploadUrl;
  },
  setUserInfo(userId, authToken, teamId, role) {
    // Replaces the whole user, so a value that is left out becomes undefined instead of staying
    // from the last call.
    nativeLoggerScript.user = { userId, authToken, teamId, role };
  },
  addGlobalAttributes(attributes) {
    // For a name that is already there, the newer value wins.
    globalAttributes = { ...globalAttributes, ...attributes };
  },
  logUsage: (func, op, attributes) => keep({ kind: 'usage', func, op, attributes }),
  logError: (text, method, attributes) => keep({ kind: 'error', text, method, attributes }),
  logWarn: (text, method, attributes) => keep({ kind: 'warning', text, method, attributes }),
  logInfo: (text, method, attributes) => keep({ kind: 'info', text, method, attributes }),
  flushAndUpload: async () => {},
};

function keep(record: LogRecord) {
  const { records } = nativeLoggerScript;
  // The record's own attributes come last and win over global ones of the same name. The merged
  // copy is made now, so attributes added globally later don't reach records already kept.
  records.push({ ...record, attributes: { ...globalAttributes, ...record.attributes } });
  // Each call adds one record, so dropping one is enough: the 1001st pushes out the first.
  if (records.length > maxRecords) records.shift();
}
