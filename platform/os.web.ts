/*
 * Plays the phone's system in the browser and in tests. The script holds what is chosen, at first
 * by the page's address, and the getters work out the rest at each read, so a change of the script
 * shows at once.
 */
import type { Os } from './os.types';
import { pageParameters } from './pageParameters';

type OsScript = {
  name: Os['name'];
  apiLevel?: number;
  maker?: string;
  model?: string;
};

const usualPhones = {
  ios: { release: '18.5', maker: 'Apple', model: 'iPhone 15', modelId: 'iPhone15,4' },
  android: { release: '14', maker: 'samsung', model: 'SM-S911B', modelId: 'dm1q' },
};

/**
 * Which phone this is. The page's address sets it with `?os=android&api=33&maker=Google&model=Pixel 7`;
 * what is left out is that of a usual phone.
 */
export const osScript: OsScript = {
  name: pageParameters.get('os') === 'android' ? 'android' : 'ios',
  apiLevel: Number(pageParameters.get('api')) || undefined,
  maker: pageParameters.get('maker') ?? undefined,
  model: pageParameters.get('model') ?? undefined,
};

export const os: Os = {
  get name() {
    return osScript.name;
  },
  get version() {
    // Reads through os, so an apiLevel of 33 in the script also gives the version '33'.
    return os.name === 'android' ? String(os.apiLevel) : os.release;
  },
  get release() {
    // Not scripted: with an apiLevel of 33 it stays '14'.
    return usualPhones[os.name].release;
  },
  get apiLevel() {
    return os.name === 'android' ? (osScript.apiLevel ?? 34) : 0;
  },
  get maker() {
    return osScript.maker ?? usualPhones[os.name].maker;
  },
  get model() {
    return osScript.model ?? usualPhones[os.name].model;
  },
  get modelId() {
    return usualPhones[os.name].modelId;
  },
};
