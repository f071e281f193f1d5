/*
 * Picks the card for one camera in the list and places it in a grid cell. Kivo cameras get their
 * own card, cameras in use get the one with their status, and the rest get a card that offers to
 * install them. The press handler passes through unchanged, and each card is given the
 * installation to call it with.
 */
import { memo } from 'react';
import { CameraModelCard } from '@/app/components/CameraModelCard';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { type InstallationRecord, SetupStatus } from '@/app/state/records/InstallationRecord';
import { getInstallationDisplayName } from '@/app/state/rules/installationDisplayName';
import { isKivo, isOutdoor } from '@/app/state/rules/installationKind';
import { doesInstallationHaveSetupStatus } from '@/app/state/rules/setupStage';
import indoorCamera from '@/assets/choose-indoor.png';
import outdoorCamera from '@/assets/choose-outdoor.png';
import { GridCell } from './GridCell';
import { InstallationCard } from './InstallationCard';
import { KivoInstallationCard } from './KivoInstallationCard';

type AvailableInstallationProps = {
  installation: InstallationRecord;
  isOpening: boolean;
  onPress: (installation: InstallationRecord) => void;
};

/**
 * Skips rendering while all three props are identical to the last ones. A caller that passes a new
 * onPress function each time would lose that for the whole list.
 */
export const AvailableInstallation = memo(function AvailableInstallation(props: AvailableInstallationProps) {
  return (
    <GridCell>
      <Card {...props} />
    </GridCell>
  );
});

/** The kind of card that suits the camera. */
function Card({ installation, isOpening, onPress }: AvailableInstallationProps) {
  // Asked first, so a Kivo camera gets its own card whatever its setup status is.
  if (isKivo(installation)) {
    return <KivoInstallationCard installation={installation} isOpening={isOpening} onPress={onPress} />;
  }
  if (isInUse(installation)) {
    return <InstallationCard installation={installation} isOpening={isOpening} onPress={onPress} />;
  }
  return (
    <CameraModelCard
      imageUri={isOutdoor(installation) ? outdoorCamera : indoorCamera}
      titleText={getInstallationDisplayName(installation)}
      buttonText={OstrelI18n.t('installation.card.install')}
      buttonType="subtle"
      isBusy={isOpening}
      onPress={onPress}
      onPressParam={installation}
    />
  );
}

/**
 * Both flags must be set. A camera that is Installed but not yet Initialized doesn't count as in
 * use, and so gets the card with the install button.
 */
function isInUse(installation: InstallationRecord): boolean {
  return [SetupStatus.Installed, SetupStatus.Initialized].every(flag =>
    doesInstallationHaveSetupStatus(installation, flag),
  );
}
