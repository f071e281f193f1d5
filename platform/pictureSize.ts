/*
 * On phones, the event of the loading already carries the size.
 */
import type { PictureSizeOf } from './pictureSize.types';

export const pictureSizeOf: PictureSizeOf = async ({ nativeEvent: { source } }) => source;
