import type { LaunchArguments } from './launchArguments.types';
import { pageParameters } from './pageParameters';

/** The arguments the app was launched with; the page's address sets them: `?automated&skipWalkthroughs`. */
export const launchArgumentsScript = {
  names: [...pageParameters].filter(([, value]) => value !== 'false').map(([name]) => name),
};

export const launchArguments: LaunchArguments = {
  get isAutomatedRun() {
    return launchArguments.isSet('automated');
  },
  isSet: name => launchArgumentsScript.names.includes(name),
};
