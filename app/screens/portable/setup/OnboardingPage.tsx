import type { ReactNode } from 'react';
import { type ImageStyle, StyleSheet, View } from 'react-native';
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
  /** A picture or a film. It grows with the room that it gets. */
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

/** How a page's picture fits into the room that it gets. */
export const onboardingPicture: ImageStyle = {
  flexGrow: 1,
  flexBasis: 0,
  alignSelf: 'stretch',
  // Without "auto" the picture would be as large as its file.
  width: 'auto',
  height: 'auto',
  maxHeight: 320,
  resizeMode: 'contain',
};

const styles = StyleSheet.create({
  // Takes the height that the text leaves.
  media: {
    flexGrow: 1,
    flexBasis: 0,
    minHeight: 110,
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    marginVertical: SylvoSpace.two,
  },
});
