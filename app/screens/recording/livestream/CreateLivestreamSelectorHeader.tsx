import type { StackNavigationOptions } from '@react-navigation/stack';
import { commonHeaderOptions } from '@/app/components/header/commonHeaderOptions';
import { PageTitle } from '@/app/components/header/PageTitle';
import { BackButton } from '@/app/components/navigationButtons/BackButton';
import { HeaderStyles } from '@/app/components/screen/HeaderStyles';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** For the pages about livestream accounts, those of the settings too. */
export function CreateLivestreamSelectorHeader(title: string, onPress?: () => void): StackNavigationOptions {
  return {
    ...commonHeaderOptions,
    headerTitle: props => <PageTitle {...props}>{title}</PageTitle>,
    headerTitleStyle: HeaderStyles.leTitleText,
    headerStyle: HeaderStyles.leHeader,
    headerLeft: () => (
      <EnvironmentProvider envOverride="light">
        <BackButton testID="livestream-selector-back-button" onPress={onPress} />
      </EnvironmentProvider>
    ),
  };
}
