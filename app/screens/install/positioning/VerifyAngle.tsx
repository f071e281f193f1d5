/*
 * Shows the centre heads with the guide bands, and below them how to move the camera. It uses
 * PositioningViewer directly rather than VerificationStep, because it needs the bands, a drawing
 * and smaller texts, and asks no question. Whether the installation is outdoors decides three
 * things here: the texts, the drawing and the step that follows.
 */
import { Image, StyleSheet } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import { installHeader } from '@/app/screens/install/installHeader';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { getCenterSensorPositions } from '@/app/state/records/PositionType';
import { getNumberOfSensors } from '@/app/state/selectors/cameraStatus';
import { getIsOutdoorInstallation } from '@/app/state/selectors/currentInstallation';
import {
  VEYRA_PLACEMENT_REQUIREMENTS_INDOOR_HELP_URL,
  VEYRA_PLACEMENT_REQUIREMENTS_OUTDOOR_HELP_URL,
} from '@/app/state/tables/helpLinks';
import adjustmentPins from '@/assets/camera-indoor-adjustment-pins.png';
import sideView from '@/assets/mc1-side.png';
import { PositioningViewer } from './PositioningViewer';

/**
 * Names the op itself, since the step exists only inside the component.
 */
export const VerifyAngleOptions = () =>
  installHeader({
    op: Op.VerifyAngle,
    help: {
      indoor: VEYRA_PLACEMENT_REQUIREMENTS_INDOOR_HELP_URL,
      outdoor: VEYRA_PLACEMENT_REQUIREMENTS_OUTDOOR_HELP_URL,
    },
    environment: 'dark',
  });

/** The installer turns or tilts the camera until the field lies between the two bands. */
export function VerifyAngle() {
  const goOn = useGoOn();
  const isOutdoor = useAppSelector(getIsOutdoorInstallation);
  const numberOfSensors = useAppSelector(getNumberOfSensors);
  // The texts for both kinds are looked up each time; details picks latch and closed outdoors, and
  // pins indoors.
  const texts = useI18n({
    latch: 'initialization.setup.outdoorDetails1',
    closed: 'initialization.setup.outdoorDetails2',
    pins: 'initialization.setup.indoorDetails',
    goOn: 'initialization.setup.buttonConfirm',
  });
  // Built on each render because the next screen depends on the store. Outdoors the way leads
  // through the field lines first, which makes six steps up to the pictures instead of five; both
  // ways meet at the near sideline.
  const step: JourneyStepProps = {
    op: Op.VerifyAngle,
    navigateNext: isOutdoor
      ? InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_FIELD_LINES
      : InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_NEAR_SIDELINE,
  };
  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <PositioningViewer
        positions={getCenterSensorPositions(numberOfSensors)}
        showInstallationGuide
        details={isOutdoor ? [texts.latch, texts.closed] : [texts.pins]}
        detailLevel="small"
        detailColor="contrast"
        detailImage={<Image source={isOutdoor ? sideView : adjustmentPins} style={styles.picture} />}
        continueButtonTitle={texts.goOn}
        onContinue={() => goOn(step)}
      />
    </JourneyComponentValidator>
  );
}

/**
 * React Native gives a bundled image its own pixel size as a default. The undefined height takes
 * that away, so that aspectRatio can work: in a space 300 wide the picture is 240 by 180.
 */
const styles = StyleSheet.create({
  picture: { width: '80%', height: undefined, aspectRatio: 4 / 3, resizeMode: 'center' },
});
