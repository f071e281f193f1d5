import { memo } from 'react';
import { TouchableOpacity } from 'react-native';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import asleep from '@/assets/kivo-offline.png';
import { ACTIVE_OPACITY } from '@/sylvo/components/motion/activeOpacity';
import { cardStyles, kivoFrames } from './cardStyles';
import { KivoCardHeader } from './KivoCardHeader';

/** A portable camera that the user may see but not open. A press is answered and does nothing. */
export const UnavailableKivoInstallationCard = memo(function UnavailableKivoInstallationCard({
  installation,
}: {
  installation: InstallationRecord;
}) {
  return (
    <TouchableOpacity
      testID="kivo-installation-card"
      activeOpacity={ACTIVE_OPACITY}
      focusable={false}
      style={[cardStyles.card, kivoFrames.offline]}
    >
      <KivoCardHeader installation={installation} picture={asleep} />
    </TouchableOpacity>
  );
});
