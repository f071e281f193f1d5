import { type ComponentType, createContext, useContext } from 'react';
import { launchArguments } from '@/platform/launchArguments';

export type LaunchContext = {
  /** An automated test started the app. */
  isAutomatedRun: boolean;
  /** A boolean launch argument; one that wasn't given is false. */
  isSet(name: string): boolean;
};

const Context = createContext<LaunchContext>(launchArguments);

export const useLaunchContext = () => useContext(Context);

/** Gives a root component the arguments that the app was launched with. */
export function withLaunchContext(Root: ComponentType): ComponentType {
  return function LaunchedRoot() {
    return (
      <Context.Provider value={launchArguments}>
        <Root />
      </Context.Provider>
    );
  };
}
