import { type HttpHandler, HttpResponse, http } from 'msw';
import { canSend } from '@/platform/network.web';
import { loadLikeThePhone } from '@/platform/pictures.web';
import { scriptedAnswer, silence } from './failures';
import { type Fields, isRecord, readAll, type ValuesOf } from './fields';
import { Refusal, refuse } from './refusal';
import { tellCloudOfOfflineRecordings } from './world/uploads';

/** What a rule looks at. */
export type Call = {
  request: Request;
  /** The parts of the address that the route names with ":", decoded. */
  params: Record<string, string>;
};

/** Refuses the request, or gives the answer what it found out about it. */
export type Rule<Facts> = (call: Call) => Facts | Promise<Facts>;

/** What a route understands. Anything else that is sent to it is refused. */
type Understood = { query?: Fields; body?: Fields };
type Sent<Known extends Understood> = {
  [Part in keyof Known]: Known[Part] extends Fields ? ValuesOf<Known[Part]> : never;
};

type Answer = (call: Call & Sent<Record<keyof Understood, Fields>>) => unknown;
type Method = 'all' | 'get' | 'post' | 'put' | 'delete';

/** Makes the routes of one server, which may have several addresses ("*" stands for anything). */
export function server(addresses: string[], isInReach?: () => boolean) {
  function routesFor(method: Method) {
    function route<Facts>(
      path: string,
      rule: Rule<Facts>,
      answer: (call: Call & Facts) => unknown,
    ): HttpHandler[];
    function route<Facts, Known extends Understood>(
      path: string,
      rule: Rule<Facts>,
      understood: Known,
      answer: (call: Call & Facts & Sent<Known>) => unknown,
    ): HttpHandler[];
    function route(path: string, rule: Rule<object>, ...rest: [Answer] | [Understood, Answer]) {
      const [understood, answer] = rest.length === 1 ? [{}, rest[0]] : rest;
      async function reply(call: Call): Promise<Response> {
        if (!canSend({ toInternet: !isInReach })) return HttpResponse.error();
        const scripted = await scriptedAnswer(call.request);
        if (scripted) return scripted;
        if (isInReach && !isInReach()) return silence();
        tellCloudOfOfflineRecordings();
        try {
          const facts = await rule(call);
          const result = await answer({ ...call, ...facts, ...(await read(call.request, understood)) });
          return result instanceof Response ? result : HttpResponse.json(result ?? null);
        } catch (error) {
          if (error instanceof Refusal) return refuse(error.status, error.message);
          throw error;
        }
      }
      return addresses.map(address =>
        http[method](address + path, ({ request, params }) =>
          loadLikeThePhone(request, () => reply({ request, params: textsOf(params) })),
        ),
      );
    }
    return route;
  }

  return {
    get: routesFor('get'),
    post: routesFor('post'),
    put: routesFor('put'),
    delete: routesFor('delete'),
    /** Belongs behind all other routes. */
    unknown: routesFor('all')('/*', nobody, () => null),
  };
}

export function anyone() {
  return {};
}

function nobody({ request }: Call): never {
  console.error(`The simulator has no route for ${request.method} ${request.url}`);
  throw new Refusal(404, 'Not found');
}

/** None of ours takes several parts of an address at once. */
function textsOf(params: Record<string, unknown>) {
  return Object.fromEntries(Object.entries(params).map(([name, value]) => [name, String(value)]));
}

async function read(request: Request, { query = {}, body = {} }: Understood) {
  return {
    query: readAll(query, queryOf(request)),
    body: readAll(body, await readBody(request)),
  };
}

/** A key that is sent more than once gives a list. */
function queryOf({ url }: Request) {
  const { searchParams } = new URL(url);
  const keys = new Set(searchParams.keys());
  return Object.fromEntries(
    [...keys].map(key => {
      const values = searchParams.getAll(key);
      return [key, values.length > 1 ? values : values[0]];
    }),
  );
}

async function readBody(request: Request): Promise<Record<string, unknown>> {
  const type = request.headers.get('Content-Type') ?? '';
  if (type.startsWith('multipart/form-data')) {
    const form = await request.formData();
    return isIterable(form) ? Object.fromEntries(form) : {};
  }
  if (type.startsWith('application/x-www-form-urlencoded')) {
    return Object.fromEntries(new URLSearchParams(await request.text()));
  }
  // What the platform calls a text that was sent without a type.
  if (type.startsWith('text/plain')) throw new Refusal(415, 'Send JSON as "application/json"');
  // Other bodies are pictures, which their own route reads.
  if (!type.startsWith('application/json')) return {};

  const body = await request.text();
  if (!body) return {};
  try {
    const fields: unknown = JSON.parse(body);
    if (isRecord(fields)) return fields;
  } catch {
    // Refused below, like any other body that is no record.
  }
  throw new Refusal(400, 'Malformed JSON');
}

/** React Native's types hide that browsers and Node can read a form. */
function isIterable(form: object): form is Iterable<[string, unknown]> {
  return Symbol.iterator in form;
}
