/*
 * Stands in for the phone's disk with a map from path to `Blob` in memory. `download` fills it by
 * `fetch`, `upload` and `addressOf` read from it, and whoever imports `filesScript` works on the
 * same map.
 */
import type { Files } from './files.types';

export const filesScript = {
  /** What lies on the phone, by path. */
  contents: new Map<string, Blob>(),
};

const addresses = new WeakMap<Blob, string>();

export const files: Files = {
  cachesDirectory: '/caches',

  async download({ url, path, headers, signal }) {
    // Comes before the request: a fetch that rejects, or a status such as 404, then leaves no
    // older content under the path.
    filesScript.contents.delete(path);
    const response = await fetch(url, { headers, signal });
    if (response.ok) filesScript.contents.set(path, await response.blob());
    return { status: response.status };
  },

  async upload({ url, path, headers, onProgress, signal }) {
    const content = filesScript.contents.get(path);
    if (!content) throw new Error(`There is no file at ${path}.`);
    const response = await fetch(url, { method: 'PUT', headers, body: content, signal });
    onProgress?.({ sentBytes: content.size, totalBytes: content.size });
    return { status: response.status };
  },

  addressOf(path) {
    const content = filesScript.contents.get(path);
    // Tests have no page that could show the file.
    if (!content || typeof document === 'undefined') return `blob:${path}`;
    // A blob keeps its first address. A new download to the same path makes another blob, and so
    // another address.
    const address = addresses.get(content) ?? URL.createObjectURL(content);
    addresses.set(content, address);
    return address;
  },

  async remove(path) {
    filesScript.contents.delete(path);
  },
};
