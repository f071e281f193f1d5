import { FlowDiagnosticsLogger } from './FlowDiagnosticsLogger';
import type { Op } from './Op';

/** Gives every caller that asks for the same operation and name the same timer. */
export const FlowDiagnosticsFactory = {
  trackedFlows: new Map<string, FlowDiagnosticsLogger>(),

  get(op: Op, caller: string): FlowDiagnosticsLogger {
    const key = `${op}-${caller}`;
    let flow = this.trackedFlows.get(key);
    if (!flow) {
      flow = new FlowDiagnosticsLogger(op, caller);
      this.trackedFlows.set(key, flow);
    }
    return flow;
  },
};
