import { type HttpHandler, HttpResponse, http } from 'msw';
import { phone } from '@/platform/phone.web';
import { scriptedAnswer, silence } from './failures';
import { Refusal, refuse } from './refusal';

export type Call = {
  request: Request;
  /** The parts of the address that the route names with ":", decoded. */
  params: Record<string, string>;
  query: URLSearchParams;
  /** What a JSON or form body holds; empty without one. */
  fields: Record<string, unknown>;
};

/** Refuses the request, or gives the answer what it found out about it. */
export type Rule<Facts> = (call: Call) => Facts;

type Route = <Facts>(
  path: string,
  rule: Rule<Facts>,
  answer: (call: Call & Facts) => unknown,
) => HttpHandler[];

/** Makes the routes of one server, which may have several addresses ("*" stands for anything). */
export function server(addresses: string[], isInReach = () => true) {
  const routesFor =
    (method: 'all' | 'get' | 'post' | 'put' | 'delete'): Route =>
    (path, rule, answer) =>
      addresses.map(address =>
        http[method](address + path, async ({ request, params }) => {
          if (!phone.network.isOnline) return HttpResponse.error();
          const scripted = await scriptedAnswer(request);
          if (scripted) return scripted;
          if (!isInReach()) return silence();
          try {
            const call = await read(request, params);
            const result = await answer({ ...call, ...rule(call) });
            return result instanceof Response ? result : HttpResponse.json(result ?? null);
          } catch (error) {
            if (error instanceof Refusal) return refuse(error.status, error.message);
            throw error;
          }
        }),
      );

  return {
    get: routesFor('get'),
    post: routesFor('post'),
    put: routesFor('put'),
    delete: routesFor('delete'),
    /** Belongs behind all other routes. */
    unknown: routesFor('all')('/*', anyone, ({ request }) => {
      console.warn(`The simulator has no route for ${request.method} ${request.url}`);
      throw new Refusal(404, 'Not found');
    }),
  };
}

export function anyone() {
  return {};
}

export function text({ fields }: Call, name: string) {
  const value = fields[name];
  if (typeof value !== 'string' || value === '') throw new Refusal(400, `"${name}" must be a text`);
  return value;
}

export function texts({ fields }: Call, name: string) {
  const value = fields[name];
  if (!Array.isArray(value) || !value.every(entry => typeof entry === 'string')) {
    throw new Refusal(400, `"${name}" must be a list of texts`);
  }
  return value;
}

export function wholeNumber({ fields }: Call, name: string) {
  const value = fields[name];
  if (typeof value !== 'number' || !Number.isInteger(value)) {
    throw new Refusal(400, `"${name}" must be a whole number`);
  }
  return value;
}

/** An ISO 8601 text, in milliseconds. */
export function time(call: Call, name: string) {
  const value = Date.parse(text(call, name));
  if (Number.isNaN(value)) throw new Refusal(400, `"${name}" must be a time`);
  return value;
}

/** The records of a list in the body; none when it is missing. */
export function records({ fields }: Call, name: string): Record<string, unknown>[] {
  const value = fields[name] ?? [];
  if (!Array.isArray(value) || !value.every(isRecord)) throw new Refusal(400, `"${name}" must be a list`);
  return value;
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

async function read(request: Request, params: Record<string, unknown>): Promise<Call> {
  return {
    request,
    params: Object.fromEntries(Object.entries(params).map(([name, value]) => [name, String(value)])),
    query: new URL(request.url).searchParams,
    fields: await readFields(request),
  };
}

async function readFields(request: Request): Promise<Record<string, unknown>> {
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
