import type { DeviceStatus } from '@/app/state/records/DeviceStatus';

/**
 * Several polls bring the same report of a camera, and only one of them says how it came. Without this they would
 * take turns in redrawing every screen that shows the camera.
 */
export function keepConnectionFlow<Loaded extends DeviceStatus | null>(
  held: DeviceStatus | null | undefined,
  loaded: Loaded,
): Loaded {
  const isSame = held && held.createdAt === loaded?.createdAt && !loaded.connectionFlow;
  return isSame ? { ...loaded, connectionFlow: held.connectionFlow } : loaded;
}
