import { settings } from '@/settings';

/** With these the support page makes sure that a person is using it. */
const RECAPTCHA_HOSTS = ['www.google.com', 'recaptcha.google.com', 'www.recaptcha.net'];

const supportPage = new URL(settings.supportPage);

export function isOfSupportPage(address: string): boolean {
  const url = parse(address);
  if (url?.protocol !== supportPage.protocol) return false;
  return url.hostname === supportPage.hostname || url.hostname.endsWith(`.${supportPage.hostname}`);
}

/** Whether the support page may lead to an address without leaving the app. */
export function staysInSupportPage(address: string): boolean {
  return address === 'about:blank' || isOfSupportPage(address) || isRecaptcha(address);
}

function isRecaptcha(address: string): boolean {
  const url = parse(address);
  return (
    url?.protocol === 'https:' &&
    RECAPTCHA_HOSTS.includes(url.hostname) &&
    url.pathname.startsWith('/recaptcha/')
  );
}

function parse(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}
