/*
 * Shows the four kinds of avatar in every listed size, one row per size. Each row goes from
 * initials, a number, a picture and sports to avatars without content, so that the placeholders
 * can be compared too.
 */
import AvatarGroup from '@/sylvo/components/avatar/AvatarGroup.component';
import AvatarOrg from '@/sylvo/components/avatar/AvatarOrg.component';
import AvatarTeam from '@/sylvo/components/avatar/AvatarTeam.component';
import AvatarUser from '@/sylvo/components/avatar/AvatarUser.component';
import { Sample } from './Sample';

const sizes = ['xsmall', 'small', 'medium', 'large', 'xlarge', 'profile'] as const;
/**
 * An inline picture needs no network. The SVG has to be encoded, since a bare # in its colours
 * would start a URI fragment and cut the picture off.
 */
const picture = {
  uri: `data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2 2"><path fill="#c8102e" d="M0 0h2v2H0Z"/><path fill="#fff" d="M0 0h1v1h1v1H1V1H0Z"/></svg>',
  )}`,
};

/**
 * The same team avatar appears with a picture, with a sport, and with neither.
 */
export function AvatarSection() {
  return (
    <>
      {sizes.map(size => (
        <Sample key={size} label={`${size}: initials, number, picture, sport, placeholders`} isRow>
          <AvatarUser size={size} initials="wm" primaryColor="C8102E" secondaryColor="FFDD00" />
          <AvatarOrg size={size} initials="tsv" primaryColor="rgb(250, 250, 250)" />
          <AvatarGroup size={size} groupCount={27} />
          <AvatarTeam size={size} imageUrl={picture} />
          <AvatarTeam size={size} sport="basketball" />
          <AvatarTeam size={size} sport="soccer" primaryColor="EDB407" />
          <AvatarTeam size={size} />
          <AvatarUser size={size} />
          <AvatarOrg size={size} />
          <AvatarGroup size={size} />
        </Sample>
      ))}
    </>
  );
}
