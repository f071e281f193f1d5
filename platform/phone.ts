// Real phones need no stand-in.
export {};
