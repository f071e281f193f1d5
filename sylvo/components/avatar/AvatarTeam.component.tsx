import Avatar, { type AvatarAttributes } from './Avatar.component';

type AvatarTeamProps = AvatarAttributes & {
  /** A key of the sport icons, shown when there is no picture. */
  sport?: string | null;
};

export default function AvatarTeam(props: AvatarTeamProps) {
  return <Avatar type="team" {...props} />;
}
