import type { TextStorage } from './textStorage.types';

export type StorageScript = { canRead: boolean; canWrite: boolean };

/** Keeps texts in the browser's storage, or in memory in tests, which have no browser. */
export function createBrowserStorage(prefix: string, script: StorageScript): TextStorage {
  return {
    async read(name) {
      check(name, script.canRead);
      return texts.getItem(prefix + name);
    },
    async write(name, text) {
      check(name, script.canWrite);
      texts.setItem(prefix + name, text);
    },
    async remove(name) {
      check(name, script.canWrite);
      texts.removeItem(prefix + name);
    },
  };
}

const texts = typeof document === 'undefined' ? createMemoryStorage() : localStorage;

function createMemoryStorage(): Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> {
  const kept = new Map<string, string>();
  return {
    getItem: name => kept.get(name) ?? null,
    setItem: (name, text) => kept.set(name, text),
    removeItem: name => kept.delete(name),
  };
}

function check(name: string, isPossible: boolean) {
  // Secure storage on phones refuses all other names, and nobody would notice before.
  if (!/^[\w.-]+$/.test(name)) throw new Error(`"${name}" cannot be the name of a kept text.`);
  if (!isPossible) throw new Error(`The storage of "${name}" does not answer.`);
}
