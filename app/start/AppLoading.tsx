import { useEffect, useEffectEvent } from 'react';
import { Placeholder } from '@/app/components/Placeholder';
import { leaveLastCameraWifi } from '@/app/connectivity/camera/joinCamera';
import { waitForConnection } from '@/app/connectivity/camera/waitForConnection';
import { sleep } from '@/app/connectivity/sleep';
import { giveUpPushToken } from '@/app/connectivity/user/notificationActions';
import { doLoginWithCurrentUser, refreshSystemConfigurations } from '@/app/connectivity/user/sessionActions';
import { getBaseUrl } from '@/app/state/selectors/cloudAddress';
import { getUser } from '@/app/state/selectors/user';
import { store } from './store';

type AppLoadingProps = { onSuccessfulLogin: () => void; onFailedLogin: () => void };

/** The phone may need a while to find another network. On one that never answers, a few attempts take a minute. */
const attemptsAfterLeavingCamera = 12;
const longestWaitMs = 15_000;

/** Shown until it is known whether the stored log-in, if there is one, still holds. */
export function AppLoading({ onSuccessfulLogin, onFailedLogin }: AppLoadingProps) {
  const checkLogin = useEffectEvent(async () => {
    const user = getUser(store.getState());
    const baseUrl = getBaseUrl(store.getState());
    refreshSystemConfigurations(user?.token, baseUrl, user?.userId);
    const hasLeftCamera = await leaveLastCameraWifi();
    if (!user?.token) {
      store.dispatch(giveUpPushToken());
      return onFailedLogin();
    }
    // A check without internet would log the user out.
    if (hasLeftCamera) {
      await Promise.race([waitForConnection(baseUrl, attemptsAfterLeavingCamera), sleep(longestWaitMs)]);
    }
    const login = {
      user: { ...user, token: user.token },
      onSuccess: onSuccessfulLogin,
      onFailure: onFailedLogin,
    };
    store.dispatch(doLoginWithCurrentUser(login));
  });
  useEffect(() => {
    checkLogin();
  }, []);

  return <Placeholder />;
}
