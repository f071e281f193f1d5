/*
 * State shape that maps each installation id to one heartbeat.
 */
import type { Heartbeat } from '@/app/state/records/Heartbeat';

export type HeartbeatState = {
  /** By installation id. */
  heartbeats: Record<string, Heartbeat>;
};
