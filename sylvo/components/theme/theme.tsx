/*
 * Decides between light and dark and hands the matching palette down the tree. A provider takes
 * the environment it is given or else the phone's, lays its overrides over that palette and puts
 * both into the context, where the hooks read them. withSylvoTheme gives a component a provider of
 * its own, so the tree around it has no say in its look.
 */
import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import { useColorScheme } from 'react-native';
import { ColorsDark, ColorsLight, type Palette } from '@/sylvo/components/colors/palettes';

export type Environment = 'light' | 'dark';
export type ThemeOverrides = Partial<Palette>;
type Theme = { environment: Environment; colors: Palette };

/** Without a provider the look is light, even on a phone that is set to dark. */
const ThemeContext = createContext<Theme>({ environment: 'light', colors: ColorsLight });

type SylvoThemeProviderProps = {
  /** Absent: the phone's colour scheme decides, whatever a provider further up says. */
  environment?: Environment;
  theme?: ThemeOverrides;
  children?: ReactNode;
};

export function SylvoThemeProvider({ environment: forced, theme, children }: SylvoThemeProviderProps) {
  const phone = useColorScheme();
  // Anything but 'dark' counts as light, so a phone that reports no preference is light.
  const environment = (forced === undefined ? phone : forced) === 'dark' ? 'dark' : 'light';
  // Starts from a full palette, not from the provider further up, so overrides don't pass to
  // nested providers.
  const colors = { ...(environment === 'dark' ? ColorsDark : ColorsLight), ...theme };
  return <ThemeContext value={{ environment, colors }}>{children}</ThemeContext>;
}

type EnvironmentProviderProps = { envOverride?: Environment; children?: ReactNode };

export function EnvironmentProvider({ envOverride, children }: EnvironmentProviderProps) {
  return <SylvoThemeProvider environment={envOverride}>{children}</SylvoThemeProvider>;
}

/**
 * Call it once, outside drawing: each call makes a new component type, and React would throw away
 * the state of the old one.
 */
export function withSylvoTheme<Props extends object>(
  Component: ComponentType<Props>,
  environment?: Environment,
): ComponentType<Props> {
  if (!environment) {
    return function DynamicEnvironmentComponent(props: Props) {
      return (
        <SylvoThemeProvider>
          <Component {...props} />
        </SylvoThemeProvider>
      );
    };
  }
  return function ForcedEnvironmentComponent(props: Props) {
    return (
      <SylvoThemeProvider environment={environment}>
        <Component {...props} />
      </SylvoThemeProvider>
    );
  };
}

export const withEnvironment = withSylvoTheme;

export function useSylvoTheme(): Theme {
  return useContext(ThemeContext);
}

export function useColors(): Palette {
  return useSylvoTheme().colors;
}

export function useEnvironment(): Environment {
  return useSylvoTheme().environment;
}
