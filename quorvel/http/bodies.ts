import { encodePair } from './urls';

export type FormFields = Readonly<Record<string, string | number | boolean>>;

export type ResponseBodyType = 'json' | 'text' | 'none';

/** Why a server refused a request. Holds whatever else the reply said, too. */
export type ErrorBody = { status: string; errorCode: number; reason: string; [field: string]: unknown };

export function buildFormPOSTBody(body: FormFields | string): string {
  if (typeof body === 'string') return body;
  return Object.entries(body)
    .map(([name, value]) => encodePair(name, value))
    .join('&');
}

/** A text counts as JSON already. */
export function stringifyBody(body: object | string | undefined): string | undefined {
  return typeof body === 'object' ? JSON.stringify(body) : body;
}

/** Gives nothing for a body that cannot be read, after telling `onError` why. */
export async function parseResponseBody(
  response: Response,
  bodyType: ResponseBodyType,
  onError: (error: unknown) => void,
) {
  try {
    if (bodyType === 'json') return await response.json();
    if (bodyType === 'text') return await response.text();
  } catch (error) {
    onError(error);
  }
  return undefined;
}

export async function parseErrorBody(response: Response): Promise<ErrorBody> {
  const body = await response.json().catch(() => undefined);
  return {
    ...(typeof body === 'object' && body),
    status: body?.status ?? 'Error',
    errorCode: body?.errorCode ?? response.status,
    reason: body?.reason || response.statusText || 'Unknown Error',
  };
}
