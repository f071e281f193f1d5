import { HTTP_ERROR_UNPROCESSABLE_ENTITY } from '@/app/state/tables/constants';
import { os } from '@/platform/os';
import { HttpError, localNetworkUnreachable } from './HttpError';

// Joining the camera's Wi-Fi

/** The camera's network was suggested to the phone, and the person has not approved it yet. */
export class AllowSuggestedNetworksAndroid extends Error {
  override name = 'AllowSuggestedNetworksAndroid';
  constructor(message = 'Suggested WiFi networks pending approval') {
    super(message);
  }
}

/** The person rejected the suggested network. */
export class ChangeWifiStateAndroid extends Error {
  override name = 'ChangeWifiStateAndroid';
  constructor(message = 'Wifi control has been disabled on this device') {
    super(message);
  }
}

export class FineLocationPermissionsDeniedAndroid extends Error {
  override name = 'FineLocationPermissionsDeniedAndroid';
  constructor(message = 'Fine location permission has been denied. Can not access current Wi-Fi SSID') {
    super(message);
  }
}

export class LocationPermissionsDeniedAndroid extends Error {
  override name = 'LocationPermissionsDeniedAndroid';
  constructor(message = 'Location permission has not been granted') {
    super(message);
  }
}

export class LocationPermissionsDeniedIOS extends Error {
  override name = 'LocationPermissionsDeniedIOS';
  constructor(message = 'Location permission has been denied. Can not access current Wi-Fi SSID') {
    super(message);
  }
}

/** The suggestion was approved, but the person must join the network by hand. */
export class ManuallyConnectWifiError extends Error {
  override name = 'ManuallyConnectWifiError';
  constructor(message = 'WiFi connection must be initiated manually') {
    super(message);
  }
}

export class UserCanceledLocalConnection extends Error {
  override name = 'UserCanceledLocalConnection';
  constructor(message = 'User canceled connecting locally to the device') {
    super(message);
  }
}

export class WifiDisabledAndroid extends Error {
  override name = 'WifiDisabledAndroid';
  constructor(message = 'WiFi is not enabled on this device') {
    super(message);
  }
}

// Requests to a camera

/** The way to the camera that is in use cannot do this. */
export class UnsupportedOperationError extends Error {
  override name = 'UnsupportedOperationError';
  constructor(message = 'UnsupportedOperation') {
    super(message);
  }
}

export const RejectedJwtErrorMessage = `The remote server returned an error: (${HTTP_ERROR_UNPROCESSABLE_ENTITY}) Unprocessable Entity when trying to verify the JWT token!`;

/** The server did not accept the signed camera token. */
export class RejectedJwtError extends Error {
  override name = 'RejectedJwtError';
  constructor(message?: string, details: Record<string, string | number> = {}) {
    const pairs = Object.entries(details).map(([name, value]) => `${name}=${value}`);
    super(`${RejectedJwtErrorMessage},details=${message ?? '<none>'},${pairs.join(',')}`);
  }
}

export function SuccessResponseNoDataError(operation: string): Error {
  return new Error(`${operation}: Received empty data from successful response.`);
}

/** Nobody knows whether the request has arrived, or even left the phone. */
export function isUnanswered(error: unknown): boolean {
  return (
    error instanceof HttpError &&
    (error.name === 'RequestTimeoutError' || error.message === localNetworkUnreachable)
  );
}

/** The answer is no JSON. A Wi-Fi that wants a log-in first answers every request with its own page. */
export function isUnreadable(error: unknown): boolean {
  // Not by its class: tests parse replies outside their own realm.
  return String(error).startsWith('SyntaxError');
}

/** The server is in trouble, so the same request may succeed later. */
export function isServerFailure(error: unknown): boolean {
  return error instanceof HttpError && (error.replyStatus ?? 0) >= 500;
}

/** iOS refuses the first requests to a camera until the person allows the app to use the local network. */
export function isLocalNetworkErrorIOS(error: unknown): boolean {
  return (
    os.name === 'ios' &&
    error instanceof HttpError &&
    error.name === 'BadRequestError' &&
    error.message === localNetworkUnreachable
  );
}
