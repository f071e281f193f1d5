/*
 * Shows a silent, looping film in a modal and remembers that the user has seen it.
 * usePlottingTutorial holds the open state and the actions, and the component only draws what it
 * is given, so a screen has to pass the hook's isOpen and dismiss on to it. The film plays only
 * while the modal is open and the view is active.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { setViewedCalibrationInstructions } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { hasViewedCalibrationInstructions } from '@/app/state/selectors/onboarding';
import plottingInstructions from '@/assets/plotting_instructions.mp4';
import { Video } from '@/platform/video';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { AlertModal } from './AlertModal';

/** As wide as the card. */
const FILM_HEIGHT = 480;
/** On small phones the film gives way to what stands below it. */
const ROOM_FOR_WORDS = 300;

type PlottingTutorialProps = { isOpen: boolean; onDismiss: () => void };

/** Shows how a pin is dragged. */
export function PlottingTutorial({ isOpen, onDismiss }: PlottingTutorialProps) {
  const { prompt, gotIt } = useI18n({
    prompt: 'calibration.pointPlotting.tutorial.prompt',
    gotIt: 'calibration.pointPlotting.tutorial.primaryAction',
  });
  // In the background the phone stops the film, and doesn't go on with it afterwards.
  const isViewActive = useIsViewActive();
  const { height, fontScale } = useWindowDimensions();
  // Larger text takes more room, so the share for words grows with fontScale. A height of 667 at
  // scale 1 leaves 367 for the film, which is then about 206 wide; a height of 1000 leaves 700,
  // and the film stays at 480 by 270. At 568 and scale 2 the difference is -32, which becomes 0
  // because a height can't be negative.
  const room = Math.max(0, height - ROOM_FOR_WORDS * fontScale);
  return (
    <AlertModal isOpen={isOpen} text={prompt} buttonText={gotIt} onDismiss={onDismiss}>
      <View style={styles.screen}>
        <Video
          address={plottingInstructions}
          isPlaying={isOpen && isViewActive}
          isLooping
          volume={0}
          style={{ height: Math.min(FILM_HEIGHT, room), aspectRatio: 0.5625 }}
        />
      </View>
    </AlertModal>
  );
}

/** Opens by itself until it has been seen once. */
export function usePlottingTutorial() {
  const dispatch = useAppDispatch();
  const wasSeen = useAppSelector(hasViewedCalibrationInstructions);
  // The stored mark counts only for the first render; when it changes later, an open tutorial
  // isn't closed by it.
  const [isOpen, setIsOpen] = useState(!wasSeen);
  return {
    isOpen,
    // Works whether or not the tutorial has been seen, for a user who asks for help.
    open() {
      setIsOpen(true);
      logEvent(Func.Clicked, Op.CalibrationHelp);
    },
    // Closing is what counts as having seen it, so a screen left with the tutorial open shows it
    // again next time.
    dismiss() {
      setIsOpen(false);
      dispatch(setViewedCalibrationInstructions());
      logEvent(Func.Dismissed, Op.CalibrationHelp);
    },
  };
}

const styles = StyleSheet.create({
  screen: { alignItems: 'center', backgroundColor: ColorsDark.bgLevel0 },
});
