/*
 * Turns the list of servers into the object by host that the pinning library takes. If a host is
 * listed twice, its last entry counts.
 */
import { initializeSslPinning } from 'react-native-ssl-public-key-pinning';
import type { Certificates } from './certificates.types';

export const certificates: Certificates = {
  trust: trusted =>
    initializeSslPinning(
      Object.fromEntries(
        trusted.map(({ host, includesSubdomains, publicKeyHashes }) => [
          host,
          { includeSubdomains: includesSubdomains, publicKeyHashes },
        ]),
      ),
    ),
};
