import { LaunchArguments as NativeLaunchArguments } from 'react-native-launch-arguments';
import type { LaunchArguments } from './launchArguments.types';

export const launchArguments: LaunchArguments = {
  get isAutomatedRun() {
    return launchArguments.isSet('automated');
  },
  // Read anew at each question. A missing argument gives undefined, and so false.
  isSet: name => Boolean(NativeLaunchArguments.value()[name]),
};
