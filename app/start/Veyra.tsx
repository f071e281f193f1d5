/*
 * Ties the root component to the context the app was launched with. Loading the module installs
 * the lookup for translated texts before anything is drawn. Each render of Root then copies the
 * launch flags into AppEnv before InnerApp renders, so that the components below read current
 * values.
 */
import { LogBox } from 'react-native';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { CrashReporting } from '@/app/logging/CrashReporting';
import { AppEnv } from '@/app/state/AppEnv';
import { setTextLookup } from '@/quorvel/components/texts/texts';
import { type LaunchContext, useLaunchContext, withLaunchContext } from '@/quorvel/LaunchContext';
import { InnerApp } from './InnerApp';

// The function is handed over without its object, so it must not rely on being called as a method.
setTextLookup(OstrelI18n.t);

function Root() {
  prepareRun(useLaunchContext());
  return <InnerApp />;
}

/** The root of the app. */
export const Veyra = withLaunchContext(Root);

/** Runs with every render, so that the flags always equal the launch context. */
function prepareRun(launch: LaunchContext) {
  AppEnv.isAutomatedTest = launch.isAutomatedRun;
  AppEnv.isVorn = launch.isSet('isVorn');
  AppEnv.skipWalkthroughs = launch.isSet('skipWalkthroughs');
  AppEnv.skipOnboarding = launch.isSet('skipOnboarding');

  // An automated run shows no log messages over the app and starts no crash reporting. As this is
  // reached with every render of Root, init has to bear repeated calls.
  if (launch.isAutomatedRun) LogBox.ignoreAllLogs();
  else CrashReporting.init();
}
