/*
 * Picks the icon for a kind of message and hands size and colour on to it.
 */
import type { IconAttributes } from './createIcon';
import { IconConfirmation } from './utility/IconConfirmation';
import { IconCritical } from './utility/IconCritical';
import { IconInformation } from './utility/IconInformation';
import { IconWarning } from './utility/IconWarning';

/** The four kinds of message. */
export type UtilityName = 'confirmation' | 'critical' | 'information' | 'warning';

type UtilityIconProps = Pick<IconAttributes, 'size' | 'color'> & { utilityName?: UtilityName };

export default function UtilityIcon({ utilityName = 'information', size, color }: UtilityIconProps) {
  // The default above covers a missing name only. A null or a name outside the type finds no entry
  // here and gets the information icon instead of failing to render.
  const NamedIcon = icons[utilityName] ?? IconInformation;
  return <NamedIcon size={size} color={color} />;
}

const icons = {
  confirmation: IconConfirmation,
  critical: IconCritical,
  information: IconInformation,
  warning: IconWarning,
};
