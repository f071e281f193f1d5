/*
 * Draws a small, minimal button for going on, in the theme that the caller names; it keeps no
 * state and passes each press to onNextPress, so the caller decides whether going on is possible.
 */
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import Button from '@/sylvo/components/button/Button.component';
import { type Environment, EnvironmentProvider } from '@/sylvo/components/theme/theme';

type CalibrationNextButtonProps = { envOverride: Environment; onNextPress: () => void };

export function CalibrationNextButton({ envOverride, onNextPress }: CalibrationNextButtonProps) {
  return (
    <EnvironmentProvider envOverride={envOverride}>
      <Button
        buttonStyle="minimal"
        size="small"
        text={OstrelI18n.t('calibration.pointPlotting.header.nextButton')}
        onPress={onNextPress}
      />
    </EnvironmentProvider>
  );
}
