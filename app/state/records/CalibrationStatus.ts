/** A portable camera's calibration, as its status reports it. */
export enum CalibrationStatus {
  Unknown = 0,
  Running = 1,
  NotStarted = 2,
  Started = 3,
  Finished = 4,
  Failed = 5,
}

/** The camera's calibration reply may carry a text instead of the number. */
export const CalibrationStatusMap: Readonly<Record<string, CalibrationStatus>> = {
  UNKNOWN: CalibrationStatus.Unknown,
  RUNNING: CalibrationStatus.Running,
  NOT_STARTED: CalibrationStatus.NotStarted,
  STARTED: CalibrationStatus.Started,
  FINISHED: CalibrationStatus.Finished,
  FAILED: CalibrationStatus.Failed,
};
