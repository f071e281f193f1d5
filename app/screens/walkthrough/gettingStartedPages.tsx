import { type ImageSourcePropType, useWindowDimensions } from 'react-native';
import indoorOutdoorFront from '@/assets/indoor-outdoor-front.png';
import indoorOutdoorFrontCondensed from '@/assets/indoor-outdoor-front-condensed.png';
import livestreamToOstrelTV from '@/assets/livestream-to-ostreltv.png';
import ostrelScheduleHero from '@/assets/ostrel-schedule-hero.png';
import outdoorIndoorFront from '@/assets/outdoor-indoor-front.png';
import outdoorIndoorFrontCondensed from '@/assets/outdoor-indoor-front-condensed.png';
import recordEvents from '@/assets/record-events.png';
import { InformationPage } from './InformationPage';
import { PagePicture } from './PagePicture';

type PageProps = { onComplete?: () => void };

export function GetStarted({ onComplete }: PageProps) {
  return (
    <InformationPage
      picture={<PictureOfCameras full={indoorOutdoorFront} condensed={indoorOutdoorFrontCondensed} />}
      titleKey="onboarding.gettingStarted.title"
      titleTestID="get-started-page-title"
      paragraphKeys={['onboarding.gettingStarted.description']}
      buttonKey="onboarding.gettingStarted.button"
      buttonTestID="get-started-button"
      onComplete={onComplete}
    />
  );
}

export function RecordEveryGame({ onComplete }: PageProps) {
  return (
    <InformationPage
      picture={<PagePicture source={ostrelScheduleHero} heightByWidth={300 / 390} />}
      titleKey="onboarding.recording.future.title"
      titleTestID="schedule-page-title"
      paragraphKeys={['onboarding.recording.future.information', 'onboarding.recording.future.description']}
      buttonKey="onboarding.recording.future.button"
      buttonTestID="schedule-continue-button"
      onComplete={onComplete}
    />
  );
}

export function OnTheFly({ onComplete }: PageProps) {
  return (
    <InformationPage
      picture={<PagePicture source={recordEvents} />}
      titleKey="onboarding.recording.current.title"
      titleTestID="on-the-fly-page-title"
      paragraphKeys={['onboarding.recording.current.information', 'onboarding.recording.current.description']}
      buttonKey="onboarding.recording.current.button"
      buttonTestID="on-the-fly-continue-button"
      onComplete={onComplete}
    />
  );
}

export function LivestreamToOstrelTV({ onComplete }: PageProps) {
  return (
    <InformationPage
      picture={<PagePicture source={livestreamToOstrelTV} />}
      titleKey="onboarding.livestream.base.title"
      titleTestID="livestream-to-ostreltv-page-title"
      paragraphKeys={['onboarding.livestream.base.information', 'onboarding.livestream.base.description']}
      buttonKey="onboarding.livestream.base.button"
      buttonTestID="livestream-to-ostreltv-continue-button"
      onComplete={onComplete}
    />
  );
}

export function StartUsingVeyra({ onComplete }: PageProps) {
  return (
    <InformationPage
      picture={<PictureOfCameras full={outdoorIndoorFront} condensed={outdoorIndoorFrontCondensed} />}
      titleKey="onboarding.useVeyra.title"
      titleTestID="start-using-veyra-page-title"
      paragraphKeys={['onboarding.useVeyra.description']}
      buttonKey="onboarding.useVeyra.button"
      buttonTestID="start-using-ostrel-veyra-button"
      onComplete={onComplete}
    />
  );
}

type PictureOfCamerasProps = { full: ImageSourcePropType; condensed: ImageSourcePropType };

/** On a low screen the full picture would leave no room for the text. */
function PictureOfCameras({ full, condensed }: PictureOfCamerasProps) {
  const isLow = useWindowDimensions().height < 640;
  return isLow ? (
    <PagePicture source={condensed} heightByWidth={190 / 390} />
  ) : (
    <PagePicture source={full} heightByWidth={0.85} />
  );
}
