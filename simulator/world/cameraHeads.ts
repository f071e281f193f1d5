import type { CameraHead } from './model';

/** Fixed cameras have one to six heads, which look at the field from its left end to its right. */
export function createHeads(installationId: string, count: number): CameraHead[] {
  return Array.from({ length: count }, (_, position) => {
    const name = nameOf(position, count);
    return {
      cameraId: `${installationId}-${name.toLowerCase().replace(' ', '-')}`,
      position,
      name,
      virtcamName: `virtcam${position}`,
    };
  });
}

function nameOf(position: number, count: number): string {
  if (count === 1) return 'Center';
  if (position === 0) return 'Left';
  if (position === count - 1) return 'Right';
  return count === 3 ? 'Center' : `Center ${position}`;
}
