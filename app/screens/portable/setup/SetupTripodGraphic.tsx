/*
 * Draws a still picture from plain vector shapes in a fixed space of 330 by 405 units, which
 * scales to the size of its container.
 */
import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';
import { ColorsDark } from '@/sylvo/components/colors/palettes';

const white = ColorsDark.baseWhite;
const amber = '#ffb000';
const yellow = '#ffdd00';

/**
 * Spread into the stroked paths first, so that an attribute written after it, such as another
 * stroke or width, wins.
 */
const lines = { stroke: white, strokeWidth: 4, strokeLinecap: 'round', fill: 'none' } as const;

/** The camera on its raised mast, held by ropes, and beside it the foot of the tripod with its sandbag. */
export function SetupTripodGraphic(props: SvgProps) {
  // Later shapes paint over earlier ones. The two circles on the camera have the page's background
  // colour and so look like holes; on another background they would show. The caller's props come
  // last and can replace the size or the viewBox.
  return (
    <Svg viewBox="0 0 330 405" width="100%" height="100%" {...props}>
      <Path d="M100 62L14 384M100 62L196 384M100 62L62 384" {...lines} stroke={amber} strokeWidth={2.5} />
      <Rect x={97} y={58} width={6} height={74} fill={white} />
      <Rect x={95.5} y={132} width={9} height={66} fill={white} />
      <Rect x={94} y={198} width={12} height={62} fill={white} />
      <Rect x={92} y={260} width={16} height={62} fill={white} />
      <Path d="M100 308L72 384M100 308L128 384M86 346H114" {...lines} />
      <Rect x={68} y={18} width={64} height={42} rx={14} fill={white} />
      <Circle cx={86} cy={39} r={9} fill={ColorsDark.bgLevel1} />
      <Circle cx={114} cy={39} r={9} fill={ColorsDark.bgLevel1} />

      <Rect x={255} y={196} width={16} height={92} rx={2} fill={white} />
      <Path d="M263 236L222 380M263 236L304 380" {...lines} strokeWidth={8} />
      <Path d="M249 286L244 318M277 286L282 318" {...lines} />
      <Path d="M234 316H292C298 334 296 352 288 356H238C230 352 228 334 234 316Z" fill={yellow} />
    </Svg>
  );
}
