/*
 * Signs users in and answers who they are. The token is not stored but worked out from the user by
 * tokenOf, so signing in changes nothing in the world, and signedIn finds the user again by
 * comparing tokens. The last routes answer with null for anyone.
 */
import { text, type ValuesOf } from '@/simulator/fields';
import { Refusal } from '@/simulator/refusal';
import { anyone } from '@/simulator/server';
import type { Person } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import { signedIn, tokenOf } from './rules';
import { adminSite, cloud, cloudSite } from './servers';

/**
 * Used for signing in and again when support staff confirm who they are.
 */
const credentials = { username: text, password: text };

export const sessionRoutes = [
  cloud.post('/authenticate', anyone, { body: credentials }, ({ body }) => {
    const user = world.people.find(person => hasCredentials(person, body));
    // The same answer for an unknown email and a wrong password.
    if (!user) throw new Refusal(401, 'Unknown email or password');
    return { ...userRecord(user), token: tokenOf(user) };
  }),

  cloud.get('/authorizations/:token', signedIn, ({ user, params }) => {
    // The token in the address must be that of the user whose token came in the header.
    if (params.token !== tokenOf(user)) throw new Refusal(401, 'Not signed in');
    return { userId: user.userId };
  }),

  cloud.get('/users/me', signedIn, ({ user }) => userRecord(user)),

  cloud.get('/users/:userId/privilegeIds', signedIn, ({ user, params }) => {
    if (params.userId !== user.userId) throw new Refusal(403, 'Not your privileges');
    return user.privileges;
  }),

  cloudSite.post('/password/reset/start', anyone, { body: { userName: text } }, ({ body: { userName } }) => {
    if (!world.people.some(({ email }) => isSame(email, userName))) throw new Refusal(404, 'Unknown email');
    return { userName };
  }),

  /** Support staff act as another user. */
  adminSite.post('/users/:userId/backdoor', signedIn, { body: credentials }, ({ user, params, body }) => {
    // The credentials are those of the staff member, not of the user to act as.
    if (!user.isSysAdmin || !hasCredentials(user, body)) throw new Refusal(403, 'Not allowed');
    const other = world.people.find(({ userId }) => userId === params.userId);
    if (!other) throw new Refusal(404, 'No such user');
    // This token is the other user's own, so later requests with it count as that user's.
    return { userId: other.userId, token: tokenOf(other) };
  }),

  /** The website itself, which the app asks for to find out whether it is online. */
  cloudSite.get('/', anyone, () => null),
  cloud.get('', anyone, () => null),
];

function hasCredentials({ email, password }: Person, sent: ValuesOf<typeof credentials>) {
  // Upper and lower case matter in the password but not in the email.
  return isSame(email, sent.username) && password === sent.password;
}

function isSame(email: string, typed: string) {
  return email.toLowerCase() === typed.toLowerCase();
}

/**
 * Picks the fields one by one, which keeps the password out of the answer.
 */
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
