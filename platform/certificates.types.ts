/** A server, and what it has to prove that it is the right one. */
export type TrustedCertificate = {
  host: string;
  includesSubdomains?: boolean;
  /** Base64 texts of the SHA-256 of public keys in the server's chain; iOS wants at least two. */
  publicKeyHashes: string[];
};

export type Certificates = {
  /** From now on these hosts are reached only when one of their keys is among the given ones. */
  trust(certificates: readonly TrustedCertificate[]): Promise<void>;
};
