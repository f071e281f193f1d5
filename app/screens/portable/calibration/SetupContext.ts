/** What the set-up of a portable camera consists of, by the names under which it is reported. */
export enum SetupStepType {
  VerifyAngle = 'VerifyAngle',
  VerifyAngle_ImageLoad = 'VA-ImageLoad',
  VerifyAngle_LineDetection = 'VA-LineDet',
  CalibrateKivo = 'CalibrateKivo',
  CalibrateKivo_ImageLoad = 'CK-ImageLoad',
  CalibrateKivo_FixInaccuratePoints = 'CK-FixPoints',
  CalibrationInProgress = 'CalibrationInProgress',
  CalibrationFailed = 'CalibrationFailed',
  SetupKivo = 'SetupKivo',
}

type Step = { key: string; start: number; end: number };
type StepTotal = { key: string; dur: number; count: number };

const STILL_OPEN = -1;

let steps: Step[] = [];

/** Measures how long the user spends on each step of a set-up. There is one for all its screens. */
export const SetupContext = {
  /** Does nothing while a step of this key is open. */
  begin(key: string) {
    if (steps.some(step => step.key === key && step.end === STILL_OPEN)) return;
    steps.push({ key, start: Date.now(), end: STILL_OPEN });
  },

  /** A step that has ended already ends anew. */
  end(key: string) {
    const step = steps.filter(other => other.key === key).at(-1);
    if (step) step.end = Date.now();
  },

  /** The milliseconds spent on each step, without those still open. */
  cumulate(): StepTotal[] {
    const totals = new Map<string, StepTotal>();
    for (const { key, start, end } of steps) {
      if (start >= end) continue;
      const { dur, count } = totals.get(key) ?? { dur: 0, count: 0 };
      totals.set(key, { key, dur: dur + end - start, count: count + 1 });
    }
    return [...totals.values()];
  },

  reset() {
    steps = [];
  },
};
