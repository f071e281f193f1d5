/*
 * Rerenders one mounted hook with the same address and then another, to show when its client is
 * replaced.
 */
import { renderHook } from '@testing-library/react-native';
import { useHTTPClient } from './useHTTPClient';

test('a screen keeps its client, and the token on it, until it turns to another server', () => {
  const { result, rerender } = renderHook(useHTTPClient, { initialProps: 'https://www.ostrel.example/' });
  result.current.setAuthToken('token');
  rerender('https://www.ostrel.example/');
  expect(result.current.authToken).toBe('token');
  rerender('https://app.vorn.example/');
  // The empty token proves a new client, as the old one would still hold 'token'.
  expect(result.current).toMatchObject({ baseURL: 'https://app.vorn.example/', authToken: '' });
});
