/** Some requests are answered with one record by the one side, and with a list by the other. */
export type OneOrMany<Item> = Item | Item[];

export function toList<Item>(reply: OneOrMany<Item> | null | undefined): Item[] {
  if (Array.isArray(reply)) return reply;
  return reply ? [reply] : [];
}

/** Null for a list too. */
export function toRecord<Item>(reply: OneOrMany<Item> | null | undefined): Item | null {
  return reply && !Array.isArray(reply) ? reply : null;
}
