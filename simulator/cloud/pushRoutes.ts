import { text } from '@/simulator/fields';
import { world } from '@/simulator/world/world';
import { signedIn } from './rules';
import { cloud } from './servers';

export const pushRoutes = [
  cloud.post('/push-notifications/registration', signedIn, { body: { token: text } }, ({ user, body }) => {
    const { userId } = user;
    const isSame = (entry: { userId: string; token: string }) =>
      entry.userId === userId && entry.token === body.token;
    const known = world.pushRegistrations.find(isSame);
    if (known) return { endpointArn: known.endpointArn };
    const endpointArn = `arn:simulated:${crypto.randomUUID()}`;
    world.pushRegistrations.push({ endpointArn, userId, token: body.token });
    return { endpointArn };
  }),

  /** Done as well when there is none: after a reload of the page the app remembers one of an earlier world. */
  cloud.delete('/push-notifications/registration', signedIn, { body: { endpointArn: text } }, ({ body }) => {
    const isOther = (entry: { endpointArn: string }) => entry.endpointArn !== body.endpointArn;
    world.pushRegistrations = world.pushRegistrations.filter(isOther);
  }),
];
