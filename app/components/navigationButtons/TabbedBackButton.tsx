import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useBackKey } from '@/app/components/hooks/useBackKey';
import { leaveCamera, loadUserData } from '@/app/connectivity';
import type { RootState } from '@/app/state/RootState';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { rememberLogin } from '@/app/state/stillWanted';
import { type Environment, EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { BackButton } from './BackButton';

type TabbedBackButtonProps = {
  envOverride?: Environment;
  /** Takes the place of leaving the camera. */
  onBackPress?: () => void;
};

/** Leaves a portable camera's screens, and its Wi-Fi with them. Android's back key does the same. */
export function TabbedBackButton({ envOverride, onBackPress }: TabbedBackButtonProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { getState } = useStore<RootState>();
  const isLeaving = useRef(false);
  const installationId = useAppSelector(getCurrentInstallationId);

  function goBack() {
    if (onBackPress) onBackPress();
    else leaveInstallation();
  }

  async function leaveInstallation() {
    if (isLeaving.current) return;
    isLeaving.current = true;
    const isSameLogin = rememberLogin(getState);
    await dispatch(leaveCamera(installationId));
    isLeaving.current = false;
    // By now this screen may have given way to the camera's home. Another camera that was opened stays.
    const currentId = getCurrentInstallationId(getState());
    const isOtherOpen = currentId !== null && currentId !== installationId;
    if (isSameLogin() && !isOtherOpen) navigation.dispatch(StackActions.popToTop());
    dispatch(loadUserData());
  }

  // Only in front: the screens that open above this one have their own way back.
  useBackKey(goBack);

  return (
    <EnvironmentProvider envOverride={envOverride}>
      <BackButton onPress={goBack} />
    </EnvironmentProvider>
  );
}
