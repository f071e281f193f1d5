import { createWorld } from './defaultWorld';

export const world = createWorld();

export function resetWorld() {
  Object.assign(world, createWorld());
}
