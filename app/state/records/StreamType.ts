/** The kind of a recorded or live stream, in the numbers of the cloud and the camera. */
export enum StreamType {
  Unknown = 0,
  RawVideo = 1,
  Panoramic = 2,
  Tactical = 3,
  EdgeData = 4,
  PanoramicDebug = 5,
  TacticalDebug = 6,
  StaticCamera = 7,
  ScoreboardVideo = 8,
  GameData = 9,
  RawBallTactical = 10,
  RawHistogramData = 11,
  ExtraWideTactical = 12,
  ZoomedInPanoramic = 13,
}
