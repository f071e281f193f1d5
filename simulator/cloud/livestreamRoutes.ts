import { Refusal } from '@/simulator/refusal';
import { type Call, text } from '@/simulator/server';
import type { Person } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import { manager, manages, signedIn } from './rules';
import { cloud } from './servers';

const youTube = 1;
const valid = 3;
const livestreamingTerms = 1;

export const livestreamRoutes = [
  /** Any code counts as one that Google gave out. */
  cloud.post('/livestreaming/oauth/youtube/store-code', signedIn, call => {
    text(call, 'code');
    const { origin } = new URL(call.request.url);
    if (text(call, 'redirectUri') !== `${origin}/livestreaming/googleauth/callback`) {
      throw new Refusal(400, 'Not the registered "redirectUri"');
    }
    const schoolId = text(call, 'schoolId');
    if (!isMemberOf(call.user, schoolId)) throw new Refusal(403, 'Not one of your schools');
    const id = `youtube-${crypto.randomUUID()}`;
    world.livestreamAccounts.push({ id, name: 'New channel', platform: youTube, schoolId, status: valid });
    return { accountId: id };
  }),

  cloud.delete('/livestreaming/oauth/youtube/accounts/:accountId', accountHolder, ({ account }) => {
    world.livestreamAccounts = world.livestreamAccounts.filter(other => other !== account);
    return null;
  }),

  cloud.get('/livestreaming/oauth/youtube/accounts/:accountId/status', accountHolder, ({ account }) => ({
    status: account.status === valid ? 'Valid' : 'Invalid',
    longUploadStatus: 'Allowed',
    liveStreamStatus: 'Allowed',
  })),

  cloud.get('/livestreaming/restream/', signedIn, ({ query }) => {
    const ids = query.getAll('ids');
    return world.restreams.filter(({ id }) => ids.includes(id));
  }),

  cloud.get('/harvo/terms/:termsType/installation/:installationId', manager, ({ params, installation }) =>
    world.termsAcceptances.filter(
      ({ termsType, installationId }) =>
        String(termsType) === params.termsType && installationId === installation.installationId,
    ),
  ),

  cloud.post('/harvo/terms', signedIn, call => {
    const installationId = text(call, 'installationId');
    const installation = world.installations.find(other => other.installationId === installationId);
    if (!installation || !manages(call.user, installation)) throw new Refusal(403, 'Not your installation');
    if (call.fields.termsType !== livestreamingTerms) throw new Refusal(400, 'Unknown "termsType"');
    const acceptance = { termsType: livestreamingTerms, installationId };
    world.termsAcceptances.push(acceptance);
    return acceptance;
  }),
];

function accountHolder(call: Call) {
  const { user } = signedIn(call);
  const account = world.livestreamAccounts.find(({ id }) => id === call.params.accountId);
  if (!account) throw new Refusal(404, 'No such account');
  if (!isMemberOf(user, account.schoolId)) throw new Refusal(403, 'Not an account of your schools');
  return { account };
}

function isMemberOf({ isSysAdmin, schoolRoles }: Person, schoolId: string) {
  return isSysAdmin || schoolRoles.some(role => role.schoolId === schoolId);
}
