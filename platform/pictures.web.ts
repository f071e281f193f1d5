import { os } from './os.web';

export const picturesScript = {
  /** Android keeps pictures by their address for as long as it likes, whatever the servers say. */
  kept: new Map<string, Response>(),
};

// Hours of live pictures must not fill the browser's memory.
const maxKept = 100;

/** Gives a picture as the phone would: from its memory, or from the server. */
export async function loadLikeThePhone(
  { url, headers }: Request,
  load: () => Promise<Response>,
): Promise<Response> {
  const isPicture = headers.get('Accept')?.startsWith('image/');
  if (os.name !== 'android' || !isPicture) return load();
  const { kept } = picturesScript;
  const picture = kept.get(url) ?? (await load());
  if (!picture.ok) return picture;
  kept.set(url, picture.clone());
  for (const oldest of [...kept.keys()].slice(0, -maxKept)) kept.delete(oldest);
  return picture;
}
