import * as Sentry from '@sentry/react-native';
import type { CrashReporter } from './crashReporter.types';

export const crashReporter: CrashReporter = {
  start(project) {
    if (!project.dsn) return;
    Sentry.init({ ...project, ...iosOptions, beforeBreadcrumb: cleanBreadcrumb });
  },
  setTag: (name, value) => Sentry.setTag(name, value),
  setExtra: (name, value) => Sentry.setExtra(name, value),
  setUser: id => Sentry.setUser(id ? { id } : null),
  sendMessage(text) {
    Sentry.captureMessage(text);
  },
  sendError(error) {
    Sentry.captureException(error);
  },
};

// On iOS the native side notes every request a second time, out of reach of `maskAddress`. The library knows
// this option without declaring it.
const iosOptions = { enableNetworkBreadcrumbs: false };

function cleanBreadcrumb(breadcrumb: Sentry.Breadcrumb): Sentry.Breadcrumb | null {
  // The live view's library prints a line for each of its steps, which would push out all others.
  return breadcrumb.message?.startsWith('rn-webrtc') ? null : maskAddress(breadcrumb);
}

/**
 * Reports list the latest requests. The check of a stored login has the user's token in its path, and the
 * query of a presigned address lets anyone in who knows it.
 */
function maskAddress(breadcrumb: Sentry.Breadcrumb): Sentry.Breadcrumb {
  const url = breadcrumb.data?.url;
  if (typeof url !== 'string') return breadcrumb;
  const masked = url.replace(/\?.*/s, '?…').replace(/(\/authorizations\/)[^/?]+/, '$1…');
  return { ...breadcrumb, data: { ...breadcrumb.data, url: masked } };
}
