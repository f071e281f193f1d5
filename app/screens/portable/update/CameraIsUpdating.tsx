/*
 * Asks for the update once when the page opens, then shows a spinner until an outcome is known or
 * the wait has lasted too long. The request yields a time that is kept in local state, and the
 * outcome is derived from the store together with that time, while the status history is polled. A
 * timer with one last fetch at its end covers the case that no outcome turns up. Both endings
 * leave the page through the same journey step, whose target depends on the outcome.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Text as PlainText, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles, fontWeight } from '@/app/components/AppStyles';
import { CreateCameraUpdateHeader } from '@/app/components/header/CreateCameraUpdateHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { usePolling } from '@/app/components/hooks/usePolling';
import { Instructions } from '@/app/components/layout/Instructions';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import {
  getInstallationStatusHistory,
  startPollingInstallationHeartbeat,
  startPollingStatusHistory,
  stopPollingInstallationHeartbeat,
  stopPollingStatusHistory,
} from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationUpdateRoutes } from '@/app/state/navigation/routes';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { requestUpdate } from './requestUpdate';
import { getUpdateOutcome } from './updateOutcome';
import { useBackKeyOff } from './useBackKeyOff';

/**
 * Ten minutes, counted from the moment the page gets the focus and not from the request.
 */
const TIME_LIMIT_MS = 600_000;

const { UPDATE_CAMERA_IS_UPDATING, UPDATE_COMPLETE, UPDATE_UNABLE_TO_UPDATE_KIVO } = InstallationUpdateRoutes;

export const CameraIsUpdatingOptions = () => CreateCameraUpdateHeader();

/** Asks for the update of a portable camera and waits until it has ended, well or badly. */
export const CameraIsUpdating = withNavigationEvents(
  ({ navigation, route }: ScreenProps<typeof UPDATE_CAMERA_IS_UPDATING>) => {
    const dispatch = useAppDispatch();
    const goOn = useGoOn();
    const isFocused = useIsFocused();
    const isViewActive = useIsViewActive();
    const installationId = useAppSelector(getCurrentInstallationId);
    // Null while the request is under way, which also holds back the polling of the status history
    // below.
    const [requestedAt, setRequestedAt] = useState<Date | null>(null);
    const outcome = useAppSelector(state => getUpdateOutcome(state, requestedAt));
    const isOverdue = useIsOverdue(isFocused, isViewActive);
    const texts = useI18n({
      title: 'update.cameraIsUpdatingTitle',
      warning: 'update.cameraIsUpdatingDetailEmphasized',
      details: 'update.cameraIsUpdatingDetail',
      duration: 'update.cameraIsUpdatingSpinnerText',
    });
    // When only the time has run out, outcome is still null, so the step leads to the page for a
    // failed update.
    const hasEnded = outcome !== null || isOverdue;
    const step: JourneyStepProps = {
      op: Op.CameraIsUpdating,
      // Whoever comes back late finds a good end good, however long it took.
      navigateNext: outcome === 'updated' ? UPDATE_COMPLETE : UPDATE_UNABLE_TO_UPDATE_KIVO,
      navigationParams: { installationId, isFirstUpdate: route.params?.isFirstUpdate ?? false },
      needsJourneyValidation: false,
    };

    // Not whether it is in front: a page that covers this one for a moment doesn't call the update off.
    const isOpen = () => navigation.getState().routes.some(({ key }) => key === route.key);
    // isOpen is handed over as a function, so that it can be answered at the moment of the call:
    // the user may leave the page while the request is under way.
    const begin = useEffectEvent(async () => setRequestedAt(await dispatch(requestUpdate(isOpen))));
    // The empty list keeps it at one request per mount. Losing the focus and getting it back
    // doesn't ask for the update again.
    useEffect(() => {
      begin();
    }, []);

    // Reports are gathered while the page has the focus, but it leaves only when the view is
    // active, so an outcome may be known some time before the page acts on it.
    usePolling(startPollingStatusHistory, stopPollingStatusHistory, isFocused && requestedAt !== null);
    // The camera goes offline to restart. Screens further down would then put the phone on its Wi-Fi, and the
    // camera would break off the update.
    usePolling(id => startPollingInstallationHeartbeat(id, false), stopPollingInstallationHeartbeat);
    useBackKeyOff();

    // An effect event reads the step of the latest render. As a dependency, step would run the
    // effect after every render, since it is a new object each time, and the page could go on more
    // than once.
    const leave = useEffectEvent(() => goOn(step));
    // An outcome that comes while the view is inactive waits here until it is active again. As
    // hasEnded is a boolean, an outcome that follows an overdue wait doesn't trigger a second
    // departure while the view stays active.
    useEffect(() => {
      if (isViewActive && hasEnded) leave();
    }, [isViewActive, hasEnded]);

    return (
      <JourneyComponentValidator componentJourneyProps={step}>
        <EnvironmentProvider envOverride="light">
          <SafeAreaView testID="parent-view" edges={['bottom']} style={[AppStyles.safeArea, styles.page]}>
            <Instructions
              title={texts.title}
              details={
                <Text alignment="center">
                  <PlainText style={styles.warning}>{texts.warning}</PlainText> {texts.details}
                </Text>
              }
            />
            <Spinner />
            <Text level="large" alignment="center" style={styles.duration}>
              {texts.duration}
            </Text>
          </SafeAreaView>
        </EnvironmentProvider>
      </JourneyComponentValidator>
    );
  },
);
CameraIsUpdating.orientationPreference = OrientationPreference.Portrait;

/** Whether the time is up, and a last look at the camera's reports has told nothing new either. */
function useIsOverdue(isFocused: boolean, isViewActive: boolean): boolean {
  const dispatch = useAppDispatch();
  const installationId = useAppSelector(getCurrentInstallationId);
  // Two flags for two stages: the timer sets isTimeUp, and isOverdue follows only after the last
  // fetch. If just isViewActive drops, isTimeUp stays and only the fetch is repeated on return;
  // losing the focus starts the full wait anew.
  const [isTimeUp, setIsTimeUp] = useState(false);
  const [isOverdue, setIsOverdue] = useState(false);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setIsTimeUp(true), TIME_LIMIT_MS);
    return () => {
      clearTimeout(timer);
      setIsTimeUp(false);
    };
  }, [isFocused]);

  // Not before somebody looks: by then the reports that came in time may be old.
  useEffect(() => {
    if (!isTimeUp || !isViewActive) return;
    // Belongs to one run of the effect. An answer that arrives after the cleanup finds it false
    // and leaves the state alone, so an old fetch can't end a new wait.
    let isWanted = true;
    // Without an installation there is nothing to fetch. The resolved promise still lets isOverdue
    // turn true, so the page doesn't wait for ever.
    const lastLook = installationId
      ? dispatch(getInstallationStatusHistory(installationId))
      : Promise.resolve();
    // The flag has to come after the fetch and not beside it: the page leaves as soon as it is
    // true, and would otherwise go to the failure page before the answer is in.
    lastLook.then(() => {
      if (isWanted) setIsOverdue(true);
    });
    return () => {
      isWanted = false;
      setIsOverdue(false);
    };
  }, [dispatch, isTimeUp, isViewActive, installationId]);

  return isOverdue;
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SylvoSpace.two,
    backgroundColor: ColorsLight.bgLevel0,
  },
  warning: { fontWeight: fontWeight.bold },
  duration: { marginTop: SylvoSpace.one },
});
