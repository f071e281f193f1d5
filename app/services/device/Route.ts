type Parameters = Readonly<Record<string, unknown>>;

const placeholder = /:([a-z]\w*)/gi;

/** The address of a request, with ":name" for each value that `build` fills in. */
export class Route {
  constructor(
    private readonly template: string,
    /** The parameters that go into the query, in their order there. */
    private readonly queryKeys: readonly string[] = [],
  ) {}

  build(parameters: Parameters = {}): string {
    const path = this.template.replace(placeholder, (_match, name: string) => {
      if (!(name in parameters)) throw new Error(`missing required parameter: \`${name}\``);
      const value = String(parameters[name] ?? '');
      return name === 'baseUrl' ? value : escapeValue(value);
    });
    return path + queryString(this.queryKeys, parameters);
  }
}

/** A list becomes one value, with commas. */
function queryString(keys: readonly string[], parameters: Parameters): string {
  const pairs = keys.flatMap(key => {
    const value = parameters[key];
    return value === undefined || value === null ? [] : `${key}=${escapeValue(String(value))}`;
  });
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
}

/** `encodeURIComponent` leaves three characters that no address of a camera may hold. */
function escapeValue(value: string): string {
  return encodeURIComponent(value).replace(
    /[!*']/g,
    character => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );
}
