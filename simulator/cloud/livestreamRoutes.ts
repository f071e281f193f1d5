/*
 * Manages the YouTube accounts that schools stream to, the restreams and the acceptance of terms.
 * An account is added in one of two ways: the app hands in a code, or a person allows it on the
 * page from googlePage. Both build the account with newChannel and append it to
 * world.livestreamAccounts, which the other account routes read. Access goes by school membership
 * for accounts and by the managed installation for terms.
 */
import { listOf, oneOf, text, writtenFlag } from '@/simulator/fields';
import { Refusal } from '@/simulator/refusal';
import type { Call } from '@/simulator/server';
import type { Person } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import { googlePage } from './googlePage';
import { manager, manages, signedIn } from './rules';
import { cloud, cloudSite } from './servers';

const youTube = 1;
const valid = 3;
const livestreamingTerms = 1;

export const livestreamRoutes = [
  cloud.get('/livestreaming/destinationauthentication/school/:schoolId', schoolMember, ({ params }) => ({
    accounts: world.livestreamAccounts.filter(({ schoolId }) => schoolId === params.schoolId),
  })),

  /** Any code counts as one that Google gave out. */
  cloud.post(
    '/livestreaming/oauth/youtube/store-code',
    signedIn,
    { body: { code: text, redirectUri: text, schoolId: text } },
    ({ request, user, body: { redirectUri, schoolId } }) => {
      // The expected address is built from the request's own origin, so the callback must lie on
      // the same host that receives the code.
      const { origin } = new URL(request.url);
      if (redirectUri !== `${origin}/livestreaming/googleauth/callback`) {
        throw new Refusal(400, 'Not the registered "redirectUri"');
      }
      if (!isMemberOf(user, schoolId)) throw new Refusal(403, 'Not one of your schools');
      const account = newChannel(schoolId);
      world.livestreamAccounts.push(account);
      return { accountId: account.id };
    },
  ),

  cloudSite.get(
    '/livestreaming/googleauth/authorize',
    signedIn,
    { query: { schoolId: text, exchangeForToken: writtenFlag } },
    ({ user, query: { schoolId } }) => {
      if (!isMemberOf(user, schoolId)) throw new Refusal(403, 'Not one of your schools');
      const account = newChannel(schoolId);
      // The account exists from here on, because the page has to pass its id to the app, but it
      // joins the list only once the person allows it. Declining leaves the list unchanged.
      return googlePage(account.id, () => world.livestreamAccounts.push(account));
    },
  ),

  cloud.delete('/livestreaming/oauth/youtube/accounts/:accountId', accountHolder, ({ account }) => {
    // Compares objects, not ids; this works because accountHolder returns the very object that is
    // in the list.
    world.livestreamAccounts = world.livestreamAccounts.filter(other => other !== account);
  }),

  cloud.get('/livestreaming/oauth/youtube/accounts/:accountId/status', accountHolder, ({ account }) => ({
    status: account.status === valid ? 'Valid' : 'Invalid',
    longUploadStatus: 'Allowed',
    liveStreamStatus: 'Allowed',
  })),

  cloud.get('/livestreaming/restream/', signedIn, { query: { ids: oneOrMore } }, ({ query }) =>
    world.restreams.filter(({ id }) => query.ids.includes(id)),
  ),

  cloud.get('/harvo/terms/:termsType/installation/:installationId', manager, ({ params, installation }) =>
    world.termsAcceptances.filter(
      ({ termsType, installationId }) =>
        String(termsType) === params.termsType && installationId === installation.installationId,
    ),
  ),

  cloud.post(
    '/harvo/terms',
    signedIn,
    { body: { termsType: oneOf(livestreamingTerms), installationId: text } },
    ({ user, body }) => {
      const installation = world.installations.find(
        ({ installationId }) => installationId === body.installationId,
      );
      // An unknown installation and one that the user does not manage get the same 403.
      if (!installation || !manages(user, installation)) throw new Refusal(403, 'Not your installation');
      // The type is stored as a number, while the route that lists acceptances gets it as text
      // from the path and therefore compares through String. Accepting twice stores two entries.
      world.termsAcceptances.push(body);
      return body;
    },
  ),
];

function newChannel(schoolId: string) {
  const id = `youtube-${crypto.randomUUID()}`;
  return { id, name: 'New channel', platform: youTube, schoolId, status: valid };
}

/**
 * Wraps a lone value before the list check, so "a" becomes a list holding just "a", while a list
 * passes through unchanged.
 */
function oneOrMore(value: unknown, name: string) {
  return listOf(text)(Array.isArray(value) ? value : [value], name);
}

function schoolMember(call: Call) {
  const { user } = signedIn(call);
  if (!isMemberOf(user, call.params.schoolId)) throw new Refusal(403, 'Not one of your schools');
  return { user };
}

/**
 * Finds the account named in the path and then checks the user against the account's school, since
 * the path names no school. An unknown id gives 404, and an account of another school 403.
 */
function accountHolder(call: Call) {
  const { user } = signedIn(call);
  const account = world.livestreamAccounts.find(({ id }) => id === call.params.accountId);
  if (!account) throw new Refusal(404, 'No such account');
  if (!isMemberOf(user, account.schoolId)) throw new Refusal(403, 'Not an account of your schools');
  return { account };
}

/**
 * System administrators pass for any school, including an undefined one; others need a role at
 * exactly this school.
 */
function isMemberOf({ isSysAdmin, schoolRoles }: Person, schoolId: string | undefined) {
  return isSysAdmin || schoolRoles.some(role => role.schoolId === schoolId);
}
