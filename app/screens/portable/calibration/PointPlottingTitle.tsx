/*
 * Puts the name of the wanted corner, the progress and a help button into one dark-themed row. It
 * keeps no state: corner and step numbers come from the parent, and a press on help goes back to
 * it.
 */
import { StyleSheet, View } from 'react-native';
import { useSpokenChanges } from '@/app/components/hooks/useSpoken';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import Button from '@/sylvo/components/button/Button.component';
import { IconHelp } from '@/sylvo/components/icons/application/IconHelp';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

type PointPlottingTitleProps = {
  /**
   * The value is also the last part of a translation key, so a further corner needs a text of its
   * own under calibration.pointPlotting.header.
   */
  corner: 'far' | 'near';
  currentStep: number;
  totalSteps: number;
  onHelpPress: () => void;
};

/** Names the corner that is asked for. */
export function PointPlottingTitle({
  corner,
  currentStep,
  totalSteps,
  onHelpPress,
}: PointPlottingTitleProps) {
  // Step 1 of 4 at the far corner gives the text of header.far followed by (1/4). As the count is
  // part of the title, the spoken text changes even between two steps that share a corner name.
  const title = `${OstrelI18n.t(`calibration.pointPlotting.header.${corner}`)} (${currentStep}/${totalSteps})`;
  useSpokenChanges(title);
  return (
    <EnvironmentProvider envOverride="dark">
      <View style={styles.row}>
        <Text accessibilityRole="header" color="contrast" style={styles.title}>
          {title}
        </Text>
        <Button
          buttonStyle="minimal"
          buttonType="secondary"
          size="small"
          accessibilityLabel={OstrelI18n.t('labels.help')}
          icon={<IconHelp />}
          style={styles.help}
          onPress={onHelpPress}
        />
      </View>
    </EnvironmentProvider>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, fontWeight: 'bold' },
  help: { marginLeft: SylvoSpace.quarter },
});
