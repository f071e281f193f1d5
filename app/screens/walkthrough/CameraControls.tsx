import { useI18n } from '@/app/i18n/useI18n';
import { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import cameraControlsHero from '@/assets/camera-controls-hero.png';
import { InformationPage } from './InformationPage';
import { NewFeatureBadge } from './NewFeatureBadge';
import { PagePicture } from './PagePicture';
import { Pager } from './Pager';
import { useFinishWalkthrough } from './useFinishWalkthrough';

export function CameraControls() {
  const texts = useI18n({ isNew: 'initialization.walkthrough.cameraControls.new' });
  return (
    <Pager onComplete={useFinishWalkthrough(WalkthroughKey.CameraControls)}>
      <InformationPage
        key="cameraControls"
        picture={
          <>
            <PagePicture source={cameraControlsHero} />
            <NewFeatureBadge text={texts.isNew} />
          </>
        }
        titleKey="initialization.walkthrough.cameraControls.adjustTeamsRecorded"
        paragraphKeys={['initialization.walkthrough.cameraControls.selectYourTeams']}
        buttonKey="initialization.walkthrough.cameraControls.gotIt"
      />
    </Pager>
  );
}
