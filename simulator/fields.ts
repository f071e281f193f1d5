import { Refusal } from './refusal';

/** Reads one value that was sent. Refuses what a real server wouldn't understand. */
export type Field<Value> = (value: unknown, name: string) => Value;
export type Fields = Record<string, Field<unknown>>;
export type ValuesOf<Sent extends Fields> = { [Name in keyof Sent]: ReturnType<Sent[Name]> };

export const text = field('a text', value => (typeof value === 'string' && value ? value : undefined));
export const textOrEmpty = field('a text', value => (typeof value === 'string' ? value : undefined));
export const flag = field('true or false', value => (typeof value === 'boolean' ? value : undefined));
export const wholeNumber = field('a whole number', value =>
  isNumber(value) && Number.isInteger(value) && value >= 0 ? value : undefined,
);
export const percentage = field('a percentage', value =>
  isNumber(value) && value >= 1 && value <= 100 ? value : undefined,
);
/** JSON has no NaN: it arrives as null. */
export const number = field('a number', value => (isNumber(value) ? value : undefined));

/** An ISO 8601 text, in milliseconds. */
export const time = field('a time', value => {
  const isComplete = typeof value === 'string' && /^\d{4}-\d\d-\d\dT[\d:.]+Z$/.test(value);
  return isComplete ? Date.parse(value) || undefined : undefined;
});

export const vector = (length: number) =>
  field(`a list of ${length} numbers`, value =>
    Array.isArray(value) && value.length === length && value.every(isNumber) ? value : undefined,
  );

/** In a query or a form, where everything is a text. */
export const writtenFlag = field('"true" or "false"', value =>
  value === 'true' || value === 'false' ? value === 'true' : undefined,
);
export const writtenNumber = (from: number, to: number) =>
  field(`a whole number from ${from} to ${to}`, value => {
    const number = typeof value === 'string' && /^\d+$/.test(value) ? Number(value) : Number.NaN;
    return number >= from && number <= to ? number : undefined;
  });

export function oneOf<const Value>(...allowed: Value[]) {
  return field(allowed.map(value => JSON.stringify(value)).join(' or '), sent =>
    allowed.find(value => value === sent),
  );
}

/** Missing, null, or as told. */
export function optional<Value>(read: Field<Value>): Field<Value | null> {
  return (value, name) => (value === undefined || value === null ? null : read(value, name));
}

export function listOf<Value>(read: Field<Value>): Field<Value[]> {
  return (value, name) => {
    if (!Array.isArray(value)) throw new Refusal(400, `"${name}" must be a list`);
    return value.map((entry, index) => read(entry, `${name}[${index}]`));
  };
}

export function record<Sent extends Fields>(fields: Sent): Field<ValuesOf<Sent>> {
  return (value, name) => {
    if (!isRecord(value)) throw new Refusal(400, `"${name}" must be a record`);
    return readAll(fields, value, `${name}.`);
  };
}

/** Refuses what it doesn't know, too: a misspelt name would go unnoticed otherwise. */
export function readAll<Sent extends Fields>(
  fields: Sent,
  values: Record<string, unknown>,
  place = '',
): ValuesOf<Sent> {
  const unknown = Object.keys(values).find(name => !Object.hasOwn(fields, name));
  if (unknown !== undefined) throw new Refusal(400, `Nothing is known of "${place}${unknown}"`);
  const read = Object.entries(fields).map(([name, readField]) => [
    name,
    readField(values[name], place + name),
  ]);
  return Object.fromEntries(read);
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function isNumber(value: unknown): value is number {
  return Number.isFinite(value);
}

function field<Value>(description: string, read: (value: unknown) => Value | undefined): Field<Value> {
  return (value, name) => {
    const understood = read(value);
    if (understood === undefined) throw new Refusal(400, `"${name}" must be ${description}`);
    return understood;
  };
}
