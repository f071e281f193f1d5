import { useMemo } from 'react';
import { getContentColor, shadeHexColor } from '@/sylvo/components/colors/colorArithmetic';
import type { ThemeOverrides } from './theme';

/** The `theme` of a provider whose buttons wear a team's colours, each given as six hexadecimal digits. */
export function useTeamColorTheme(primaryColor?: string, secondaryColor?: string): ThemeOverrides {
  // React Compiler passes over a hook that calls no other, and a new record redraws all under the provider.
  return useMemo(() => {
    const primary = shadesOf(primaryColor);
    const secondary = shadesOf(secondaryColor);
    return {
      ...(primary && {
        buttonPrimary: primary.plain,
        buttonPrimaryActive: primary.active,
        buttonPrimaryHover: primary.hover,
        buttonPrimaryLabel: primary.label,
      }),
      ...(secondary && {
        buttonStandardSecondaryBg: secondary.plain,
        buttonStandardSecondaryBgActive: secondary.active,
        buttonStandardSecondaryBgHover: secondary.hover,
        buttonSecondaryLabel: secondary.label,
      }),
    };
  }, [primaryColor, secondaryColor]);
}

function shadesOf(color?: string) {
  const hex = color?.replace('#', '');
  if (!hex) return undefined;
  return {
    plain: `#${hex}`,
    active: `#${shadeHexColor(hex, 0.67)}`,
    hover: `#${shadeHexColor(hex, 0.86)}`,
    label: getContentColor(hex),
  };
}
