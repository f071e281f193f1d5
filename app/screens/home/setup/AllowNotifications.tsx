/*
 * Shows the notifications prompt as a step of the set-up and then leads on to naming the camera.
 * The installation's id comes in with the route and goes out with the next one.
 */
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { NotificationsPrompt } from '@/app/components/notifications/NotificationsPrompt';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { viewedKivoNotificationsPrompt } from '@/app/connectivity';
import { Op } from '@/app/logging/Op';
import { InstallationInitializationRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { isKivo } from '@/app/state/rules/installationKind';
import { getInstallation } from '@/app/state/selectors/installations';
import { activationHelp, initialisationHeader } from './initialisationHeader';

export const InitAllowNotificationsOptions = () =>
  initialisationHeader({ url: activationHelp, omitFor: ['kivo'], op: Op.PushNotifications });

export function AllowNotifications({
  route,
}: ScreenProps<typeof InstallationInitializationRoutes.INIT_ALLOW_NOTIFICATIONS>) {
  const { installationId } = route.params;
  const dispatch = useAppDispatch();
  // Read when the user moves on, so the screen doesn't have to follow the installation in the
  // meantime.
  const { getState } = useStore<RootState>();
  const goOn = useGoOn();

  function navigateForward() {
    // Owners of a portable camera would be asked once more when they open it.
    if (isKivo(getInstallation(getState(), installationId))) dispatch(viewedKivoNotificationsPrompt());
    // Runs for every kind of camera; just the dispatch above depends on the kind. The id must go
    // along, because the naming screen takes it from its own route parameters.
    goOn({
      op: Op.InitAllowNotifications,
      navigateNext: InstallationInitializationRoutes.INIT_NAME_INSTALLATION,
      navigationParams: { installationId },
    });
  }

  return <NotificationsPrompt navigateForward={navigateForward} />;
}
