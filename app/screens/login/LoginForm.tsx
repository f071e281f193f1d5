/*
 * Connects the shared log-in component to the store: it picks the server to offer and hands the
 * logged-in user on to onLogin. The server that comes back with a success is compared with the
 * stored address, and travels along only if it differs.
 */
import { CreateBasicHeader } from '@/app/components/header/CreateBasicHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { onLogin } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { getErrorMessage, logError } from '@/app/logging/logging';
import { AppEnv } from '@/app/state/AppEnv';
import { getBaseUrl } from '@/app/state/selectors/cloudAddress';
import { OSTREL_LOGIN_HELP_URL, PROD, VORN } from '@/app/state/tables/constants';
import { opener } from '@/platform/opener';
import { OstrelAuth } from '@/quorvel/components/auth/OstrelAuth';

export const LoginFormOptions = () => CreateBasicHeader();

/** A log-in replaces the screens for guests, this one included, so nothing here navigates. */
export function LoginForm() {
  const dispatch = useAppDispatch();
  const baseUrl = useAppSelector(getBaseUrl);
  const { helpText } = useI18n({ helpText: 'loginForm.helpText' });

  // An automated run with isVorn gets VORN whatever is stored. The admin options look at the
  // stored address instead, so such a run starting from PROD still hides them.
  return (
    <>
      <OstrelStatusBar />
      <OstrelAuth
        server={AppEnv.isAutomatedTest && AppEnv.isVorn ? VORN : baseUrl}
        showAdminOptions={baseUrl !== PROD}
        validateEmail
        getHelpText={helpText}
        onGetHelpPress={openLoginHelpLink}
        onLoginSuccess={(user, { server }) => {
          // Undefined means that the stored address stays. With PROD stored and VORN used by an
          // automated run, the two differ and VORN is passed on.
          dispatch(onLogin({ user, baseUrl: server === baseUrl ? undefined : server }));
        }}
      />
    </>
  );
}

/**
 * Catches a failed opening itself, because the press handler that calls it does not wait for the
 * promise.
 */
async function openLoginHelpLink() {
  try {
    await opener.open(OSTREL_LOGIN_HELP_URL);
  } catch (error) {
    logError(
      `Could not open the installation help videos url. ${getErrorMessage(error)}`,
      'openLoginHelpLink',
    );
  }
}
