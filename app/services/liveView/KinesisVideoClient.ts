import { settings } from '@/settings';
import { hostOf, type Signer, signPost } from './awsSignature';

type ChannelDescription = { ChannelInfo?: { ChannelARN?: string } };
type ChannelEndpoints = { ResourceEndpointList?: { Protocol?: string; ResourceEndpoint?: string }[] };
type IceServerConfig = { IceServerList?: { Uris?: string[]; Username?: string; Password?: string }[] };

/**
 * Asks Amazon's video service for the way to a camera. Its requests keep clear of the ones to the maker's cloud,
 * where the reply 401 logs the user out.
 */
export class KinesisVideoClient {
  private readonly dropped = new AbortController();

  constructor(private readonly signer: Signer) {}

  describeSignalingChannel(channelName: string) {
    return this.send<ChannelDescription>(this.regionEndpoint, '/describeSignalingChannel', {
      ChannelName: channelName,
    });
  }

  getSignalingChannelEndpoint(channelARN: string) {
    return this.send<ChannelEndpoints>(this.regionEndpoint, '/getSignalingChannelEndpoint', {
      ChannelARN: channelARN,
      SingleMasterChannelEndpointConfiguration: { Protocols: ['WSS', 'HTTPS'], Role: 'VIEWER' },
    });
  }

  getIceServerConfig(channelEndpoint: string, channelARN: string, clientId: string) {
    return this.send<IceServerConfig>(channelEndpoint, '/v1/get-ice-server-config', {
      ChannelARN: channelARN,
      ClientId: clientId,
    });
  }

  /** Ends the open requests. */
  destroy() {
    this.dropped.abort();
  }

  private get regionEndpoint() {
    return `https://kinesisvideo.${this.signer.region}.${settings.awsDomain}`;
  }

  private async send<Reply>(endpoint: string, path: string, command: object): Promise<Reply> {
    const body = JSON.stringify(command);
    const reply = await fetch(endpoint + path, {
      method: 'POST',
      headers: signPost(this.signer, hostOf(endpoint), path, body),
      body,
      signal: this.dropped.signal,
    });
    // The reply to a wrong signature repeats the session token, so nothing of it may reach a log.
    if (!reply.ok) throw new Error(`${path} failed with status ${reply.status}`);
    return reply.json();
  }
}
