/*
 * Shows the number of people as the text of a `group` avatar and accepts no picture.
 */
import Avatar, { type AvatarAttributes } from './Avatar.component';

type AvatarGroupProps = Omit<AvatarAttributes, 'imageUrl'> & {
  /** How many people the group has. */
  groupCount?: number;
};

export default function AvatarGroup({ groupCount, ...others }: AvatarGroupProps) {
  return <Avatar type="group" text={groupCount} {...others} />;
}
