import type { Heartbeat } from '@/app/state/records/Heartbeat';
import {
  INSTALLATION_CAN_UPDATE_SECONDS,
  INSTALLATION_HEARTBEAT_RECENCY_CHECK_SECONDS,
} from '@/app/state/tables/constants';
import { isWithinLastSeconds } from './isWithinLastSeconds';

type MaybeHeartbeat = Heartbeat | null | undefined;

/** The first and the last time that the cloud was asked in vain. */
export type Silence = { from: number; to: number };

/** On a bad network some answers get lost, or come late. */
export const LONG_SILENCE_MS = 45_000;

/** Whether it means that the phone has no internet. */
export function isLongSilence({ from, to }: Silence): boolean {
  return to - from >= LONG_SILENCE_MS;
}

export function deviceHasHeartbeat(heartbeat: MaybeHeartbeat): boolean {
  return Boolean(heartbeat?.lastHeartbeat);
}

/** The camera itself gave a sign of life just now. */
export function deviceHeartbeatIsRecent(heartbeat: MaybeHeartbeat): boolean {
  return isWithinLastSeconds(heartbeat?.lastHeartbeat, INSTALLATION_CAN_UPDATE_SECONDS);
}

/** The app asked the cloud just now, however old the answer was. */
export function deviceHeartbeatRecentlyChecked(heartbeat: MaybeHeartbeat): boolean {
  return isWithinLastSeconds(heartbeat?.lastChecked, INSTALLATION_HEARTBEAT_RECENCY_CHECK_SECONDS);
}

export function deviceHasRecentlyCheckedHeartbeat(heartbeat: MaybeHeartbeat): boolean {
  return deviceHasHeartbeat(heartbeat) && deviceHeartbeatRecentlyChecked(heartbeat);
}
