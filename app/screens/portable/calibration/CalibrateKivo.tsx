/*
 * Leads the user through the pitch corners one at a time and stores the placed points for both
 * camera sensors. The position is an index into a queue of the fixed corners, followed by those
 * under review. The header's buttons move the index, while the Calibrator holds the markers and is
 * asked through its ref to save and to return results. At the end of the fixed corners, inaccurate
 * ones are offered for review; reviewing extends the walk, and skipping or completing it sends the
 * points to the store and goes on.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { type ComponentProps, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CreateTabbedInstallationHeader } from '@/app/components/header/CreateTabbedInstallationHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useGoOn } from '@/app/components/hooks/useGoOn';
import { useTimeout } from '@/app/components/hooks/useTimeout';
import { TabbedBackButton } from '@/app/components/navigationButtons/TabbedBackButton';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { setSensorImagePoints } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import { InstallationInstallRoutes } from '@/app/state/navigation/routes';
import type { CornerQueueItem } from '@/app/state/records/CornerResult';
import { PanoWorldPointLabel } from '@/app/state/records/PanoWorldPointType';
import { PositionType } from '@/app/state/records/PositionType';
import { lineDetectionFormatter } from '@/app/state/rules/lineDetection';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import Alert from '@/sylvo/components/alert/Alert.component';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { CalibrationNextButton } from './CalibrationNextButton';
import {
  baseQueue,
  type CornerQueue,
  findInaccurateCorners,
  pointsOfSensor,
  titleOfCorner,
} from './cornerQueue';
import { PlottingTutorial, usePlottingTutorial } from './PlottingTutorial';
import { PointPlottingTitle } from './PointPlottingTitle';
import { Calibrator, type CalibratorHandle } from './plotter/Calibrator';
import { SetupContext, SetupStepType } from './SetupContext';
import { useStepTime } from './useStepTime';

/**
 * How long a corner has to be on screen before Next is accepted, in milliseconds.
 */
const GLANCE_MS = 500;

function Screen({
  navigation,
}: ScreenProps<typeof InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_KIVO>) {
  const dispatch = useAppDispatch();
  const goOn = useGoOn();
  // A notification may have opened another screen above.
  const isFocused = useIsFocused();
  const installationId = useAppSelector(getCurrentInstallationId);
  const step: JourneyStepProps = {
    op: Op.CalibrateKivo,
    navigateNext: InstallationInstallRoutes.INSTALL_CAMERA_CALIBRATION_IN_PROGRESS,
    navigationParams: { installationId },
    needsJourneyValidation: false,
  };

  const calibrator = useRef<CalibratorHandle>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  // Trails activeIndex: it catches up after the glance time, and while the two differ Next does
  // nothing.
  const [seenIndex, setSeenIndex] = useState(0);
  const [cornersToReview, setCornersToReview] = useState<CornerQueueItem[]>([]);
  const [isReviewOffered, setIsReviewOffered] = useState(false);
  // With 4 fixed corners and 2 to review, indexes 0 to 3 are the first pass and 4 and 5 the
  // review. An index of baseQueue.length or more therefore means that a review is under way.
  const queue: CornerQueue = [...baseQueue, ...cornersToReview];
  const tutorial = usePlottingTutorial();

  function goBack() {
    // Has to come before the index changes, while the marker still belongs to the corner on
    // screen.
    calibrator.current?.saveCurrentMarkerPosition();
    if (activeIndex === 0) return navigation.goBack();
    // From index 5 this leads to 4, still in the review. From 4 it leads to 3, and with the review
    // emptied the next press of Next looks for inaccurate corners again.
    setActiveIndex(activeIndex - 1);
    // Before the first corner under review, the review is over.
    if (activeIndex === baseQueue.length) setCornersToReview([]);
  }

  function next() {
    // A second tap must not pass by a corner unseen.
    if (isReviewOffered || seenIndex !== activeIndex) return;
    // Besides keeping the place for a later return, this lets the results read below include the
    // corner on screen.
    calibrator.current?.saveCurrentMarkerPosition();
    if (activeIndex < queue.length - 1) return setActiveIndex(activeIndex + 1);

    const inaccurateCorners = findInaccurateCorners(calibrator.current?.results() ?? []);
    // Must be asked before the inaccurate corners are: at the end of a review, corners that are
    // still inaccurate are counted in the log but not offered again, or the user could be held in
    // a loop.
    if (cornersToReview.length > 0) {
      logEvent(Func.Submitted, Op.CalibrationInaccuratePoints, {
        totalPlottedCount: queue.length,
        remainingInaccuratePointsCount: inaccurateCorners.length,
      });
      SetupContext.end(SetupStepType.CalibrateKivo_FixInaccuratePoints);
      finish();
    } else if (inaccurateCorners.length > 0) {
      offerReview(inaccurateCorners);
    } else {
      finish();
    }
  }

  // The corners join the queue at once, but the index stays on the last fixed corner until the
  // user chooses. In the meantime isReviewOffered blocks Next.
  function offerReview(corners: CornerQueueItem[]) {
    setCornersToReview(corners);
    setIsReviewOffered(true);
    logEvent(Func.Displayed, Op.CalibrationInaccuratePoints, {
      points: `[${corners.map(({ pointType }) => PanoWorldPointLabel[pointType]).join()}]`,
      pointsCount: corners.length,
    });
    // This step is ended by skipReview, or by next when the review is submitted.
    SetupContext.begin(SetupStepType.CalibrateKivo_FixInaccuratePoints);
  }

  // The index is that of the last fixed corner here, so one more is the first corner to review,
  // for example from 3 to 4.
  function review() {
    setIsReviewOffered(false);
    logEvent(Func.Dismissed, Op.CalibrationInaccuratePoints);
    setActiveIndex(activeIndex + 1);
  }

  function skipReview() {
    setIsReviewOffered(false);
    logEvent(Func.Skipped, Op.CalibrationInaccuratePoints);
    SetupContext.end(SetupStepType.CalibrateKivo_FixInaccuratePoints);
    finish();
  }

  // The points of both sensors are dispatched before goOn, so that they are in the store when the
  // next screen opens. Corners that were left inaccurate are sent along with the others.
  function finish() {
    const results = calibrator.current?.results() ?? [];
    for (const sensor of [PositionType.Left2Sensor, PositionType.Right2Sensor] as const) {
      dispatch(setSensorImagePoints(sensor, pointsOfSensor(results, sensor)));
    }
    logEvent(Func.Changed, Op.LineDetectionPoints, lineDetectionFormatter(results));
    goOn(step);
  }

  // Moving either way makes the indexes differ and starts the wait; once they agree the delay is
  // null and no timer is needed.
  useTimeout(() => setSeenIndex(activeIndex), seenIndex === activeIndex ? null : GLANCE_MS);
  useStepTime(SetupStepType.CalibrateKivo);
  // The callback is a new function on each render, so the effect runs again after each render in
  // focus. The header's buttons need this: goBack and next close over the index and the queue, and
  // older copies would act on a past corner.
  useFocusEffect(() => {
    const title = titleOfCorner(queue[activeIndex] ?? queue[0]);
    navigation.setOptions(
      headerOf({ ...title, onHelpPress: tutorial.open, onBackPress: goBack, onNextPress: next }),
    );
  });

  // The alert and the tutorial also require focus, because a modal would lie over a screen opened
  // above this one. Their own state is left alone, so they reappear when focus returns.
  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <View testID="calibrate-kivo" style={styles.screen}>
        <Calibrator ref={calibrator} queue={queue} activeIndex={activeIndex} />
      </View>
      <Alert
        isOpen={isReviewOffered && isFocused}
        text={OstrelI18n.t('calibration.pointPlotting.inaccuratePointsAlert.text', {
          inaccuratePointCount: cornersToReview.length,
        })}
        actions={[
          {
            text: OstrelI18n.t('calibration.pointPlotting.inaccuratePointsAlert.reviewCornersButton'),
            buttonType: 'primary',
            onPress: review,
          },
          {
            text: OstrelI18n.t('calibration.pointPlotting.inaccuratePointsAlert.continueWithoutReviewButton'),
            buttonType: 'secondary',
            onPress: skipReview,
          },
        ]}
      />
      <PlottingTutorial isOpen={tutorial.isOpen && isFocused} onDismiss={tutorial.dismiss} />
    </JourneyComponentValidator>
  );
}

/** Where the user places the corners of the pitch on what the camera sees. */
export const CalibrateKivo = withNavigationEvents(Screen);
CalibrateKivo.orientationPreference = OrientationPreference.Portrait;

/**
 * Has to stay a function, since headerOf is a constant declared further down and cannot be read
 * while the module is still loading. The back swipe is off, so dragging a pin sideways cannot
 * close the screen.
 */
export const CalibrateKivoOptions = () => ({
  ...CreateTabbedInstallationHeader(),
  // Until the screen is there to say what they do.
  ...headerOf({
    ...titleOfCorner(baseQueue[0]),
    onHelpPress: () => {},
    onBackPress: () => {},
    onNextPress: () => {},
  }),
  gestureEnabled: false,
  gestureResponseDistance: -1,
});

type HeaderProps = ComponentProps<typeof PointPlottingTitle> & {
  onBackPress: () => void;
  onNextPress: () => void;
};

/**
 * What remains after taking out the two button handlers, including onHelpPress, goes to the title.
 * The first options and the later updates both pass through here, so the header keeps its shape
 * when the real handlers arrive.
 */
const headerOf = ({ onBackPress, onNextPress, ...title }: HeaderProps) => ({
  headerTitle: () => <PointPlottingTitle {...title} />,
  headerLeft: () => <TabbedBackButton envOverride="dark" onBackPress={onBackPress} />,
  headerRight: () => <CalibrationNextButton envOverride="dark" onNextPress={onNextPress} />,
});

const styles = StyleSheet.create({
  screen: { flex: 1, width: '100%', backgroundColor: ColorsDark.bgLevel0 },
});
