/*
 * Lets signed-in users list and change installations, and cameras report their own progress in
 * setup. Guards pick out the user or the installation before a handler runs; the lists have no
 * single installation to guard, so they filter with manages instead. Changes are written straight
 * to the shared installation object, and the reply is built from it afterwards. Setup progress is
 * a set of bits in setupStatus that these routes only add to.
 */
import type { Team } from '@/app/state/records/Team';
import { listOf, optional, text, writtenNumber } from '@/simulator/fields';
import { heartbeat, startUpdate, statusHistory } from '@/simulator/world/cameraReports';
import type { Installation } from '@/simulator/world/model';
import { setupStatus } from '@/simulator/world/setupStatus';
import { world } from '@/simulator/world/world';
import { installationRecord } from './installationRecord';
import { anyCamera, manager, managerOrCamera, manages, signedIn } from './rules';
import { cloud } from './servers';

export const installationRoutes = [
  cloud.get('/harvo/get-installations-for-user', signedIn, ({ user }) =>
    world.installations.filter(installation => manages(user, installation)).map(installationRecord),
  ),

  cloud.get('/harvo/get-teams-for-user', signedIn, ({ user }) => user.teamRoles),

  cloud.get('/harvo/get-teams-for-user-installations', signedIn, ({ user }) => {
    // Starts from the installations the user manages, not from the user's roles. Filtering the
    // teams afterwards lists a team once, even if several of those installations belong to its
    // school.
    const installations = world.installations.filter(installation => manages(user, installation));
    return world.teams.filter(team => installations.some(installation => isOfSchool(installation, team)));
  }),

  cloud.get('/harvo/installations/:installationId', manager, ({ installation }) =>
    installationRecord(installation),
  ),

  /** The installation that a camera belongs to. */
  cloud.get('/harvo/installation', anyCamera, ({ installation }) => installationRecord(installation)),

  cloud.get('/harvo/installations/:installationId/teams-for-school', manager, ({ installation }) =>
    world.teams.filter(team => isOfSchool(installation, team)),
  ),

  cloud.get(
    '/harvo/installations/:installationId/status',
    manager,
    { query: { count: optional(writtenNumber(1, 100)), skip: optional(writtenNumber(0, 10_000)) } },
    ({ installation, query }) => statusHistory(installation, query.count ?? 10, query.skip ?? 0),
  ),

  cloud.get('/harvo/installations/:installationId/heartbeats/latest', manager, ({ installation }) =>
    heartbeat(installation),
  ),

  cloud.put(
    '/harvo/installations/:installationId/name',
    manager,
    { body: { Name: text } },
    ({ installation, body }) => {
      installation.name = body.Name;
      return installationRecord(installation);
    },
  ),

  cloud.put(
    '/harvo/installations/:installationId/update-whitelisted-teams',
    manager,
    { body: { teamIdsToAdd: listOf(text), teamIdsToRemove: listOf(text) } },
    ({ installation, body }) => {
      // Removal comes before addition, so an id in both lists stays allowed. With a and b stored,
      // removing b and adding b and c gives a, b, c.
      const kept = installation.whitelistedTeamIds.filter(teamId => !body.teamIdsToRemove.includes(teamId));
      // The set drops duplicates, whether the team was allowed before or is named twice in the
      // request.
      installation.whitelistedTeamIds = [...new Set([...kept, ...body.teamIdsToAdd])];
      return installationRecord(installation);
    },
  ),

  cloud.post('/harvo/installations/:installationId/initialize', manager, ({ installation }) => {
    // Or-ing sets one bit and keeps the others, so repeating the request changes nothing and the
    // setup steps may arrive in any order.
    installation.setupStatus |= setupStatus.initialized;
    // Nobody mounts a portable camera, so nothing is left to do.
    if (installation.camera.battery) {
      // A camera with a battery gets these bits at once and does not depend on the
      // complete-install route for the installed one.
      installation.setupStatus |= setupStatus.installed | setupStatus.camerasConfigured;
    }
    return installationRecord(installation);
  }),

  cloud.post(
    '/harvo/installations/:installationId/add-positioned-flag',
    managerOrCamera,
    ({ installation }) => {
      // Records only that the camera is positioned; the installed bit is left to its own route.
      installation.setupStatus |= setupStatus.positioned;
      return installationRecord(installation);
    },
  ),

  cloud.post('/harvo/installations/:installationId/complete-install', managerOrCamera, ({ installation }) => {
    // This bit also ends guest access at the camera: checkTokens there accepts a request without
    // an Authorization header only while it is unset.
    installation.setupStatus |= setupStatus.installed;
    return installationRecord(installation);
  }),

  cloud.post(
    '/harvo/installations/:installationId/update-device',
    manager,
    { body: { Version: text } },
    ({ installation, body }) => {
      startUpdate(installation.camera, body.Version);
      return installationRecord(installation);
    },
  ),

  cloud.get('/harvo/device-versions/latest', signedIn, () => ({ version: world.newestCameraSoftware })),

  cloud.get('/harvo/veyra-app/latest-version', signedIn, () => {
    // Splits a version such as "4.12.0" into the numbers 4, 12 and 0. The stored version has to be
    // three plain numbers joined by dots, because a part with letters would become NaN.
    const [major, minor, patch] = world.newestAppVersion.split('.').map(Number);
    return { full: world.newestAppVersion, major, minor, patch, preReleaseTag: null, buildMetadataTag: null };
  }),
];

/**
 * True if the team's school is the installation's main school or one of its secondary ones. A team
 * without a school belongs to no installation.
 */
function isOfSchool({ schoolId, secondarySchoolIds }: Installation, { school }: Team) {
  return school ? [schoolId, ...secondarySchoolIds].includes(school.schoolId) : false;
}
