import { assert } from '@/app/state/assert';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { Journey, JourneyParams } from '@/app/state/records/Journey';
import { NavigationService } from './NavigationService';
import type { Destination } from './routeParameters';

/** Where to go with an installation that passes all the filters; with every one when there are none. */
export type NavigationFilter = {
  filters?: ((installation: InstallationRecord) => boolean)[];
  navigateParams: Destination & {
    journeyType?: Journey;
    journeyParams?: JourneyParams;
  };
  /** Return to the first screen before. */
  resetStack?: boolean;
};

/** Goes where the first matching option says. */
export function navigateNextByInstallationFilter(
  installation: InstallationRecord,
  options: readonly NavigationFilter[],
): void {
  const option = options.find(({ filters = [] }) => filters.every(passes => passes(installation)));
  assert(option, 'No matching NavigationFilter provided for this installation');
  if (!option) return;
  const { routeName, params, journeyType, journeyParams } = option.navigateParams;
  if (option.resetStack) NavigationService.popToTop();
  NavigationService.navigate(routeName, params, journeyType, journeyParams);
}
