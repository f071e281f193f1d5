/** A Wi-Fi network that a camera sees. */
export class NetworkDto {
  constructor(
    readonly ssid: string,
    readonly rate?: string | number | null,
    readonly signal?: string | number | null,
    /** Words separated by blanks; empty for an open network. */
    readonly security?: string | null,
  ) {}

  isSecure(): boolean {
    return Boolean(this.security);
  }

  isWPA(): boolean {
    const words = this.security?.split(' ') ?? [];
    return words.includes('WPA') || words.includes('WPA2');
  }
}
