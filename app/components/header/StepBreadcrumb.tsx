/*
 * Writes the user's place in a series of steps as small text in a header, always in the light
 * theme.
 */
import { View } from 'react-native';
import { HeaderStyles } from '@/app/components/screen/HeaderStyles';
import { useI18n } from '@/app/i18n/useI18n';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

type StepBreadcrumbProps = { currentStep: number; totalSteps: number };

export function StepBreadcrumb({ currentStep, totalSteps }: StepBreadcrumbProps) {
  // The two words are translated apart and the numbers set between them, so the order stays the
  // same in every language.
  const { step, of } = useI18n({ step: 'calibration.stepIterate.step', of: 'calibration.stepIterate.of' });
  return (
    <EnvironmentProvider envOverride="light">
      <View style={HeaderStyles.header}>
        <Text level="small" color="subtle" alignment="center">
          {`${step} ${currentStep} ${of} ${totalSteps}`}
        </Text>
      </View>
    </EnvironmentProvider>
  );
}
