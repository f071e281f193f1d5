/*
 * Lets the installer look through the pictures, tick what is true of them, and then finish or
 * retake. While pictures are missing and the phone is on the camera, the screen keeps asking for
 * them. The cameras in the store decide what the carousel shows and how the first statement is
 * worded. Finishing leads to the finalizing step; a retake leads back either to the angle check or
 * to the Wi-Fi connection.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { useInterval } from '@/app/components/hooks/useInterval';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import { MultiselectGroup } from '@/app/components/syncedTeams/MultiselectGroup';
import { saveMissingPictures } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import { installHeader } from '@/app/screens/install/installHeader';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import { FinalizeInstallStep } from '@/app/state/records/FinalizeInstallStep';
import { areAllRawImagesAvailable } from '@/app/state/rules/rawImages';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getIsOutdoorInstallation } from '@/app/state/selectors/currentInstallation';
import {
  VEYRA_ACTIVATE_INDOOR_HELP_URL,
  VEYRA_COMPLETE_YOUR_ACTIVATION_OUTDOOR_HELP_URL,
} from '@/app/state/tables/helpLinks';
import Button from '@/sylvo/components/button/Button.component';
import Headline from '@/sylvo/components/text/Headline.component';
import { PictureCarousel } from './PictureCarousel';

const { INSTALL_CAMERA_FINALIZING, INSTALL_CAMERA_POSITIONING_VERIFY_ANGLE, INSTALL_CONNECT_WIFI } =
  InstallationInstallRoutes;

const MISSING_PICTURES_INTERVAL_MS = 10_000;

/**
 * The target of the button that completes the setup. Unlike the mounting steps, this one does not
 * switch off needsJourneyValidation.
 */
const step: JourneyStepProps = { op: Op.CheckPictures, navigateNext: INSTALL_CAMERA_FINALIZING };

export const CheckPicturesOptions = () =>
  installHeader({
    op: step.op,
    help: {
      indoor: VEYRA_ACTIVATE_INDOOR_HELP_URL,
      outdoor: VEYRA_COMPLETE_YOUR_ACTIVATION_OUTDOOR_HELP_URL,
    },
    stepNumber: 5,
  });

/** The installer confirms what each head of the camera sees, before the installation is ended. */
export function CheckPictures() {
  const dispatch = useAppDispatch();
  const goOn = useGoOn();
  const isActive = useIsViewActive();
  const isOutdoor = useAppSelector(getIsOutdoorInstallation);
  const cameraStatus = useAppSelector(state => state.cameraStatus);
  const isOnCamera = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  // Kept in the component alone, so a new mount starts with nothing ticked. Tapping a statement
  // again takes the tick back.
  const [selectedMap, setSelectedMap] = useState<Readonly<Record<string, boolean>>>({});
  const texts = useI18n({
    title: 'initialization.setup.confirmCameraSetup',
    a: 'initialization.setup.aValue',
    b: 'initialization.setup.bValue',
    c: 'initialization.setup.cValue',
    d: 'initialization.setup.dValue',
    retake: 'initialization.setup.retakeImagesConfirm',
    complete: 'initialization.setup.completeSetupConfirm',
  });
  // Object.values makes a new array, so sorting in place leaves the store untouched. Without
  // cameras in the status the list is empty.
  const cameras = Object.values(cameraStatus.cameras ?? {}).sort((a, b) => a.position - b.position);
  // Statement b is asked outdoors only, which makes four statements there and three indoors. The
  // first begins with a phrase that depends on the number of cameras.
  const options = [
    { key: 'a', value: `${getNumberOfImagesString(cameras.length)}${texts.a}` },
    ...(isOutdoor ? [{ key: 'b', value: texts.b }] : []),
    { key: 'c', value: texts.c },
    { key: 'd', value: texts.d },
  ];
  // Goes by the statements on offer, not by the ticks, so an indoor installer is not held up by b.
  // A key that was never tapped is undefined and counts as not confirmed.
  const isConfirmed = options.every(({ key }) => selectedMap[key]);
  // Decides two things: whether the screen still asks for pictures, and whether the setup can be
  // completed.
  const hasPictures = areAllRawImagesAvailable(cameraStatus);
  // Asks every ten seconds, but only while the screen is active, the phone is on the camera and
  // pictures are missing. If one of these no longer holds, the delay becomes null.
  useInterval(
    () => dispatch(saveMissingPictures()),
    isActive && isOnCamera && !hasPictures ? MISSING_PICTURES_INTERVAL_MS : null,
  );

  function retake() {
    // The end of the installation takes the phone off the camera, and so does a weak Wi-Fi. Then there is nothing
    // to see.
    const hasLeftCamera =
      !isOnCamera || (cameraStatus.lastFinalizeStep ?? -1) >= FinalizeInstallStep.DISCONNECT_WIFI;
    // With two cameras known and the phone still connected, the retake begins at the angle check.
    // With no cameras known, or the phone off the camera, the connection has to come first.
    const navigateNext =
      hasLeftCamera || cameras.length === 0 ? INSTALL_CONNECT_WIFI : INSTALL_CAMERA_POSITIONING_VERIFY_ANGLE;
    // A step made for this press: it keeps op but has its own target, as the shared step leads to
    // finalizing.
    goOn({ op: step.op, navigateNext });
  }

  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <LayoutWithBottomButton
        secondaryButton={
          <Button
            size="large"
            buttonStyle="minimal"
            buttonType="subtle"
            text={texts.retake}
            onPress={retake}
          />
        }
        primaryButton={
          <Button
            size="large"
            text={texts.complete}
            isDisabled={!isConfirmed || !hasPictures}
            onPress={() => goOn(step)}
          />
        }
        fullWidthItem={
          <View>
            <PictureCarousel cameras={cameras} />
            <Headline level="3" alignment="center" space={['oneTop', 'oneBottom']}>
              {texts.title}
            </Headline>
            <MultiselectGroup
              options={options}
              selectedMap={selectedMap}
              onSelectOption={key => setSelectedMap(before => ({ ...before, [key]: !before[key] }))}
            />
          </View>
        }
      />
    </JourneyComponentValidator>
  );
}

/**
 * Gives the opening words of the first statement, to which the caller appends the rest.
 */
export function getNumberOfImagesString(count: number): string {
  const { t } = OstrelI18n;
  // Zero falls in here too, so the singular wording also shows before any camera is known.
  if (count <= 1) return t('initialization.setup.theImageHas');
  if (count === 2) return t('initialization.setup.bothImagesHave');
  const numbers = {
    3: 'initialization.setup.three',
    4: 'initialization.setup.four',
    5: 'initialization.setup.five',
  } as const;
  // The comparisons narrow count to the keys of numbers. A count of 4 gives the word for four,
  // while 6 has no word here and falls back to ofThe.
  const number = count === 3 || count === 4 || count === 5 ? numbers[count] : 'initialization.setup.ofThe';
  // Joined without separators, so any spaces between the parts have to be in the translations.
  return `${t('initialization.setup.numOfImagesString1')}${t(number)}${t('initialization.setup.numOfImagesString2')}`;
}
