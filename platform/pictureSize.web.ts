import { Image } from 'react-native';
import type { PictureSizeOf } from './pictureSize.types';

/** The browser's event tells nothing, but the picture is at hand. */
export const pictureSizeOf: PictureSizeOf = (_event, address) =>
  new Promise((resolve, reject) => {
    Image.getSize(address, (width, height) => resolve({ width, height }), reject);
  });
