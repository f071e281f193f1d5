/*
 * Manages the camera's Wi-Fi by talking to the camera itself. Requests to join, scan and check ask
 * for the raw response, which `readJson` parses, because the details of a refusal are in the body.
 * Joining and checking turn every failure into a status, while a failed scan throws. Joining and
 * checking share `isPasswordError`, so both judge a wrong password alike.
 */
import type { ApiResult } from '@/app/services/api/ApiResult';
import { encryptAESForInstallation } from '@/app/services/api/wifiPasswordEncryption';
import { Route } from '@/app/services/device/Route';
import { NetworkDto } from '@/app/state/records/NetworkDto';
import { CameraEndpoint } from '@/app/state/tables/cameraEndpoints';
import {
  CheckConnectionErrorResponseStatus,
  ConnectDeviceToNetworkResponseStatus,
  DeviceNetworkingStrategy,
} from './DeviceNetworkingStrategy';

/** How the camera's own network tool ended. */
type WirelessConnectionReply = {
  success: boolean;
  data?: {
    /** The network that the camera has joined. */
    ssid?: string | null;
    returnCode?: number | null;
    output?: string[] | null;
    isTimeout?: boolean | null;
  } | null;
};

type NetworksReply = { data?: { networks: NetworkDto[] } | null };

/** For scanning, joining and leaving networks. */
const timeoutMs = 30_000;

/** The exit codes with which the camera's network tool reports a missing or wrong password, among others. */
const passwordErrorCodes = [4, 7];

const routes = {
  disconnect: new Route(`${CameraEndpoint.CAMERA_WIRELESS_CONNECTIONS}/:ssid`),
  check: new Route(`${CameraEndpoint.CAMERA_WIRELESS_CONNECTIONS_CHECK}/:ssid`),
};

export class LocalDeviceNetworkingStrategy extends DeviceNetworkingStrategy {
  async connectDeviceToNetwork(installationId: string | null, ssid: string, password?: string | null) {
    const { Failed, InvalidPassword, Success, TimedOut } = ConnectDeviceToNetworkResponseStatus;
    // The id goes into the encryption of the password. An open network needs none, yet it is
    // refused as well without an id.
    if (!installationId) return Failed;

    let result: ApiResult;
    try {
      // Encryption is inside the `try`, so a password that cannot be encrypted ends as Failed like
      // a request that throws. A null or empty password is sent as undefined.
      const encrypted = password ? encryptAESForInstallation(installationId, password) : undefined;
      const body = { ssid, password: encrypted };
      const url = CameraEndpoint.CAMERA_WIRELESS_CONNECTIONS;
      result = await this.sendPostRequest(url, body, { unpack: false, timeoutMs });
    } catch {
      return Failed;
    }
    this.logResponseError('device-networking.local.connectDeviceToNetwork', result);
    // This must come before the body is read: a request that timed out has no reply, and the code
    // below would call that Failed.
    if (result.isTimeout) return TimedOut;

    try {
      const reply = await readJson<WirelessConnectionReply>(result);
      // Success needs the name of the joined network too. A reply of `success: true` with a null
      // `ssid` gives Failed.
      if (reply?.success) return reply.data?.ssid ? Success : Failed;
      if (reply?.data?.isTimeout) return TimedOut;
      return isPasswordError(reply) ? InvalidPassword : Failed;
    } catch {
      // The camera changed networks in the middle of its answer.
      return TimedOut;
    }
  }

  async disconnectDeviceFromNetwork(ssid: string) {
    const url = routes.disconnect.build({ ssid });
    const result = await this.sendDeleteRequest(url, timeoutMs);
    this.logResponseError('device-networking.local.disconnectDeviceFromNetwork', result);
    return result.success;
  }

  async getAvailableNetworks() {
    const url = CameraEndpoint.CAMERA_WIRELESS_NETWORKS;
    const result = await this.sendGetRequest(url, { unpack: false, timeoutMs });
    this.logResponseError('device-networking.local.getAvailableNetworks', result);
    if (!result.success) throw result.error;
    const reply = await readJson<NetworksReply>(result);
    if (!reply?.data) return null;
    // Names that are empty or just spaces are dropped, but the others keep their spaces, since
    // joining needs the exact name. The parsed entries are plain objects and become `NetworkDto`
    // instances here.
    return reply.data.networks
      .filter(({ ssid }) => ssid?.trim())
      .map(({ ssid, rate, signal, security }) => new NetworkDto(ssid, rate, signal, security));
  }

  async checkConnectionStatus(ssid: string) {
    const { Failed, InvalidPassword, Unknown } = CheckConnectionErrorResponseStatus;
    try {
      const url = routes.check.build({ ssid });
      // Without `timeoutMs` this request uses the default timeout, so a check can give up sooner
      // than a join.
      const result = await this.sendGetRequest(url, { unpack: false });
      const reply = await readJson<WirelessConnectionReply>(result);
      // No reply means that the camera could not be asked, which counts as Failed. A reply without
      // a password error gives Unknown, even if the request itself was refused.
      if (!reply) {
        this.logResponseError('device-networking.local.checkConnectionStatus', result);
        return Failed;
      }
      return isPasswordError(reply) ? InvalidPassword : Unknown;
    } catch {
      return Failed;
    }
  }
}

/** The body of a reply, also of one that reports a failure. Null without a reply or a body. */
async function readJson<Reply>({ response }: ApiResult): Promise<Reply | null> {
  // A fetch response gives its body once, so a result must not be passed in twice. Empty text
  // gives null, and text that is not JSON throws, which callers use to notice a broken answer.
  const text = await response?.text();
  return text ? JSON.parse(text) : null;
}

/**
 * Code and text must both match, because the codes also stand for other errors. Code 4 with the
 * expected line gives true, and code 4 with different output gives false. A missing code counts as
 * 0, which is not in the list, so a null reply gives false.
 */
function isPasswordError(reply: WirelessConnectionReply | null): boolean {
  const { returnCode, output } = reply?.data ?? {};
  return (
    passwordErrorCodes.includes(returnCode ?? 0) &&
    (output ?? []).some(line => line.startsWith('Passwords or encryption keys are required'))
  );
}
