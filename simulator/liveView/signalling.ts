import { ws } from 'msw';
import { phone } from '@/platform/phone.web';
import { Refusal } from '@/simulator/refusal';
import { showToViewer } from './liveCamera';
import { channelHost, installationOf, requireChannel } from './liveViewRoutes';
import { signer } from './signature';

/** Brings cameras and their viewers together. Only browsers have what it takes to be either. */
export const signalling = ws.link(`wss://${channelHost}`).addEventListener('connection', ({ client }) => {
  try {
    if (!phone.network.isOnline) throw new Refusal(503, 'The phone is offline');
    const keys = signer({ method: 'GET', url: client.url.href, headers: new Headers(), body: '' });
    const installation = installationOf(keys);
    requireChannel(installation, client.url.searchParams.get('X-Amz-ChannelARN'));
    showToViewer(installation, client);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    client.close(1006, error.message);
  }
});
