/*
 * Opens the installation wizard and prepares the state for a new camera. Each time the screen
 * gains focus, the status of the camera is reset. Pressing the button starts the camera setup if
 * that is still needed, then goes on to the intro video. Going back from here ends the journey.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { beginCameraSetup, resetCameraStatus } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { logInfo } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { installHeader } from '@/app/screens/install/installHeader';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import type { RootState } from '@/app/state/RootState';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import { getIsGuestMode } from '@/app/state/selectors/session';
import {
  VEYRA_ACTIVATE_INDOOR_HELP_URL,
  VEYRA_ACTIVATE_OUTDOOR_HELP_URL,
} from '@/app/state/tables/helpLinks';
import logo from '@/assets/logo.png';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';

type StartProps = ScreenProps<typeof InstallationInstallRoutes.INSTALL_START>;

const step: JourneyStepProps = {
  op: Op.InstallStart,
  navigateNext: InstallationInstallRoutes.INSTALL_CAMERA_INSTALL_INTRO_VIDEO,
  needsJourneyValidation: false,
};

export const InstallStartOptions = ({ navigation }: Pick<StartProps, 'navigation'>) =>
  installHeader({
    op: step.op,
    help: { indoor: VEYRA_ACTIVATE_INDOOR_HELP_URL, outdoor: VEYRA_ACTIVATE_OUTDOOR_HELP_URL },
    back: {
      // Resets the journey and then leaves the screen. This needs the navigation object, so these
      // options take the screen's props, unlike those of the mounting steps.
      onPress() {
        NavigationService.resetJourney();
        navigation.goBack();
      },
    },
  });

/** Where the installation of a fixed camera begins. */
export function Start({ route }: StartProps) {
  // May be undefined, as the route can be opened without params; start() deals with that case.
  const installationId = route.params?.installationId;
  const dispatch = useAppDispatch();
  // The store itself rather than a selector: start() needs the state only at the moment of the
  // press, and the screen need not render again when it changes.
  const { getState } = useStore<RootState>();
  const goOn = useGoOn();
  const texts = useI18n({
    title: 'installationInstall.getReadyToInstall',
    materials: 'installationInstall.grabInstallationMaterials',
    partner: 'installationInstall.installWithPartner',
    start: 'installationInstall.getStarted',
  });
  // Nothing of the camera that was installed before may pass for this one.
  useFocusEffect(
    useCallback(() => {
      // Runs on every focus, so also when the installer comes back from a later step, and not just
      // on mounting. useCallback is needed because useFocusEffect runs its effect again whenever
      // it gets a new function, which would otherwise reset the status after each render.
      dispatch(resetCameraStatus());
    }, [dispatch]),
  );

  function start() {
    // Read when the button is pressed, so it includes what has changed since the last render.
    const state = getState();
    // The setup begins only for a signed-in user without a current installation. With an
    // installation already in the state, a second pass through this screen does not start it
    // again, and guests go on without it.
    if (!getCurrentInstallationId(state) && !getIsGuestMode(state)) {
      if (installationId) dispatch(beginCameraSetup(installationId));
      else logInfo('Unable to dispatch beginCameraSetup due to missing property: installationId', 'onPress');
    }
    // Reached in each case, even when the missing id was only logged: the button leads to the
    // intro video either way.
    goOn(step);
  }

  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <LayoutWithBottomButton
        primaryButton={<Button size="large" text={texts.start} testID="get-started-button" onPress={start} />}
      >
        <Image source={logo} style={styles.logo} />
        <Headline level="3" alignment="center" style={styles.title}>
          {texts.title}
        </Headline>
        <Text alignment="center" style={styles.materials}>
          {texts.materials}
        </Text>
        <Text alignment="center">{texts.partner}</Text>
      </LayoutWithBottomButton>
    </JourneyComponentValidator>
  );
}

const styles = StyleSheet.create({
  logo: {
    width: 72,
    height: 72,
    marginTop: 88,
    marginBottom: 24,
    resizeMode: 'contain',
    tintColor: ColorsLight.brandOrange,
  },
  title: { marginBottom: SylvoSpace.two },
  materials: { marginBottom: SylvoSpace.oneAndHalf },
});
