import type { ImageLoadEvent } from 'react-native';

/** How large a picture is, as its file says. Asked with the event that tells that it has loaded. */
export type PictureSizeOf = (
  event: ImageLoadEvent,
  address: string,
) => Promise<{ width: number; height: number }>;
