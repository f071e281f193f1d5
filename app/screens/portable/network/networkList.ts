import { NetworkDto } from '@/app/state/records/NetworkDto';

type Connection = { ssid?: string | null } | null;

const MIN_PASSWORD_LENGTH = 8;
const MAX_PASSWORD_LENGTH = 63;

/** Of several access points with one name, all count. */
export function isNetworkConnected({ ssid }: NetworkDto, current: Connection): boolean {
  return current !== null && current.ssid === ssid;
}

/** The network that the camera is on comes first; the others stay as the camera gave them. */
export function sortWifiNetworks(networks: readonly NetworkDto[] | null, current: Connection): NetworkDto[] {
  const sorted = moveToStart(networks ?? [], network => isNetworkConnected(network, current));
  const isMissing = sorted.length > 0 && !sorted.some(network => isNetworkConnected(network, current));
  // As when it hides its name. Without a row for it, the camera could never leave it for another.
  return isMissing && current?.ssid ? [new NetworkDto(current.ssid), ...sorted] : sorted;
}

/** A camera that is on a network has to leave it before it joins another. */
export function maySelect(network: NetworkDto, current: Connection): boolean {
  return current === null || isNetworkConnected(network, current);
}

export function isInvalidPassword(password: string | undefined): boolean {
  const length = password?.length ?? 0;
  return length < MIN_PASSWORD_LENGTH || length > MAX_PASSWORD_LENGTH;
}

function moveToStart<Entry>(list: readonly Entry[], isFirst: (entry: Entry) => boolean): Entry[] {
  return [...list.filter(isFirst), ...list.filter(entry => !isFirst(entry))];
}
