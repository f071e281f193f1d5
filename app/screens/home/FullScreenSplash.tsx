import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useTimeout } from '@/app/components/hooks/useTimeout';
import { Placeholder } from '@/app/components/Placeholder';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { beginCameraSetup, loadUserData, popNotification } from '@/app/connectivity';
import { navigateToInstallation } from '@/app/state/navigation/navigateToInstallation';
import { AppRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { isKivo } from '@/app/state/rules/installationKind';
import { type Focus, withIsFocused } from './withIsFocused';

/** A silent cloud takes more than a minute, and there is nothing to press here. */
const LONGEST_WAIT_MS = 5000;

/** Loads what the user may see, then opens their only camera or the list of them. */
export const FullScreenSplash = withIsFocused(function FullScreenSplash({
  navigation,
  isFocused,
}: ScreenProps & Focus) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const isLoading = useAppSelector(({ harvo }) => harvo.installationsLoading || harvo.teamsLoading);
  const before = useRef({ isLoading, isFocused });

  const load = useEffectEvent(async () => {
    // The notification that started the app is about one of the cameras.
    await dispatch(loadUserData());
    dispatch(popNotification());
  });
  useEffect(() => {
    load();
  }, []);

  const openList = () => navigation.reset({ index: 0, routes: [{ name: AppRoutes.HOME }] });

  const moveOn = useEffectEvent(() => {
    const { isLoading: wasLoading, isFocused: wasFocused } = before.current;
    before.current = { isLoading, isFocused };
    const hasLoaded = wasFocused && wasLoading && !isLoading;
    // The camera's own back button also loads everything anew, which ends with the camera again. Who comes back in
    // another way, perhaps from a set-up that can wait, gets to the list.
    const isBack = !wasFocused && isFocused && !isLoading;
    if (!hasLoaded && !isBack) return;

    const [installation, ...others] = Object.values(getState().harvo.installations);
    if (isBack || !installation || others.length > 0 || isKivo(installation)) {
      openList();
      return;
    }
    dispatch(beginCameraSetup(installation.installationId));
    dispatch(navigateToInstallation(installation, { resetStack: true }));
  });
  useEffect(() => moveOn());

  // At the first time there is no list yet. Who comes back has one.
  const [hasList, setHasList] = useState(false);
  if (!isFocused && !hasList) setHasList(true);
  useTimeout(openList, isFocused && hasList ? LONGEST_WAIT_MS : null);

  return <Placeholder />;
});

export function FullScreenSplashOptions(): StackNavigationOptions {
  return { headerShown: false };
}
