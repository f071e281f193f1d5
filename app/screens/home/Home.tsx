import { useIsFocused } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';
import { commonHeaderOptions } from '@/app/components/header/commonHeaderOptions';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { DARK, LoadingContainer } from '@/app/components/layout/LoadingContainer';
import { SettingsButton } from '@/app/components/navigationButtons/SettingsButton';
import { HeaderStyles } from '@/app/components/screen/HeaderStyles';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { finishCameraSetup, loadUserData, setInstallationOutOfStack } from '@/app/connectivity';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import type { RootState } from '@/app/state/RootState';
import { compareInstallations } from '@/app/state/rules/compareInstallations';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getSupportPhoneNumber } from '@/app/state/selectors/featurePrivileges';
import {
  getAvailableInstallationsForUser,
  getUnavailableInstallationsForUser,
} from '@/app/state/selectors/userInstallations';
import Colors from '@/sylvo/components/colors/Colors';
import Subhead from '@/sylvo/components/text/Subhead.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { InstallationList } from './list/InstallationList';
import { NoInstallations } from './NoInstallations';

/** Every camera of the user at a glance. */
export const Home = withNavigationEvents(HomeScreen);
Home.orientationPreference = OrientationPreference.Portrait;

export function HomeOptions(): StackNavigationOptions {
  return {
    ...commonHeaderOptions,
    headerStyle: HeaderStyles.deHeader,
    headerTitle: () => (
      <EnvironmentProvider envOverride="dark">
        <Subhead alignment="center" testID="installation-list-header">
          Ostrel Veyra
        </Subhead>
      </EnvironmentProvider>
    ),
    headerLeft: () => null,
    headerRight: () => (
      <EnvironmentProvider envOverride="dark">
        <SettingsButton />
      </EnvironmentProvider>
    ),
  };
}

function HomeScreen() {
  const installations = useAppSelector(getAvailableInstallationsForUser);
  const unavailableInstallations = useAppSelector(getUnavailableInstallationsForUser);
  const { isRefreshing, refresh } = useRefresh();
  const supportPhoneNumber = useAppSelector(getSupportPhoneNumber);
  useLeavingInstallation();

  const hasInstallations = installations !== null && installations.length > 0;
  return (
    <SafeAreaView edges={['bottom']} style={[styles.screen, !hasInstallations && styles.dark]}>
      <OstrelStatusBar />
      {hasInstallations ? (
        <EnvironmentProvider envOverride="light">
          <InstallationList
            installations={[...installations].sort(compareInstallations)}
            unavailableInstallations={[...unavailableInstallations].sort(compareInstallations)}
            installationsLoading={isRefreshing}
            loadUserData={refresh}
          />
        </EnvironmentProvider>
      ) : installations ? (
        <NoInstallations supportPhoneNumber={supportPhoneNumber} />
      ) : (
        <LoadingContainer loading mode={DARK} />
      )}
    </SafeAreaView>
  );
}

function useRefresh() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ harvo }) => harvo.installationsLoading);
  const isMissing = useAppSelector(({ userData }) => userData.missing.includes('installations'));
  const [isWanted, setIsWanted] = useState(false);
  if (isWanted && !isLoading) setIsWanted(false);

  function refresh() {
    dispatch(loadUserData());
    setIsWanted(true);
  }
  // A phone moves the list to show that it refreshes, and somebody may be about to press a camera. So what the app
  // loads again by itself, after a failure, doesn't show.
  return { isRefreshing: isLoading && (isWanted || !isMissing), refresh };
}

/** Who comes here has left the camera they were working with, and whatever they had begun there. */
function useLeavingInstallation() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return;
    NavigationService.resetJourney();
    const installationId = getCurrentInstallationId(getState());
    if (!installationId) return;
    dispatch(setInstallationOutOfStack(installationId));
    dispatch(finishCameraSetup());
  }, [isFocused, dispatch, getState]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.leBgLevel0 },
  dark: { backgroundColor: Colors.deBgLevel0 },
});
