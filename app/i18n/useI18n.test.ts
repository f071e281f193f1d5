/*
 * Checks when looked-up texts are refreshed: the same text is read without and with the name as a
 * dependency, and only the second may follow the change to 'Bo'.
 */
import { renderHook } from '@testing-library/react-native';
import { useI18n } from './useI18n';

test('keeps the texts of the first render unless a dependency changes', () => {
  const { result, rerender } = renderHook(
    ({ name }: { name: string }) => ({
      fixed: useI18n({ headline: ['initialization.start.headline', { name }] }).headline,
      following: useI18n({ headline: ['initialization.start.headline', { name }] }, [name]).headline,
    }),
    { initialProps: { name: 'Ada' } },
  );
  rerender({ name: 'Bo' });
  expect(result.current).toEqual({ fixed: 'Welcome, Ada', following: 'Welcome, Bo' });
});
