/*
 * Sends nothing and keeps what it is given in `crashReporterScript`. Tags and extras hold the
 * latest value for each name, while messages and errors pile up in the order they came. Calls
 * count even before `start`, and a project is kept even if its address is empty.
 */
import type { CrashReporter } from './crashReporter.types';

/** What the scripted phone would report, and has reported. */
export const crashReporterScript = {
  project: undefined as Parameters<CrashReporter['start']>[0] | undefined,
  tags: {} as Record<string, boolean>,
  extras: {} as Record<string, string>,
  userId: undefined as string | undefined,
  messages: [] as string[],
  errors: [] as unknown[],
};

export const crashReporter: CrashReporter = {
  start(project) {
    crashReporterScript.project = project;
  },
  setTag(name, value) {
    crashReporterScript.tags[name] = value;
  },
  setExtra(name, value) {
    crashReporterScript.extras[name] = value;
  },
  setUser(id) {
    crashReporterScript.userId = id;
  },
  sendMessage(text) {
    crashReporterScript.messages.push(text);
  },
  sendError(error) {
    crashReporterScript.errors.push(error);
  },
};
