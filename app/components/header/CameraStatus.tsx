/*
 * Shows a camera's state as a coloured dot with a text, or as a spinner while its data is being
 * reloaded. The selectors supply the installation, whether it is lost and whether it is loading;
 * useIsChecking stretches the loading flag so that a quick reload does not just flash by. A lost
 * camera outranks its last report, and statusOf translates that report into colour and text.
 * Nothing is drawn until the installation is initialized.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useI18n } from '@/app/i18n/useI18n';
import { BasicStatus } from '@/app/state/records/DeviceStatus';
import { getCurrentInstallationId } from '@/app/state/selectors/currentInstallation';
import {
  getInstallation,
  getInstallationLoading,
  installationIsInitialized,
  isInstallationLost,
} from '@/app/state/selectors/installations';
import Colors from '@/sylvo/components/colors/Colors';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import type { Environment } from '@/sylvo/components/theme/theme';

type CameraStatusProps = {
  /** Absent: the current installation. */
  installationId?: string;
  /**
   * Absent: the colours for a light background.
   */
  environment?: Environment;
};

/**
 * Counted from the start of a reload, not from its end.
 */
const MIN_CHECKING_MS = 1000;

/** Tells in the header whether the camera is well. */
export function CameraStatus({ installationId, environment }: CameraStatusProps) {
  const currentId = useAppSelector(getCurrentInstallationId);
  const id = installationId ?? currentId;
  const isInitialized = useAppSelector(state => installationIsInitialized(state, id));
  const installation = useAppSelector(state => getInstallation(state, id));
  const isLost = useAppSelector(state => installation && isInstallationLost(state, installation));
  const isChecking = useIsChecking(useAppSelector(state => getInstallationLoading(state, id)));
  const texts = useI18n({
    checking: 'cameraStatus.sections.networkConnection.blocks.header-status.checkingCameraStatus',
    connected: 'cameraStatus.sections.networkConnection.blocks.header-status.cameraConnected',
    errors: 'cameraStatus.sections.networkConnection.blocks.header-status.cameraErrors',
    undetected: 'cameraStatus.sections.networkConnection.blocks.header-status.noCameraDetected',
    offline: 'cameraStatus.sections.networkConnection.blocks.header-status.cameraOffline',
  });
  // Stands below the hooks, because React needs the same hooks in the same order at each render.
  if (!isInitialized) return null;

  const colors = environment === 'dark' ? darkColors : lightColors;
  // A lost camera may still have a good last report. Green from four minutes ago has to read as
  // offline, so isLost is asked first.
  const status = isLost ? OFFLINE : statusOf(installation?.latestStatus?.basicStatus);
  return (
    <View style={styles.row}>
      {isChecking ? (
        <ActivityIndicator size="small" color={colors.indicator} style={styles.indicator} />
      ) : (
        <View style={[styles.dot, { backgroundColor: status.color }]} />
      )}
      <Text style={[styles.text, { color: colors.text }]}>
        {texts[isChecking ? 'checking' : status.text]}
      </Text>
    </View>
  );
}

/** True from the start of a reload to its end, and long enough to be read. */
function useIsChecking(isLoading: boolean): boolean {
  // Starts with the first value of isLoading, so the effect's first run finds no change and
  // returns.
  const wasLoading = useRef(isLoading);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Both flags start as true, which means there is nothing to show. When a reload that began
  // earlier ends, isLoaded is set to the true it already has.
  const [isLoaded, setIsLoaded] = useState(true);
  const [wasReadable, setWasReadable] = useState(true);

  useEffect(() => {
    // A reload that was under way before this title came is left to end unseen.
    if (isLoading === wasLoading.current) return;
    wasLoading.current = isLoading;
    setIsLoaded(!isLoading);
    if (!isLoading) return;
    // Without this, the timer of an earlier reload would cut the next one short: if the second
    // begins at 600 ms, the old timer would end its minimum after 400 ms.
    clearTimeout(timer.current);
    setWasReadable(false);
    timer.current = setTimeout(() => setWasReadable(true), MIN_CHECKING_MS);
  }, [isLoading]);
  // An effect of its own, so that it clears the timer on unmounting alone. As a cleanup of the
  // effect above it would also run when loading ends, and after a short reload wasReadable would
  // stay false and the spinner would not stop.
  useEffect(() => () => clearTimeout(timer.current), []);

  // Both have to be true before the spinner goes. A reload of 200 ms is loaded at 200 but readable
  // at 1000; one of 3000 ms is readable at 1000 but loaded at 3000.
  return !(isLoaded && wasReadable);
}

/**
 * as const keeps the text a literal, so that it can serve as a key of texts. The same holds for
 * the results of statusOf.
 */
const OFFLINE = { color: Colors.utilityCritical, text: 'offline' } as const;

/**
 * A warning differs from a good report in colour alone, as both read “connected”. A missing or
 * unknown status ends in the default and reads as undetected.
 */
function statusOf(basicStatus: BasicStatus | null | undefined) {
  switch (basicStatus) {
    case BasicStatus.Green:
      return { color: Colors.utilityConfirmation, text: 'connected' } as const;
    case BasicStatus.Yellow:
      return { color: Colors.utilityWarning, text: 'connected' } as const;
    case BasicStatus.Red:
      return { color: Colors.utilityCritical, text: 'errors' } as const;
    default:
      return { color: Colors.utilityCritical, text: 'undetected' } as const;
  }
}

const darkColors = { indicator: Colors.deContentNonessential, text: Colors.deContentSubtle };
const lightColors = { indicator: Colors.leContentNonessential, text: Colors.leContentSubtle };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  indicator: { width: SylvoSpace.half, height: SylvoSpace.half, marginRight: SylvoSpace.one },
  dot: {
    width: SylvoSpace.half,
    height: SylvoSpace.half,
    marginRight: SylvoSpace.half,
    borderRadius: SylvoSpace.quarter,
  },
  text: { flexShrink: 1, fontSize: 14, fontWeight: fontWeight.bold, textAlign: 'center' },
});
