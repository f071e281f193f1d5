import type { ReactNode } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { CreateHeader, HeaderLeftType, HeaderTitleType } from '@/app/components/header/CreateHeader';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import { useI18n } from '@/app/i18n/useI18n';
import type { JourneyStepProps } from '@/app/state/navigation/JourneyStepProps';
import Button from '@/sylvo/components/button/Button.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';

type OnboardingPageProps = {
  step: JourneyStepProps;
  page: 'tripodSetup' | 'calibration' | 'upload';
  testID: string;
  /** A picture or a film. */
  media: ReactNode;
  onContinue: () => void;
};

/** One page of what the owner of a portable camera learns first. */
export function OnboardingPage({ step, page, testID, media, onContinue }: OnboardingPageProps) {
  const texts = useI18n({
    title: `onboarding.kivo.${page}.title`,
    details: `onboarding.kivo.${page}.details`,
    button: `onboarding.kivo.${page}.button`,
  });
  return (
    <JourneyComponentValidator componentJourneyProps={step}>
      <LayoutWithBottomButton
        testID={testID}
        primaryButton={<Button size="large" testID="continue-btn" text={texts.button} onPress={onContinue} />}
      >
        <View style={styles.media}>{media}</View>
        <Headline level="3" alignment="center">
          {texts.title}
        </Headline>
        <Text alignment="center" space={['oneTop', 'oneBottom']}>
          {texts.details}
        </Text>
      </LayoutWithBottomButton>
    </JourneyComponentValidator>
  );
}

export const onboardingHeader = (currentStep: number) =>
  CreateHeader({
    headerTitleConfig: { type: HeaderTitleType.PagerDots, currentStep, totalSteps: 3 },
    headerLeftConfig: { type: HeaderLeftType.BackButton },
  });

/** Gives way to the text on low screens. */
export const mediaHeight = Math.min(240, Dimensions.get('window').height / 2 - 175);

const styles = StyleSheet.create({
  media: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    marginVertical: SylvoSpace.two,
  },
});
