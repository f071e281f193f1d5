/** The tabs of a portable camera's home, from left to right, and what they can be opened with. */
export type HomeTabs = {
  Recordings: { scrollToPublishEventId?: string | null } | undefined;
  Record: { scrollToPublishEventId?: string | null } | undefined;
  CameraStatus: undefined;
};

export const homeTabNames = ['Recordings', 'Record', 'CameraStatus'] as const satisfies (keyof HomeTabs)[];
