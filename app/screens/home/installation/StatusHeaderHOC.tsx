/*
 * Picks one banner out of eight for a camera and draws it. Two selectors supply what depends on
 * the whole state, chooseBanner combines this with the record's own setup flags and status codes
 * into a banner name, and that name is then the key to the look, the text and the test id. A new
 * banner therefore needs an entry in both the look table and the text table, and a place in the
 * order of the checks.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { Banner, BannerLevel, BannerType } from '@/app/components/layout/Banner';
import { useI18n } from '@/app/i18n/useI18n';
import { type InstallationRecord, SetupStatus } from '@/app/state/records/InstallationRecord';
import { doesInstallationHaveSetupStatus } from '@/app/state/rules/setupStage';
import {
  doesInstallationHaveFatalIssues,
  doesInstallationHaveNetworkSpeedIssues,
  doesInstallationHaveNonfatalIssues,
} from '@/app/state/rules/statusCodes';
import { getIsRecordingNow } from '@/app/state/selectors/cameraRecording';
import { isInstallationLost } from '@/app/state/selectors/installations';

type StatusHeaderProps = {
  installation: InstallationRecord;
  /** For the banners that lead to the camera's issues. */
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Names the most important thing about a fixed camera. */
export function StatusHeaderHOC({ installation, onPress, style }: StatusHeaderProps) {
  // Both selectors run on every render, even if the first already decides the banner, because
  // hooks can't be called conditionally.
  const isLost = useAppSelector(state => isInstallationLost(state, installation));
  const isRecording = useAppSelector(state => getIsRecordingNow(state, installation));
  const name = chooseBanner(installation, isLost, isRecording);
  // The annotation is needed: entries without leadsToIssues have no such property in their own
  // inferred types, so it couldn't be destructured from them.
  const { type, level, leadsToIssues }: BannerLook = banners[name];
  // The red and the yellow issues banner share one text and differ only in look and test id.
  const texts = useI18n({
    'camera-offline-banner': 'installationInstall.statusHeaders.cameraOffline',
    'recording-banner': 'installationInstall.statusHeaders.recording',
    'camera-errors-banner': 'installationInstall.statusHeaders.cameraErrors',
    'camera-issues-red-banner': 'installationInstall.statusHeaders.cameraIssues',
    'camera-issues-yellow-banner': 'installationInstall.statusHeaders.cameraIssues',
    'camera-awaiting-activation-banner': 'installationInstall.statusHeaders.cameraAwaitingActivation',
    'ready-for-install-banner': 'installationInstall.statusHeaders.readyForInstall',
    'camera-ready-banner': 'installationInstall.statusHeaders.cameraReady',
  });
  // Without leadsToIssues the banner gets no handler at all, so it isn't offered as a button that
  // does nothing.
  return (
    <View style={style}>
      <Banner
        testID={name}
        type={type}
        level={level}
        message={texts[name]}
        onPress={leadsToIssues ? onPress : undefined}
      />
    </View>
  );
}

type BannerLook = { type: BannerType; level: BannerLevel; leadsToIssues?: boolean };

/**
 * The table below reads these while the module loads, so they have to be declared before it.
 */
const { GREEN, NEUTRAL, RED, YELLOW } = BannerType;
const { MINOR, SEVERE } = BannerLevel;

/** By their test ids. */
const banners = {
  'camera-offline-banner': { type: RED, level: SEVERE, leadsToIssues: true },
  'recording-banner': { type: GREEN, level: MINOR },
  'camera-errors-banner': { type: RED, level: SEVERE, leadsToIssues: true },
  'camera-issues-red-banner': { type: RED, level: SEVERE, leadsToIssues: true },
  'camera-issues-yellow-banner': { type: YELLOW, level: MINOR, leadsToIssues: true },
  'camera-awaiting-activation-banner': { type: YELLOW, level: MINOR },
  'ready-for-install-banner': { type: GREEN, level: SEVERE },
  'camera-ready-banner': { type: NEUTRAL, level: MINOR },
} satisfies Record<string, BannerLook>;

/**
 * The first match wins, so the order of the checks is the order of importance. Moving a line
 * changes what users see whenever two conditions hold at once.
 */
function chooseBanner(
  installation: InstallationRecord,
  isLost: boolean,
  isRecording: boolean,
): keyof typeof banners {
  const has = (flag: SetupStatus) => doesInstallationHaveSetupStatus(installation, flag);
  const isConfigured = has(SetupStatus.CamerasConfigured);

  // Comes before recording because the last status of a silent camera may still say that it
  // records.
  if (isLost) return 'camera-offline-banner';
  if (isRecording) return 'recording-banner';
  // Recording has already hidden any codes by now. Among the codes the gravest group wins: a
  // camera with both a fatal issue and a slow network shows the errors banner.
  if (doesInstallationHaveFatalIssues(installation)) return 'camera-errors-banner';
  if (doesInstallationHaveNonfatalIssues(installation)) return 'camera-issues-red-banner';
  if (doesInstallationHaveNetworkSpeedIssues(installation)) return 'camera-issues-yellow-banner';
  // With Initialized and Installed set but not CamerasConfigured, the camera awaits activation.
  // With Initialized alone this check fails and the next one gives ready for install. Once
  // CamerasConfigured is set, neither can match.
  if (has(SetupStatus.Initialized) && has(SetupStatus.Installed) && !isConfigured) {
    return 'camera-awaiting-activation-banner';
  }
  if (!has(SetupStatus.Installed) && !isConfigured) return 'ready-for-install-banner';
  return 'camera-ready-banner';
}
