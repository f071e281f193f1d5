import { Directory, File, Paths } from 'expo-file-system';
import { AppState } from 'react-native';
import { application } from './application';
import type { LogAttributes, NativeLogger } from './nativeLogger.types';
import { os } from './os';
import { requestWithTimeout } from './withTimeout';

const maxFileBytes = 256 * 1024;
const defaultDiskLimit = 5 * 1024 * 1024;
const uploadTimeoutMs = 60_000;

// The system may clear the caches, and no backup copies them: right for logs.
const folder = new Directory(Paths.cache, 'logs');

let diskLimit = defaultDiskLimit;
let uploadUrl = '';
let user: { userId?: string; teamId?: string; role?: string } = {};
let authToken: string | undefined;
let globalAttributes: LogAttributes = {};
let currentFile: File | undefined;
let lastFileNumber = 0;
let upload: Promise<void> | undefined;

export const nativeLogger: NativeLogger = {
  setup(isReleaseBuild, url, appName, limit = -1) {
    uploadUrl = url;
    diskLimit = limit < 0 ? defaultDiskLimit : limit;
    write({
      kind: 'start',
      appName,
      isReleaseBuild,
      version: application.installedVersion,
      build: application.build,
      os: `${os.name} ${os.version}`,
      phone: `${os.maker} ${os.model}`,
    });
    AppState.addEventListener('change', state => {
      if (state === 'background') nativeLogger.flushAndUpload();
    });
  },
  setUploadURL(url) {
    uploadUrl = url;
  },
  setUserInfo(userId, token, teamId, role) {
    user = { userId, teamId, role };
    authToken = token;
    // What was recorded before the login, or by earlier runs, can go now.
    nativeLogger.flushAndUpload();
  },
  addGlobalAttributes(attributes) {
    globalAttributes = { ...globalAttributes, ...attributes };
  },
  logUsage: (func, op, attributes) => write({ kind: 'usage', func, op, attributes }),
  logError: (text, method, attributes) => write({ kind: 'error', text, method, attributes }),
  logWarn: (text, method, attributes) => write({ kind: 'warning', text, method, attributes }),
  logInfo: (text, method, attributes) => write({ kind: 'info', text, method, attributes }),
  flushAndUpload() {
    upload ??= uploadFiles().finally(() => {
      upload = undefined;
    });
    return upload;
  },
};

function write({
  attributes,
  ...record
}: {
  kind: string;
  attributes?: LogAttributes;
  [field: string]: unknown;
}) {
  try {
    const line = {
      time: new Date().toISOString(),
      ...record,
      ...user,
      attributes: { ...globalAttributes, ...attributes },
    };
    if (!currentFile || currentFile.size >= maxFileBytes) currentFile = startFile();
    // Written at once, so that the records before a crash survive it.
    currentFile.write(`${JSON.stringify(line)}\n`, { append: true });
  } catch {
    // A full disk must not stop what the app was doing. If the system has cleared the caches, the next
    // record starts afresh.
    currentFile = undefined;
  }
}

/** Files are named by the time they were begun, so their names sort from old to new. */
function startFile(): File {
  folder.create({ intermediates: true, idempotent: true });
  let bytes = 0;
  for (const file of files().reverse()) {
    bytes += file.size;
    if (bytes + maxFileBytes > diskLimit) file.delete();
  }
  lastFileNumber = Math.max(Date.now(), lastFileNumber + 1);
  const file = new File(folder, `${lastFileNumber}.log`);
  file.create();
  return file;
}

function files(): File[] {
  if (!folder.exists) return [];
  return folder
    .list()
    .filter(entry => entry instanceof File)
    .sort((a, b) => (a.name < b.name ? -1 : 1));
}

async function uploadFiles() {
  if (!authToken) return;
  const headers = { 'Content-Type': 'text/plain', 'ostrel-authtoken': authToken };
  const url = uploadUrl;
  // Later records go into a new file while these are on their way.
  currentFile = undefined;
  try {
    for (const file of files()) {
      const isUploaded = await post(url, headers, await file.text());
      if (isUploaded) file.delete();
    }
  } catch {
    // No network, or only the camera's: the files stay for the next time.
  }
}

async function post(url: string, headers: Record<string, string>, body: string): Promise<boolean> {
  const reply = await requestWithTimeout(
    signal => fetch(url, { method: 'POST', headers, body, signal }),
    uploadTimeoutMs,
    () => new Error('The log server does not answer'),
  );
  return reply.ok;
}
