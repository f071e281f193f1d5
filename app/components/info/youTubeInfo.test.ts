/*
 * Checks the params that the info screens are opened with: the joined sentences, the choice of
 * help link and note, and the order of steps behind the bottom button. The sentences are compared
 * with the app's own texts, so a change of wording there has to be made here too.
 */
import { NavigationService } from '@/app/state/navigation/NavigationService';
import { LiveStreamPlatforms } from '@/app/state/records/LivestreamAccount';
import {
  VEYRA_SETUP_YOUTUBE_LIVE_STREAM_INDOOR_URL,
  VEYRA_SETUP_YOUTUBE_LIVE_STREAM_OUTDOOR_URL,
} from '@/app/state/tables/constants';
import {
  getNavParamsForLinkAccountNextSteps,
  getNavParamsForYouTubeAccountSetup,
  getNavParamsForYouTubeGeneralIssue,
  getNavParamsForYouTubeSetupIssue,
  getPropsForYouTubeSetupIssue,
} from './youTubeInfo';

const account = { id: 'tigers', name: 'Tigers', platform: LiveStreamPlatforms.YouTube, schoolId: 'central' };

test('the texts are put together', () => {
  // The sentence is pieced together from several translations around a literal "+", so this
  // catches a space or line break lost at a joint.
  expect(getNavParamsForLinkAccountNextSteps().description).toBe(
    'Toggle livestreaming on or off for any upcoming game.\n\nYou can also set up livestreaming for any new recording you add with the "+" button.',
  );
  expect(getNavParamsForYouTubeSetupIssue(account).description).toBe(
    'There is an issue with your Tigers YouTube account. Follow the steps below to resolve the issue.',
  );
  expect(getNavParamsForYouTubeGeneralIssue(account).description).toMatch(
    /^There is an issue with your Tigers YouTube account\. Go to /,
  );
});

test('the help fits the kind of camera, and the note on games shows only where it is asked for', () => {
  expect(getNavParamsForYouTubeAccountSetup(undefined, true)).toMatchObject({
    learnMoreLink: VEYRA_SETUP_YOUTUBE_LIVE_STREAM_OUTDOOR_URL,
    extraInfoDescription: expect.stringContaining('Only approved games'),
  });
  // With `isOutdoor` left out, the indoor help is linked.
  expect(getNavParamsForYouTubeSetupIssue(account).learnMoreLink).toBe(
    VEYRA_SETUP_YOUTUBE_LIVE_STREAM_INDOOR_URL,
  );
  // The key itself must be missing, as `toHaveProperty` also accepts one whose value is undefined.
  expect(getNavParamsForYouTubeSetupIssue(account)).not.toHaveProperty('extraInfoDescription');
  expect(getPropsForYouTubeSetupIssue(account)).toHaveProperty('extraInfoDescription');
});

test('the screen closes before the sign-in opens', () => {
  const steps: string[] = [];
  // Replaced to record its place in the order, without any real navigation.
  jest.spyOn(NavigationService, 'back').mockImplementation(() => steps.push('back'));

  // If there were no handler, `?.` would skip the call and the comparison below would fail on an
  // empty list.
  getNavParamsForYouTubeAccountSetup(() => steps.push('sign in')).onBottomButtonPress?.();

  expect(steps).toEqual(['back', 'sign in']);
});
