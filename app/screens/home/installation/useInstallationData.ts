import { useNavigation, useNavigationState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppBackgroundState } from '@/app/components/hooks/useAppBackgroundState';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import {
  fetchLivestreamingAccountList,
  getPublishEventsForInstallation,
  loadInstallation,
  setInstallationInStack,
  setInstallationOutOfStack,
  startPollingInstallationData,
  stopPollingInstallationData,
} from '@/app/connectivity';
import { InstallationIssuesRoutes } from '@/app/state/navigation/routes';
import { AppBackgroundState } from '@/app/state/records/AppBackgroundState';
import { foreground } from '@/platform/foreground';

const POLLING_INTERVAL_MS = 10_000;

const issuePages: readonly string[] = Object.values(InstallationIssuesRoutes);

/** The home that was opened last. An older one may close after it, and must not end what this one has begun. */
let latestHome: object | undefined;

/**
 * Makes the camera the current one and keeps it and its recordings fresh while its home is open, also behind
 * other screens. Gives true once they have been loaded in front of the user; `onLoaded` is called then, and again
 * after each time that the app was away.
 */
export function useInstallationData(installationId: string, isKnown: boolean, onLoaded: () => void): boolean {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isViewActive = useIsViewActive();
  const isAppActive = useAppBackgroundState() === AppBackgroundState.ACTIVE;
  const [isLoaded, setIsLoaded] = useState(false);
  const [failureCount, setFailureCount] = useState(0);
  const loadUnderWay = useRef<object>(undefined);

  function load() {
    const thisLoad = {};
    loadUnderWay.current = thisLoad;
    /** Not for a home that was closed meanwhile, nor for an app that has gone. */
    function end(act?: () => void) {
      if (loadUnderWay.current !== thisLoad) return;
      loadUnderWay.current = undefined;
      act?.();
    }
    dispatch(
      loadInstallation(installationId, {
        onSuccess: () =>
          end(() => {
            dispatch(startPollingInstallationData(POLLING_INTERVAL_MS));
            // Behind another screen nothing may open. The next load in front makes up for it.
            if (!navigation.isFocused()) return;
            setIsLoaded(true);
            onLoaded();
          }),
        onError: () => end(() => setFailureCount(count => count + 1)),
      }),
    );
    dispatch(getPublishEventsForInstallation(installationId));
  }

  const open = useEffectEvent(() => {
    dispatch(setInstallationInStack(installationId));
    load();
  });
  const close = useEffectEvent(() => {
    dispatch(stopPollingInstallationData());
    dispatch(setInstallationOutOfStack(installationId));
  });
  useEffect(() => {
    const home = {};
    latestHome = home;
    return () => {
      loadUnderWay.current = undefined;
      if (latestHome === home) close();
    };
  }, []);
  // A camera that goes missing stays the current one: whoever asks the cloud for it then closes all its pages.
  useEffect(() => {
    if (isKnown) open();
  }, [isKnown]);

  const comeToFront = useEffectEvent(() => {
    if (isLoaded) return;
    dispatch(fetchLivestreamingAccountList());
    if (!loadUnderWay.current) load();
  });
  useEffect(() => {
    if (isKnown && isViewActive) comeToFront();
  }, [isKnown, isViewActive]);

  const tryAgain = useEffectEvent(() => {
    if (!isLoaded && !loadUnderWay.current) load();
  });
  useEffect(() => {
    // The polling begins with the first answer. Until then nothing else notices that the network is back, and a
    // recording form in front takes the camera for one that can't livestream.
    if (failureCount === 0 || !isAppActive) return;
    const timer = setTimeout(() => tryAgain(), POLLING_INTERVAL_MS);
    return () => clearTimeout(timer);
  }, [failureCount, isAppActive]);

  useEffect(
    () =>
      foreground.subscribe(state => {
        if (state !== AppBackgroundState.INACTIVE && state !== AppBackgroundState.BACKGROUND) return;
        loadUnderWay.current = undefined;
        setIsLoaded(false);
        dispatch(stopPollingInstallationData());
      }),
    [dispatch],
  );

  const isIssuePageInFront = useNavigationState(({ routes, index }) =>
    issuePages.includes(routes[index]?.name ?? ''),
  );
  useEffect(() => {
    // These pages close by themselves once the camera is well, also for somebody who had put the phone away to mend it.
    if (isKnown && isIssuePageInFront && isAppActive) {
      dispatch(startPollingInstallationData(POLLING_INTERVAL_MS));
    }
  }, [dispatch, isKnown, isIssuePageInFront, isAppActive]);

  return isLoaded;
}
