import type { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import type { Op } from '@/app/logging/Op';
import type { RootState } from '@/app/state/RootState';
import { getCurrentInstallation, getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';

type LogAttributes = Parameters<typeof logEvent>[2];

/** Reports a usage event of the camera that the user is working with. */
export function logConnectivityEvent(state: RootState, func: Func, op: Op, attributes?: LogAttributes) {
  logEvent(func, op, { InstallationId: loggedInstallationId(state), ...attributes });
}

/** The reports tell an installation that isn't loaded from none at all. */
function loggedInstallationId(state: RootState): string {
  if (getCurrentInstallationId(state) === null) return 'null';
  return getCurrentInstallation(state)?.installationId ?? 'undefined';
}
