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
const longSilenceMs = 45_000;
/** The cloud is asked again sooner than this, unless the phone was locked or nobody wanted to know. */
const pauseMs = 30_000;
/** What a phone may need to be online after that. */
const wakingMs = 10_000;

/** Whether it means that the phone has no internet. */
export function isLongSilence({ from, to }: Silence): boolean {
  return to - from >= longSilenceMs;
}

/** What was asked in vain before a pause doesn't tell whether the phone has internet now. */
export function isCurrentSilence(silence: Silence | null): boolean {
  return silence !== null && Date.now() - silence.to < pauseMs;
}

/** After one more question in vain. A pause begins a new silence. */
export function continueSilence(before: Silence | null, at: number): Silence {
  if (!before) return { from: at, to: at };
  if (at - before.to < pauseMs) return { from: before.from, to: at };
  // Only an answer ends a silence that has lasted, so the phone isn't given the whole time again.
  return { from: isLongSilence(before) ? at - longSilenceMs + wakingMs : at, to: at };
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
