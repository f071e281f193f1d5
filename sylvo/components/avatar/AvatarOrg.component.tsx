/*
 * Hands the initials on as the text of an `org` avatar.
 */
import Avatar, { type AvatarAttributes } from './Avatar.component';

type AvatarOrgProps = AvatarAttributes & { initials?: string };

export default function AvatarOrg({ initials, ...others }: AvatarOrgProps) {
  return <Avatar type="org" text={initials} {...others} />;
}
