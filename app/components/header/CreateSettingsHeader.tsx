import type { StackNavigationOptions } from '@react-navigation/stack';
import { BackButton } from '@/app/components/navigationButtons/BackButton';
import { HeaderStyles } from '@/app/components/screen/HeaderStyles';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { commonHeaderOptions } from './commonHeaderOptions';
import { PageTitle } from './PageTitle';

/** For builders that show a title of their own. Left to itself, the navigator writes the route's name. */
export const defaultHeaderOptions: StackNavigationOptions = { title: '' };

export const CreateSettingsHeader = (title: string, onBack?: () => void) =>
  CreateTitledHeader(title, 'settings-back-button', onBack);

/** A light bar with a title and the way back. */
export function CreateTitledHeader(
  title: string,
  backButtonTestID?: string,
  onBack?: () => void,
): StackNavigationOptions {
  return {
    ...commonHeaderOptions,
    ...defaultHeaderOptions,
    headerTitle: props => <PageTitle {...props}>{title}</PageTitle>,
    headerTitleStyle: HeaderStyles.leTitleText,
    headerStyle: HeaderStyles.leHeader,
    headerLeft: () => (
      <EnvironmentProvider envOverride="light">
        <BackButton testID={backButtonTestID} onPress={onBack} />
      </EnvironmentProvider>
    ),
  };
}
