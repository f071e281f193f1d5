import { launchArguments } from '@/platform/launchArguments';

const channel = 'ostrel-veyra:connection-flow';

/** The names of the connection flows in debug lines, by their numbers. */
export const ConnectionFlowLabel = { 0: 'none', 1: 'local', 2: 'cloud' } as const;

/**
 * Shows which way the app reaches a camera. Prints only in development, when the app is launched with the
 * channel's name as an argument (in the browser: `?ostrel-veyra:connection-flow`).
 */
export const ConnectionFlowDebugger = {
  debug(message: string, ...values: unknown[]) {
    if (__DEV__ && launchArguments.isSet(channel)) console.debug(`${channel} ${message}`, ...values);
  },

  trace(serviceKey: string, flow: keyof typeof ConnectionFlowLabel, method: string, url: string) {
    this.debug(`flow:${ConnectionFlowLabel[flow]}:service:${serviceKey} calling:\n\t - ${method} ${url}`);
  },
};
