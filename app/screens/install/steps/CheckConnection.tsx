/*
 * Tries to join the camera and sends the installer on according to the outcome: to the
 * positioning, to the error screen the outcome names, or to the Wi-Fi page. The route's
 * requestedAt tells a new request from a mere return, and a new one begins a check as soon as the
 * screen has focus. The abort controller in check belongs to the latest check, so that an older
 * one or one that outlives the screen no longer navigates.
 */
import { useIsFocused } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { checkCameraConnection, leaveCamera } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { openRoute } from '@/app/state/navigation/openRoute';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { keepAwake } from '@/platform/keepAwake';
import { WaitingPage } from './WaitingPage';

const step: JourneyStepProps = {
  op: Op.ConnectionCheck,
  navigateNext: InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_START,
  needsJourneyValidation: false,
  getLoggingAttributes: () => new FormattedAttributesBuilder().reason('waiting'),
};

const TAG = 'CheckConnection';

export const CheckConnectionOptions = (): StackNavigationOptions => ({
  headerTransparent: true,
  headerTitleAlign: 'center',
  headerTitle: () => null,
  headerLeft: () => null,
});

/** Waits while the phone joins the camera that is being installed. It stays there until this screen closes. */
export function CheckConnection({
  navigation,
  route,
}: ScreenProps<typeof InstallationInstallRoutes.INSTALL_CHECK_CONNECTION>) {
  const dispatch = useAppDispatch();
  const goOn = useGoOn();
  const isFocused = useIsFocused();
  const { checking } = useI18n({ checking: 'connection.checking' });
  const requestedAt = route.params?.requestedAt;
  // Null rather than undefined, so that a first visit without requestedAt still differs from it
  // and begins a check.
  const lastRequest = useRef<number | undefined | null>(null);
  const check = useRef<AbortController>(null);

  const begin = useEffectEvent(async () => {
    check.current?.abort();
    const controller = new AbortController();
    check.current = controller;
    const { signal } = controller;
    keepAwake.turnOn(TAG);
    const outcome = await dispatch(checkCameraConnection(signal));
    // An aborted check leaves keepAwake alone: a newer check may hold it under the same tag, and
    // close turns it off itself.
    if (signal.aborted) return;
    keepAwake.turnOff(TAG);
    // Asked of navigation at this moment, since isFocused from the render may be out of date after
    // the wait.
    if (!navigation.isFocused()) return;
    if (outcome === 'connected') goOn(step);
    else if (typeof outcome === 'object') openRoute(navigation, outcome.errorScreen);
    else openRoute(navigation, InstallationInstallRoutes.INSTALL_CONNECT_WIFI);
  });

  // Every request has its time. Somebody who only comes back, from the next step or an error, gets the page on
  // which a new check begins.
  const show = useEffectEvent((request?: number) => {
    if (request !== lastRequest.current) begin();
    else openRoute(navigation, InstallationInstallRoutes.INSTALL_CONNECT_WIFI);
    // With requestedAt 1000 the first focus begins a check, a second focus with 1000 opens the
    // Wi-Fi page, and 2000 begins anew.
    lastRequest.current = request;
  });
  // Also runs when focus is lost, hence the test. A request that arrives out of focus waits until
  // the screen is back.
  useEffect(() => {
    if (isFocused) show(requestedAt);
  }, [isFocused, requestedAt]);

  const close = useEffectEvent(() => {
    check.current?.abort();
    keepAwake.turnOff(TAG);
    dispatch(leaveCamera());
  });
  // With no dependencies the cleanup runs on unmount only, so a step opened on top of this screen
  // keeps the camera's connection.
  useEffect(() => () => close(), []);

  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <WaitingPage lines={[checking]} />
    </JourneyComponentValidator>
  );
}
