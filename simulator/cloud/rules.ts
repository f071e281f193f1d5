import { Refusal } from '@/simulator/refusal';
import type { Call } from '@/simulator/server';
import type { Installation, Person } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';

/** The same after a reload of the page, which makes a new world while the app keeps its token. */
export function tokenOf({ userId }: Person) {
  return `session-of-${userId}`;
}

/** A user's token. */
export function signedIn({ request }: Call) {
  const user = world.people.find(person => tokenOf(person) === sentToken(request));
  if (!user) throw new Refusal(401, 'Not signed in');
  return { user };
}

/** The token of a user who may manage the installation that the address names. */
export function manager(call: Call) {
  const { user } = signedIn(call);
  const installation = installationIn(call);
  if (!manages(user, installation)) throw new Refusal(403, 'Not one of your installations');
  return { user, installation };
}

/** A manager's token, or that of the installation's own camera, with which guests finish an installation. */
export function managerOrCamera(call: Call) {
  const installation = world.installations.find(
    ({ camera }) => camera.deviceToken === sentToken(call.request),
  );
  if (!installation) return { installation: manager(call).installation };
  if (installation !== installationIn(call)) throw new Refusal(403, 'Not the installation of this camera');
  return { installation };
}

/** The token of any camera. */
export function anyCamera({ request }: Call) {
  const installation = world.installations.find(({ camera }) => camera.deviceToken === sentToken(request));
  if (!installation) throw new Refusal(401, 'Not the token of a camera');
  return { installation };
}

export function manages(user: Person, { schoolId, secondarySchoolIds }: Installation) {
  return (
    user.isSysAdmin ||
    user.schoolRoles.some(role => [schoolId, ...secondarySchoolIds].includes(role.schoolId))
  );
}

function sentToken(request: Request) {
  return request.headers.get('ostrel-authtoken');
}

function installationIn({ params }: Call) {
  const installation = world.installations.find(
    ({ installationId }) => installationId === params.installationId,
  );
  if (!installation) throw new Refusal(404, 'No such installation');
  return installation;
}
