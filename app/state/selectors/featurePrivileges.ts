import type { RootState } from '@/app/state/RootState';
import {
  FEATURE_PRIVILEGE_PLATINUM_SUPPORT,
  FEATURE_PRIVILEGE_RN_VEYRA_RTMP_PREVIEW,
  FEATURE_PRIVILEGE_VEYRA_APP_YOUTUBE_AUTHENTICATION,
  FEATURE_PRIVILEGE_VEYRA_VIDEO_MUTED,
  PLATINUM_SUPPORT_PHONE_NUMBER,
  SUPPORT_PHONE_NUMBER,
} from '@/app/state/tables/constants';
import { getUser } from './user';

// What the user's account opens. Nothing, until the privileges are loaded.

export function getPlatinumSupportEnabled(state: RootState): boolean {
  return hasPrivilegeOnAnyTeam(state, FEATURE_PRIVILEGE_PLATINUM_SUPPORT);
}

/** The live preview of a portable camera over RTMP. */
export function getRtmpPreviewEnabled(state: RootState): boolean {
  return hasPrivilegeOnAnyTeam(state, FEATURE_PRIVILEGE_RN_VEYRA_RTMP_PREVIEW);
}

/** Whether the user may link YouTube accounts. */
export function getYouTubeAuthEnabled(state: RootState): boolean {
  return hasPrivilegeOnAnyTeam(state, FEATURE_PRIVILEGE_VEYRA_APP_YOUTUBE_AUTHENTICATION);
}

/** Whether the recordings of a team are muted. */
export function getMutedVideoEnabled(state: RootState, teamId: string): boolean {
  const privileges = getUser(state)?.privilegesByTeam?.[teamId];
  return privileges?.includes(FEATURE_PRIVILEGE_VEYRA_VIDEO_MUTED) ?? false;
}

export function getSupportPhoneNumber(state: RootState): string {
  return getPlatinumSupportEnabled(state) ? PLATINUM_SUPPORT_PHONE_NUMBER : SUPPORT_PHONE_NUMBER;
}

function hasPrivilegeOnAnyTeam(state: RootState, privilege: number): boolean {
  return getUser(state)?.privilegesAnyTeam?.has(privilege) ?? false;
}
