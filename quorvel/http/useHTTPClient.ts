import { useState } from 'react';
import { OstrelHTTPClient } from './OstrelHTTPClient';

/** One client for as long as a screen talks to the same server, so that a token set on it stays. */
export function useHTTPClient(baseURL: string): OstrelHTTPClient {
  const [current, setCurrent] = useState(() => createFor(baseURL));
  if (current.baseURL === baseURL) return current.client;
  const next = createFor(baseURL);
  setCurrent(next);
  return next.client;
}

function createFor(baseURL: string) {
  return { baseURL, client: new OstrelHTTPClient({ baseURL }) };
}
