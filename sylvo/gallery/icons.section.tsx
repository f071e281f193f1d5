/*
 * Shows the icons by size, by colour and then all together. The last sample walks through the
 * module's exports, so a new icon appears by itself.
 */
import * as icons from '@/sylvo/components/icons';
import { Sample } from './Sample';

const colors = [
  'default',
  'contrast',
  'subtle',
  'nonessential',
  'action',
  'information',
  'confirmation',
  'warning',
  'critical',
] as const;

export function IconsSection() {
  // Every export has to be a component that renders without props, or the last sample breaks.
  return (
    <>
      <Sample label="small, medium, large" isRow>
        <icons.IconCritical size="small" />
        <icons.IconCritical />
        <icons.IconCritical size="large" />
      </Sample>
      <Sample label="colours" isRow>
        {colors.map(color => (
          <icons.IconWarning key={color} color={color} />
        ))}
      </Sample>
      <Sample label="all" isRow>
        {Object.entries(icons).map(([name, Icon]) => (
          <Icon key={name} />
        ))}
      </Sample>
    </>
  );
}
