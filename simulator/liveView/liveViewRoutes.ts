import { settings } from '@/settings';
import { listOf, oneOf, record, text } from '@/simulator/fields';
import { Refusal } from '@/simulator/refusal';
import { type Call, server } from '@/simulator/server';
import type { Installation, ViewerKeys } from '@/simulator/world/model';
import { world } from '@/simulator/world/world';
import { signer } from './signature';

const regionHost = `kinesisvideo.us-east-1.${settings.awsDomain}`;
export const channelHost = `channel.${regionHost}`;
const region = server([`https://${regionHost}`]);
const channel = server([`https://${channelHost}`]);

/** The service on which a camera and its viewers find each other. Every camera has a channel of its own. */
export const liveViewRoutes = [
  region.post(
    '/describeSignalingChannel',
    viewer,
    { body: { ChannelName: text } },
    ({ installation, body: { ChannelName } }) => {
      if (ChannelName !== installation.camera.deviceId)
        throw new Refusal(403, 'Not the camera of these keys');
      return { ChannelInfo: { ChannelName, ChannelARN: channelOf(installation), ChannelStatus: 'ACTIVE' } };
    },
  ),

  region.post(
    '/getSignalingChannelEndpoint',
    viewer,
    {
      body: {
        ChannelARN: text,
        SingleMasterChannelEndpointConfiguration: record({
          Protocols: listOf(oneOf('WSS', 'HTTPS')),
          Role: oneOf('VIEWER'),
        }),
      },
    },
    ({ installation, body: { ChannelARN, SingleMasterChannelEndpointConfiguration: wanted } }) => {
      requireChannel(installation, ChannelARN);
      return {
        ResourceEndpointList: wanted.Protocols.map(Protocol => ({
          Protocol,
          ResourceEndpoint: `${Protocol.toLowerCase()}://${channelHost}`,
        })),
      };
    },
  ),

  channel.post(
    '/v1/get-ice-server-config',
    viewer,
    { body: { ChannelARN: text, ClientId: text } },
    ({ installation, body: { ChannelARN, ClientId } }) => {
      requireChannel(installation, ChannelARN);
      return {
        IceServerList: [
          {
            Uris: [
              `turn:relay.${regionHost}:443?transport=udp`,
              `turns:relay.${regionHost}:443?transport=tcp`,
            ],
            Username: ClientId,
            Password: crypto.randomUUID(),
            Ttl: 300,
          },
        ],
      };
    },
  ),

  region.unknown,
  channel.unknown,
];

/** Whoever has signed with the keys to a camera's live view. */
async function viewer({ request }: Call) {
  const { method, url, headers } = request;
  return {
    installation: installationOf(signer({ method, url, headers, body: await request.clone().text() })),
  };
}

export function installationOf({ installationId }: ViewerKeys) {
  const installation = world.installations.find(other => other.installationId === installationId);
  if (!installation) throw new Refusal(404, 'No such installation');
  return installation;
}

export function requireChannel(installation: Installation, channelARN: string | null) {
  if (channelARN !== channelOf(installation)) throw new Refusal(403, 'Not the channel of these keys');
}

function channelOf({ camera }: Installation) {
  return `arn:aws:kinesisvideo:us-east-1:000000000000:channel/${camera.deviceId}/1`;
}
