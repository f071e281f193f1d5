import type { Languages } from './languages.types';
import { pageParameters } from './pageParameters';

/** The page's address sets them, the most preferred first: `?lang=nl-NL,de-DE`. */
export const languagesScript = {
  preferred: pageParameters.get('lang')?.split(',') ?? ['en-US'],
};

export const languages: Languages = {
  preferred: () => languagesScript.preferred,
};
