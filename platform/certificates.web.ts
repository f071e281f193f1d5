import type { Certificates } from './certificates.types';

/** A browser checks certificates by itself and lets no page change that. */
export const certificates: Certificates = { trust: async () => {} };
