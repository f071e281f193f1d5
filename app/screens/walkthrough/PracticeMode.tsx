import { useI18n } from '@/app/i18n/useI18n';
import { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import practiceAnglesHero from '@/assets/practice-angles-hero.png';
import { InformationPage } from './InformationPage';
import { NewFeatureBadge } from './NewFeatureBadge';
import { PagePicture } from './PagePicture';
import { Pager } from './Pager';
import { useFinishWalkthrough } from './useFinishWalkthrough';

export function PracticeMode() {
  const texts = useI18n({ isNew: 'onboarding.practiceMode.new' });
  return (
    <Pager onComplete={useFinishWalkthrough(WalkthroughKey.PracticeMode)}>
      <InformationPage
        key="practiceMode"
        picture={
          <>
            <PagePicture source={practiceAnglesHero} />
            <NewFeatureBadge text={texts.isNew} />
          </>
        }
        titleKey="onboarding.practiceMode.startCapturing"
        paragraphKeys={[
          'onboarding.practiceMode.recordDrills',
          'onboarding.practiceMode.startRecordingToday',
        ]}
        buttonKey="onboarding.practiceMode.gotIt"
      />
    </Pager>
  );
}
