/*
 * Shows a coloured dot with a short text for the camera's state, taken from two selectors over the
 * store. Recording comes first and blinks; otherwise the settled calibration chooses between ready
 * and not calibrated. While that calibration is unknown, nothing is drawn.
 */
import { useState } from 'react';
import { type ColorValue, StyleSheet, Text, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useInterval } from '@/app/components/hooks/useInterval';
import { useI18n } from '@/app/i18n/useI18n';
import { CalibrationStatus } from '@/app/state/records/CalibrationStatus';
import { getSettledCalibrationStatus } from '@/app/state/selectors/calibration';
import { getIsRecordingNow } from '@/app/state/selectors/cameraRecording';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

const BLINK_MS = 1000;

/** Whether the camera records, or could. Says nothing while the camera hasn't told. */
export function DotIndicator() {
  const calibration = useAppSelector(getSettledCalibrationStatus);
  const isRecording = useAppSelector(state => getIsRecordingNow(state, getCurrentInstallation(state)));
  const { recording, ready, notCalibrated } = useI18n({
    recording: 'cameraStatus.toolbar.recording',
    ready: 'cameraStatus.toolbar.ready',
    notCalibrated: 'cameraStatus.toolbar.notCalibrated',
  });

  // Checked before the calibration, so a running recording is shown even when the calibration is
  // still unknown.
  if (isRecording) {
    return (
      <View style={styles.row}>
        <BlinkingDot color={ColorsDark.utilityConfirmation} />
        <Text style={styles.text}>{recording}</Text>
      </View>
    );
  }
  if (calibration === CalibrationStatus.Unknown) return null;
  // A status that is neither Unknown nor Finished counts as not calibrated and gets the warning
  // colour.
  const isReady = calibration === CalibrationStatus.Finished;
  return (
    <View style={styles.row}>
      <Dot color={isReady ? ColorsDark.utilityInformation : ColorsDark.utilityWarning} />
      <Text style={styles.text}>{isReady ? ready : notCalibrated}</Text>
    </View>
  );
}

/**
 * Begins unlit and changes once a second, so a full blink takes two. The unlit dot is transparent
 * instead of absent, which keeps the text beside it in place.
 */
function BlinkingDot({ color }: { color: ColorValue }) {
  const [isLit, setIsLit] = useState(false);
  // The callback uses isLit from its own render, so the interval has to run the latest one. An old
  // callback would set the same value again and the dot would stop blinking.
  useInterval(() => setIsLit(!isLit), BLINK_MS);
  return <Dot color={isLit ? color : 'transparent'} />;
}

function Dot({ color }: { color: ColorValue }) {
  return <View style={[styles.dot, { backgroundColor: color }]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: {
    width: SylvoSpace.half,
    height: SylvoSpace.half,
    marginRight: SylvoSpace.half,
    borderRadius: SylvoSpace.quarter,
  },
  text: { flex: 1, fontSize: 12, fontWeight: fontWeight.semibold, color: ColorsDark.contentDefault },
});
