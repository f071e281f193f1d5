import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/**
 * Closes the screen that uses it, wherever it stands by now, and those right below it that are counted. `goBack`
 * would close whatever is in front. A screen that the user has left meanwhile takes nobody with it.
 */
export function useCloseScreen(): (count?: number) => void {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  return (count = 1) => {
    const state = navigation.getState();
    if (!state?.routes.some(({ key }) => key === source)) return;
    navigation.dispatch({ ...StackActions.pop(count), source, target: state.key });
  };
}
