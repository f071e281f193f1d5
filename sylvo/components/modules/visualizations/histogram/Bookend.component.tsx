/*
 * Draws the frame at one end of the histogram row, and a shadow over the bars when the row goes on
 * past it.
 */
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { useColors } from '@/sylvo/components/theme/theme';
import OverflowShadow from './OverflowShadow.component';

type BookendProps = {
  side: 'left' | 'right';
  /** The row goes on past this side. */
  isMoreBeyond: boolean;
};

const WIDTH = 12;
/**
 * A line down the side, 1 wide, with a stroke of 5 along the top. The dash adds another 3 after a
 * gap of 4.
 */
const edge = 'M0 0H5V1H1V79H0Z';
const trailingDash = 'M9 0H12V1H9Z';

/**
 * Touches pass through to the bars underneath. The shadow's direction is left for both sides,
 * because the mirroring turns it round as well.
 */
export default function Bookend({ side, isMoreBeyond }: BookendProps) {
  const { bgLevel2Accent } = useColors();
  return (
    <View pointerEvents="none" style={[styles.bookend, side === 'left' ? styles.left : styles.right]}>
      {isMoreBeyond && <OverflowShadow direction="left" width={WIDTH} height={78} style={styles.shadow} />}
      <Svg width={WIDTH} height={79} viewBox="0 0 12 79">
        <Path fillRule="evenodd" d={isMoreBeyond ? edge + trailingDash : edge} fill={bgLevel2Accent} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  bookend: { position: 'absolute', top: 0 },
  left: { left: 0 },
  // Drawn as the left one, and mirrored.
  right: { right: 0, transform: [{ scaleX: -1 }] },
  shadow: { position: 'absolute', top: 0, left: 0 },
});
