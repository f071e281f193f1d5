/*
 * Checks who decides on light or dark, how far colour overrides reach through nested providers,
 * and what useTeamColorTheme makes of a team's colours. The phone's scheme comes from a mocked
 * useColorScheme, and a small component and hooks read the result from the context.
 */
import { render, renderHook, screen } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { Text, useColorScheme } from 'react-native';
import { ColorsDark, ColorsLight } from '@/sylvo/components/colors/palettes';
import { EnvironmentProvider, SylvoThemeProvider, useColors, useSylvoTheme, withEnvironment } from './theme';
import { useTeamColorTheme } from './useTeamColorTheme';

function Environment() {
  return <Text testID="environment">{useSylvoTheme().environment}</Text>;
}
const Following = withEnvironment(Environment);
const Light = withEnvironment(Environment, 'light');

function setPhone(scheme: 'light' | 'dark') {
  jest.mocked(useColorScheme).mockReturnValue(scheme);
}
// mockReturnValue lasts beyond a test, so the phone goes back to light.
afterEach(() => setPhone('light'));

// The phone is dark in each case. Without a provider the context's default, light, holds; a
// provider or wrapper without an environment asks the phone and ignores the provider around it.
test.each<[string, ReactElement, string]>([
  ['without a provider', <Environment key="" />, 'light'],
  [
    'under a provider that says nothing',
    <EnvironmentProvider key="">
      <Environment />
    </EnvironmentProvider>,
    'dark',
  ],
  [
    'under a light provider',
    <EnvironmentProvider key="" envOverride="light">
      <Environment />
    </EnvironmentProvider>,
    'light',
  ],
  [
    'wrapped without an environment, in a light subtree',
    <EnvironmentProvider key="" envOverride="light">
      <Following />
    </EnvironmentProvider>,
    'dark',
  ],
  [
    'wrapped as light, in a dark subtree',
    <EnvironmentProvider key="" envOverride="dark">
      <Light />
    </EnvironmentProvider>,
    'light',
  ],
])('on a dark phone, a component %s', (_place, tree, environment) => {
  setPhone('dark');
  render(tree);
  expect(screen.getByTestId('environment')).toHaveTextContent(environment);
});

test('an override changes its colour alone, and not in a provider further in', () => {
  const outer = ({ children }: { children: ReactNode }) => (
    <SylvoThemeProvider environment="dark" theme={{ buttonPrimary: '#FF6300' }}>
      {children}
    </SylvoThemeProvider>
  );
  // Puts a plain light provider inside the dark one. Its palette starts from ColorsLight, so the
  // outer orange doesn't reach it.
  const inner = ({ children }: { children: ReactNode }) =>
    outer({ children: <SylvoThemeProvider environment="light">{children}</SylvoThemeProvider> });
  expect(renderHook(useColors, { wrapper: outer }).result.current).toEqual({
    ...ColorsDark,
    buttonPrimary: '#FF6300',
  });
  expect(renderHook(useColors, { wrapper: inner }).result.current).toEqual(ColorsLight);
});

// The darker shades are 0.67 and 0.86 of each channel: FF is 255, and 255 × 0.67 = 170.85 shows as
// ab, 171.
test('team colours dress the buttons, in one record for as long as they stay', () => {
  const { result, rerender } = renderHook(() => useTeamColorTheme('#FF6300'));
  const theme = result.current;
  expect(theme).toEqual({
    buttonPrimary: '#FF6300',
    buttonPrimaryActive: '#ab4200',
    buttonPrimaryHover: '#db5500',
    buttonPrimaryLabel: '#000000',
  });
  rerender({});
  // Asks for the very same object, not just an equal one.
  expect(result.current).toBe(theme);
  // An empty colour adds no keys, and the digits may come without a hash.
  expect(renderHook(() => useTeamColorTheme('', '0C3970')).result.current).toEqual({
    buttonStandardSecondaryBg: '#0C3970',
    buttonStandardSecondaryBgActive: '#08264b',
    buttonStandardSecondaryBgHover: '#0a3160',
    buttonSecondaryLabel: '#FFFFFF',
  });
});
