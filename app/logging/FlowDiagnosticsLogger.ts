import { random } from '@/platform/random';
import { Func } from './Func';
import { logEvent } from './logging';
import type { Op } from './Op';

/** Measures how long a flow takes and reports it as one usage event. */
export class FlowDiagnosticsLogger {
  private readonly _flowOp: Op;
  private readonly _caller: string;
  private _spanId: string | undefined;
  private _startTimeMs: number | undefined;

  constructor(flowOp: Op, caller: string) {
    this._flowOp = flowOp;
    this._caller = caller;
  }

  /** Ties the events of one run through the flow together. */
  get spanId() {
    return this._spanId;
  }

  /** Starts the measurement, anew if one is running. */
  begin() {
    this._spanId = random.randomUuid();
    this._startTimeMs = Date.now();
  }

  /** Reports the measurement. Does nothing when none is running. */
  end(result: string, details?: string) {
    if (this._startTimeMs === undefined) return;
    logEvent(Func.Measured, this._flowOp, {
      Caller: this._caller,
      Details: details,
      DurationSeconds: (Date.now() - this._startTimeMs) / 1000,
      Result: result,
      SpanId: this._spanId,
    });
    this._startTimeMs = undefined;
  }
}
