/*
 * Hands the initials on as the text of an avatar of type `user`.
 */
import Avatar, { type AvatarAttributes } from './Avatar.component';

type AvatarUserProps = AvatarAttributes & { initials?: string };

export default function AvatarUser({ initials, ...others }: AvatarUserProps) {
  return <Avatar type="user" text={initials} {...others} />;
}
