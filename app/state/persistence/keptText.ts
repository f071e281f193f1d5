import type { TextStorage } from '@/platform/textStorage.types';

/** One text in a storage of the phone, written only when it differs from what is there. */
export function createKeptText(storage: TextStorage, name: string) {
  /** Undefined while nobody knows, as after a write that failed. */
  let held: string | null | undefined;

  return {
    async read(): Promise<string | null> {
      const text = await storage.read(name);
      held = text;
      return text;
    },
    async write(text: string | null): Promise<void> {
      if (text === held) return;
      held = undefined;
      await (text === null ? storage.remove(name) : storage.write(name, text));
      held = text;
    },
  };
}
