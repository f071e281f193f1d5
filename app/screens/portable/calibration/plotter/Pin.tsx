/*
 * Draws the pin as a fixed picture of 72 by 102 with a short label. The tip lies at 36 across and
 * 0 down, so whoever places the pin has to shift it by that much.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Polygon } from 'react-native-svg';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import Text from '@/sylvo/components/text/Text.component';

const yellow = ColorsLight.identityYellow;

/** An arrow whose tip marks the point. It hangs below it, so that no finger covers the point. */
export function Pin({ text = OstrelI18n.t('calibration.pointPlotting.plottingPinText') }: { text?: string }) {
  // The pale circle reaches from 30 to 102 and fills the width, so it sets the drawing's lower
  // edge.
  return (
    <View>
      <Svg width={72} height={102} viewBox="0 0 72 102" fill="none">
        <Circle cx={36} cy={66} r={36} fill={yellow} opacity={0.33} />
        <Circle cx={36} cy={66} r={26} fill={yellow} />
        <Polygon points="36,0 22,22 50,22" fill={yellow} />
      </Svg>
      <Text level="micro" color="black" alignment="center" maxFontSizeMultiplier={1.3} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

/**
 * As wide as the drawing, so centred text sits in the middle of the circles.
 */
const styles = StyleSheet.create({
  text: { position: 'absolute', top: 57, width: 72, fontWeight: 'bold' },
});
