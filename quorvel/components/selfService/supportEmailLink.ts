/*
 * Builds a `mailto:` address whose subject and body name the user, the team, the phone and the
 * app's version, with the maker and the API level added on Android alone.
 */
import { application } from '@/platform/application';
import { os } from '@/platform/os';
import { settings } from '@/settings';

/** Opens an email that already tells support who writes, and from which phone. */
export function supportEmailLink(userID: string, teamID: string): string {
  const isAndroid = os.name === 'android';
  const platform = isAndroid ? 'Android' : 'iOS';
  const lines = [
    `User: ${userID}`,
    `Team: ${teamID}`,
    `Device: ${isAndroid ? `${os.maker} ` : ''}${os.model} (${os.modelId})`,
    `${platform} Version: ${os.release}${isAndroid ? ` (API ${os.apiLevel})` : ''}`,
    `Veyra Version: ${application.version} (Build #${application.build})`,
  ];
  const subject = encodeURIComponent(`Ostrel ${platform} Support`);
  // Each line ends in CRLF, which is encoded as `%0D%0A`, the line break of a `mailto:` body.
  // Encoding also keeps an `&` in a value from starting a new field.
  const body = encodeURIComponent(lines.map(line => `${line}\r\n`).join(''));
  return `mailto:${settings.supportEmail}?subject=${subject}&body=${body}`;
}
