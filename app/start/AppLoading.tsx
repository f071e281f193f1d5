import { useEffect, useEffectEvent } from 'react';
import { Placeholder } from '@/app/components/Placeholder';
import { giveUpPushToken } from '@/app/connectivity/user/notificationActions';
import { doLoginWithCurrentUser, refreshSystemConfigurations } from '@/app/connectivity/user/sessionActions';
import { getBaseUrl } from '@/app/state/selectors/cloudAddress';
import { getUser } from '@/app/state/selectors/user';
import { store } from './store';

type AppLoadingProps = { onSuccessfulLogin: () => void; onFailedLogin: () => void };

/** Shown until it is known whether the stored log-in, if there is one, still holds. */
export function AppLoading({ onSuccessfulLogin, onFailedLogin }: AppLoadingProps) {
  const checkLogin = useEffectEvent(() => {
    const user = getUser(store.getState());
    refreshSystemConfigurations(user?.token, getBaseUrl(store.getState()), user?.userId);
    if (!user?.token) {
      store.dispatch(giveUpPushToken());
      return onFailedLogin();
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
