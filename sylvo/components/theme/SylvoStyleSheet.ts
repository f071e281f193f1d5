import type { StyleSheet } from 'react-native';
import type { Palette } from '@/sylvo/components/colors/palettes';
import { type Environment, useSylvoTheme } from './theme';

type StyleFactory<Styles> = (colors: Palette, environment: Environment) => Styles;

export const SylvoStyleSheet = {
  /** Marks a unit's styles. Call it once per unit, never while drawing, so that the styles can be kept. */
  create<Styles extends StyleSheet.NamedStyles<Styles>>(factory: StyleFactory<Styles>) {
    return factory;
  },
};

export function useSylvoStyles<Styles>(factory: StyleFactory<Styles>): Styles {
  const { colors, environment } = useSylvoTheme();
  return factory(colors, environment);
}
