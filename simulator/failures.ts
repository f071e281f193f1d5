import { HttpResponse } from 'msw';
import { isRecord } from './fields';
import { refuse } from './refusal';

const namedFailures = ['silent', 'offline', 'notJson'] as const;

/** A number answers with that status; "silent" never answers; "offline" fails as without any network. */
export type Failure = number | (typeof namedFailures)[number] | { slowMs: number };

const scripted: { failure: Failure; address: string | RegExp }[] = [];

/**
 * Lets the requests fail whose address contains the text or matches the pattern, or all of them.
 * What was scripted last wins. Gives a function that ends this failure.
 */
export function fail(failure: Failure, address: string | RegExp = '') {
  if (!isFailure(failure)) {
    const names = namedFailures.map(name => `"${name}"`).join(', ');
    throw new TypeError(`A failure is a status from 200 to 599, ${names} or { slowMs: 3000 }`);
  }
  const entry = { failure, address };
  scripted.unshift(entry);
  return () => {
    if (scripted.includes(entry)) scripted.splice(scripted.indexOf(entry), 1);
  };
}

export function endFailures() {
  scripted.length = 0;
}

/** The scripted answer to a request, if there is one. A slow request only waits here. */
export async function scriptedAnswer({ url }: Request) {
  const failure = scripted.find(({ address }) =>
    typeof address === 'string' ? url.includes(address) : url.search(address) >= 0,
  )?.failure;
  if (failure === undefined) return undefined;
  if (typeof failure === 'number') return refuse(failure, 'Scripted failure');
  if (failure === 'silent') return silence();
  if (failure === 'offline') return HttpResponse.error();
  if (failure === 'notJson') return HttpResponse.html('<h1>Scripted failure</h1>');
  await new Promise(resolve => setTimeout(resolve, failure.slowMs));
  return undefined;
}

/** In the browser's console no compiler looks at what is typed. */
function isFailure(failure: unknown): failure is Failure {
  if (typeof failure === 'number') return Number.isInteger(failure) && failure >= 200 && failure <= 599;
  if (typeof failure === 'string') return namedFailures.some(name => name === failure);
  return isRecord(failure) && typeof failure.slowMs === 'number' && failure.slowMs >= 0;
}

export function silence() {
  return new Promise<never>(() => {});
}
