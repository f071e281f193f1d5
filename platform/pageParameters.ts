/** What the page's address says after "?"; tests have no page. */
export const pageParameters = new URLSearchParams(globalThis.location?.search ?? '');
