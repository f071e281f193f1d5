import { Refusal } from '@/simulator/refusal';
import { anyone, type Call, text } from '@/simulator/server';
import type { Person } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import { signedIn, tokenOf } from './rules';
import { adminSite, cloud, cloudSite } from './servers';

export const sessionRoutes = [
  cloud.post('/authenticate', anyone, call => {
    const user = world.people.find(person => hasCredentials(person, call));
    if (!user) throw new Refusal(401, 'Unknown email or password');
    return { ...userRecord(user), token: tokenOf(user) };
  }),

  cloud.get('/authorizations/:token', signedIn, ({ user, params }) => {
    if (params.token !== tokenOf(user)) throw new Refusal(401, 'Not signed in');
    return { userId: user.userId };
  }),

  cloud.get('/users/me', signedIn, ({ user }) => userRecord(user)),

  cloud.get('/users/:userId/privilegeIds', signedIn, ({ user, params }) => {
    if (params.userId !== user.userId) throw new Refusal(403, 'Not your privileges');
    return user.privileges;
  }),

  cloudSite.post('/password/reset/start', anyone, call => {
    const userName = text(call, 'userName');
    if (!world.people.some(({ email }) => isSame(email, userName))) throw new Refusal(404, 'Unknown email');
    return { userName };
  }),

  /** Support staff act as another user. */
  adminSite.post('/users/:userId/backdoor', signedIn, call => {
    if (!call.user.isSysAdmin || !hasCredentials(call.user, call)) throw new Refusal(403, 'Not allowed');
    const user = world.people.find(({ userId }) => userId === call.params.userId);
    if (!user) throw new Refusal(404, 'No such user');
    return { userId: user.userId, token: tokenOf(user) };
  }),

  /** The website itself, which the app asks for to find out whether it is online. */
  cloudSite.get('/', anyone, () => null),
];

function hasCredentials({ email, password }: Person, call: Call) {
  return isSame(email, text(call, 'username')) && password === text(call, 'password');
}

function isSame(email: string, typed: string) {
  return email.toLowerCase() === typed.toLowerCase();
}

function userRecord({ userId, firstName, lastName, email, isSysAdmin, schoolRoles }: Person) {
  return {
    userId,
    firstName,
    lastName,
    email,
    isSysAdmin,
    // The app reads the one name, its support widget the other.
    schoolRoles: schoolRoles.map(({ schoolId, roles }) => ({ school: schoolId, schoolId, roles })),
  };
}
