/*
 * Picks the drawing for a sport by its key and draws it in the wanted colour. The keys sit in one
 * fixed table, and whatever isn't found there ends at IconOtherSport, so a caller gets an icon for
 * any text, null or nothing at all.
 */
import type { IconAttributes } from '@/sylvo/components/icons/createIcon';
import { IconAustralianFootball } from './IconAustralianFootball';
import { IconBaseball } from './IconBaseball';
import { IconBasketball } from './IconBasketball';
import { IconCheer } from './IconCheer';
import { IconCricket } from './IconCricket';
import { IconDance } from './IconDance';
import { IconFieldHockey } from './IconFieldHockey';
import { IconFootball } from './IconFootball';
import { IconGolf } from './IconGolf';
import { IconGymnastics } from './IconGymnastics';
import { IconIceHockey } from './IconIceHockey';
import { IconLacrosse } from './IconLacrosse';
import { IconNetball } from './IconNetball';
import { IconOtherSport } from './IconOtherSport';
import { IconRugby } from './IconRugby';
import { IconSoccer } from './IconSoccer';
import { IconSoftball } from './IconSoftball';
import { IconSwimming } from './IconSwimming';
import { IconTennis } from './IconTennis';
import { IconTrackAndField } from './IconTrackAndField';
import { IconVolleyball } from './IconVolleyball';
import { IconWaterPolo } from './IconWaterPolo';
import { IconWrestling } from './IconWrestling';

/**
 * A Map finds only what was put into it, while a plain object would also answer to inherited names
 * such as 'constructor'. Keys are lower case without spaces. The pennant has no entry, since it is
 * the fallback.
 */
const icons = new Map([
  ['australianfootball', IconAustralianFootball],
  ['baseball', IconBaseball],
  ['basketball', IconBasketball],
  ['cheer', IconCheer],
  ['cricket', IconCricket],
  ['dance', IconDance],
  ['fieldhockey', IconFieldHockey],
  ['football', IconFootball],
  ['golf', IconGolf],
  ['gymnastics', IconGymnastics],
  ['icehockey', IconIceHockey],
  ['lacrosse', IconLacrosse],
  ['netball', IconNetball],
  ['rugby', IconRugby],
  ['soccer', IconSoccer],
  ['softball', IconSoftball],
  ['swimming', IconSwimming],
  ['tennis', IconTennis],
  ['trackandfield', IconTrackAndField],
  ['volleyball', IconVolleyball],
  ['waterpolo', IconWaterPolo],
  ['wrestling', IconWrestling],
]);

type SportIconProps = {
  /** One of the keys above, to the letter. Every other text gets the pennant. */
  sportName?: string | null;
  /**
   * Borrowed from the icons' own attributes, so it accepts just what they accept.
   */
  color?: IconAttributes['color'];
};

export default function SportIcon({ sportName, color = 'default' }: SportIconProps) {
  // A missing name becomes 'othersport', which the table doesn't hold either, so it ends at the
  // pennant like an unknown one.
  const SportDrawing = icons.get(sportName ?? 'othersport') ?? IconOtherSport;
  return <SportDrawing color={color} />;
}
