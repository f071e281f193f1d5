import { CameraEndpoint } from '@/app/state/tables/cameraEndpoints';
import { foreground } from '@/platform/foreground';
import { requestWithTimeout } from '@/platform/withTimeout';
import type { ApiRequest } from './ApiRequest';
import { HTTPMethod } from './HTTPMethod';

/**
 * A phone takes seconds to change between a camera's Wi-Fi and the internet, and reaches neither meanwhile. Who moves
 * the phone tells it here, so that requests can wait for the network, and the phone for requests.
 */

export type Server = 'camera' | 'cloud';

type Move = { to: Server; at: number; end?: Promise<void>; isOver?: boolean };

/**
 * An iPhone leaves a Wi-Fi a moment after it has said so, and needs up to 4 s to find another one. On a camera's
 * Wi-Fi it gets an address only after a while, and refuses every request until then.
 */
const longestMoveMs = { cloud: 7000, camera: 15_000 };
const pauseMs = 500;
/** A request that isn't refused for so long has a network, if only a slow one. */
const patienceMs = 3000;
/** For so long an iPhone may still be on the Wi-Fi that it was told to leave. */
export const lastMomentMs = 2000;
/** An iPhone halts a locked app soon afterwards. */
const longestStayMs = 4000;
const checkMs = 100;

let latestMove: Move | undefined;
let joinUnderWay: Promise<void> | undefined;
const sentToCamera = new Set<ApiRequest>();

/** `join` ends when the phone is on the camera's Wi-Fi, or won't be. */
export async function noticeJoin(join: Promise<unknown>): Promise<void> {
  const end = join.then(ignore, ignore);
  joinUnderWay = end;
  await end;
  if (joinUnderWay === end) joinUnderWay = undefined;
}

export function noticeArrival() {
  latestMove = { to: 'camera', at: Date.now() };
}

/** However the phone has got to the camera: its owner may have put it there. */
export function noticeStay() {
  if (latestMove?.to !== 'camera') latestMove = { to: 'camera', at: Date.now(), isOver: true };
}

/** For every phone that is told to forget a camera's Wi-Fi: it may not have been there. */
export function noticeDeparture() {
  if (latestMove?.to === 'camera') latestMove = { to: 'cloud', at: Date.now() };
}

export function isJustLeaving(): boolean {
  return latestMove?.to === 'cloud' && Math.abs(Date.now() - latestMove.at) < lastMomentMs;
}

/**
 * What a request to this server has to wait for: a join, and then until a harmless request to `getAddress` isn't
 * refused any more. The request itself might arrive, and lose its answer. Undefined when it can go out at once.
 */
export function getWait(server: Server, getAddress: () => string): Promise<void> | undefined {
  if (server === 'camera' && joinUnderWay) return joinUnderWay.then(() => getWait(server, getAddress));
  if (latestMove?.to !== server || !isUnderWay(latestMove)) return undefined;
  latestMove.end ??= endMove(latestMove, getAddress());
  return latestMove.end;
}

/** Tells of a request to a camera until it has ended. */
export async function whileSentToCamera<Reply>(
  request: ApiRequest,
  reply: () => Promise<Reply>,
): Promise<Reply> {
  sentToCamera.add(request);
  try {
    return await reply();
  } finally {
    sentToCamera.delete(request);
  }
}

type Counted = { onlyChanges: boolean };

/** Whether a camera still has to answer. Its clock is set at each visit, so that is no change to wait for. */
export function isCameraAsked({ onlyChanges }: Counted): boolean {
  const isChange = ({ method, url }: ApiRequest) =>
    method !== HTTPMethod.GET && url !== CameraEndpoint.CAMERA_TIME_URL;
  return [...sentToCamera].some(request => !onlyChanges || isChange(request));
}

/** Before the phone leaves a camera, which would cut them off. Not for long: the camera may be out of reach. */
export async function waitForCameraRequests(counted: Counted): Promise<void> {
  for (let waitedMs = 0; isCameraAsked(counted) && waitedMs < longestStayMs; waitedMs += checkMs) {
    await pause(checkMs);
  }
}

/** The phone may be on its way back already, and its clock can be set back. */
function isUnderWay(move: Move): boolean {
  return move === latestMove && !move.isOver && Math.abs(Date.now() - move.at) < longestMoveMs[move.to];
}

async function endMove(move: Move, address: string): Promise<void> {
  while (isUnderWay(move) && (await isRefused(address))) await pause(pauseMs);
  move.isOver = true;
}

async function isRefused(address: string): Promise<boolean> {
  const noAnswer = new Error('The network is slow.');
  try {
    await requestWithTimeout(
      // Phones keep replies, and would give one without any network.
      signal => fetch(address, { signal, cache: 'no-store' }),
      patienceMs,
      () => noAnswer,
    );
    return false;
  } catch (error) {
    // Inactive, an iPhone is asking whether the app may use the local network. Others wait for the answer to that.
    return error !== noAnswer && foreground.state !== 'inactive';
  }
}

const pause = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));

function ignore() {}
