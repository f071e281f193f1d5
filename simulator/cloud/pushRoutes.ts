import { text } from '@/simulator/server';
import { world } from '@/simulator/world/world';
import { signedIn } from './rules';
import { cloud } from './servers';

export const pushRoutes = [
  cloud.post('/push-notifications/registration', signedIn, call => {
    const endpointArn = `arn:simulated:${crypto.randomUUID()}`;
    world.pushRegistrations.push({ endpointArn, userId: call.user.userId, token: text(call, 'token') });
    return { endpointArn };
  }),

  /** Done as well when there is none: after a reload of the page the app remembers one of an earlier world. */
  cloud.delete('/push-notifications/registration', signedIn, call => {
    const endpointArn = text(call, 'endpointArn');
    world.pushRegistrations = world.pushRegistrations.filter(entry => entry.endpointArn !== endpointArn);
    return null;
  }),
];
