/**
 * Names the walkthroughs by the keys under which each user's views are recorded.
 */
export enum WalkthroughKey {
  GettingStarted = 'getting_started',
  PracticeMode = 'practice_mode',
  CameraControls = 'camera_controls',
  LivestreamToOstrelTV = 'livestream_to_ostreltv',
}
