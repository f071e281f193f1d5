/*
 * Maps the routes of the recording forms, and of the screens opened from them, to their components
 * and header options. Each entry is a function, so a component and its options are handed out only
 * when the entry is called. The routes come from three groups, and a screen is reached through the
 * exact key used here, so moving a route to another group means changing its entry as well.
 */
import type { ScreenRegistrations } from '@/app/components/screen/ScreenRegistration';
import { ModalRoutes, RecordingDataRoutes, SlideFromRightModalRoutes } from '@/app/state/navigation/routes';
import { AdjustCameraAngleScreen, AdjustRecordingAnglesScreenOptions } from './form/AdjustCameraAngleScreen';
import { EditRecording, EditRecordingOptions } from './form/EditRecording';
import { InstallationSelector, InstallationSelectorOptions } from './form/InstallationSelector';
import { NewRecording, NewRecordingOptions } from './form/NewRecording';
import { OpponentOptions, OpponentSelector } from './form/OpponentSelector';
import { SchoolOptionsList, SchoolOptionsListOptions } from './form/SchoolOptionsList';
import { GoogleSignInWebView } from './livestream/GoogleSignInWebView';
import { LivestreamSelector, LivestreamSelectorOptions } from './livestream/LivestreamSelector';
import { ModalInfoView, ModalInfoViewOptions } from './livestream/ModalInfoView';

/** The recording forms and what they open: choosers, angles, livestream accounts. */
export const RecordingScreens = (): ScreenRegistrations => ({
  [ModalRoutes.NEW_RECORDING]: () => ({ component: NewRecording, options: NewRecordingOptions }),
  // Creating and editing are separate screens on separate routes, although both lead to the same
  // choosers.
  [SlideFromRightModalRoutes.EDIT_RECORDING]: () => ({
    component: EditRecording,
    options: EditRecordingOptions,
  }),
  [ModalRoutes.SCHOOL_OPTIONS]: () => ({ component: SchoolOptionsList, options: SchoolOptionsListOptions }),
  [RecordingDataRoutes.OPPONENT_SELECTOR]: () => ({ component: OpponentSelector, options: OpponentOptions }),
  [RecordingDataRoutes.INSTALLATION_SELECTOR]: () => ({
    component: InstallationSelector,
    options: InstallationSelectorOptions,
  }),
  [SlideFromRightModalRoutes.ADJUST_RECORDING_ANGLES]: () => ({
    component: AdjustCameraAngleScreen,
    options: AdjustRecordingAnglesScreenOptions,
  }),
  // Serves both forms. The screen finds out from the state which of them is open, so it needs no
  // second entry.
  [RecordingDataRoutes.LIVESTREAM_SELECTOR]: () => ({
    component: LivestreamSelector,
    options: LivestreamSelectorOptions,
  }),
  // Takes its text and its button from the parameters of whoever opens it, and works without them
  // too.
  [ModalRoutes.LIVESTREAMING_INFO]: () => ({ component: ModalInfoView, options: ModalInfoViewOptions }),
  // Has fixed options instead of a function, since hiding the header depends on nothing.
  [ModalRoutes.GOOGLE_SIGNIN_WEBVIEW]: () => ({
    component: GoogleSignInWebView,
    options: { headerShown: false },
  }),
});
