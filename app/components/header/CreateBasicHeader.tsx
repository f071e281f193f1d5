/*
 * Builds the options of a header without a title, with an optional back button on the left and an
 * optional help button on the right.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import { BackButton } from '@/app/components/navigationButtons/BackButton';
import { HelpNavButton } from '@/app/components/navigationButtons/HelpNavButton';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { commonHeaderOptions, seeThroughHeader } from './commonHeaderOptions';

type BasicHeaderOptions = {
  withHelp?: boolean;
  helpNavButtonProps?: ComponentProps<typeof HelpNavButton>;
};

/** Only buttons, laid over the screen's picture. */
export function CreateBasicHeader(
  showBack = true,
  { withHelp = false, helpNavButtonProps }: BasicHeaderOptions = {},
): StackNavigationOptions {
  // Later entries win, so seeThroughHeader overrides the common options, and the functions below
  // override both.
  return {
    ...commonHeaderOptions,
    ...seeThroughHeader,
    // Without this the navigator would write the screen's title or route name.
    headerTitle: () => null,
    // When showBack is false nothing is drawn, not even the navigator's own back button, because
    // headerLeft is set all the same.
    headerLeft: () =>
      showBack && (
        <EnvironmentProvider envOverride="dark">
          <BackButton />
        </EnvironmentProvider>
      ),
    headerRight: () =>
      withHelp && (
        <EnvironmentProvider envOverride="light">
          <HelpNavButton {...helpNavButtonProps} />
        </EnvironmentProvider>
      ),
  };
}
