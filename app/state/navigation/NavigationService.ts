import { createNavigationContainerRef, type ParamListBase, StackActions } from '@react-navigation/native';
import type { ActionPayloads, Dispatch } from '@/app/state/actions';
import { NAVIGATION_ENDED, NAVIGATION_STACK_RESET, NAVIGATION_STARTED } from '@/app/state/actionTypes';
import { assert } from '@/app/state/assert';
import type { Journey, JourneyParams } from '@/app/state/records/Journey';
import type { JourneyStepProps } from './JourneyStepProps';
import { logDismissEvent } from './journeyEvents';
import { openRoute } from './openRoute';
import type { Destination, ParamsArgument, ParamsOf } from './routeParameters';
import type { RouteName } from './routes';

type AppStore = { dispatch: Dispatch };

/** One screen of a stack that is put in place of the present one. */
export type NavigationTarget = Destination & {
  /** The route's own key in the stack. */
  key?: string;
  journeyType?: Journey;
  journeyParams?: JourneyParams;
};

const navigatorRef = createNavigationContainerRef<ParamListBase>();
let store: AppStore | undefined;
/** Navigations that were asked for before there was a navigator. */
let pending: (() => void)[] = [];

/** Moves between screens for code that is no screen, and keeps the store informed of it. */
export const NavigationService = {
  /** Belongs to the navigation container. */
  navigatorRef,

  /** Call it when the navigation container is ready. Makes up for the navigations asked for until then. */
  registerStore(newStore: AppStore): void {
    store = newStore;
    // Emptied first, because a navigation that still finds no navigator waits here again.
    const navigations = pending;
    pending = [];
    for (const navigate of navigations) navigate();
  },

  navigate,

  /** Replaces the whole stack; the screen at `index` shows. Ends the journey unless that screen names one. */
  reset(index: number, entries: readonly NavigationTarget[], key?: string): void {
    assertRegistered();
    const shown = entries[index];
    assert(entries.length > 0, 'Actions are empty');
    if (!shown) return;
    const { journeyType, journeyParams, routeName } = shown;
    store?.dispatch({
      type: NAVIGATION_STACK_RESET,
      payload: { journeyType, journeyParams, toRoute: routeName },
    });
    if (!navigatorRef.isReady()) return;
    navigatorRef.resetRoot({
      index,
      key,
      routes: entries.map(entry => ({ name: entry.routeName, params: entry.params, key: entry.key })),
    });
  },

  /** Ends the journey, or begins another one. No screen changes. */
  resetJourney(journeyType?: Journey): void {
    assertStore();
    store?.dispatch({ type: NAVIGATION_STACK_RESET, payload: { journeyType } });
  },

  /** The screen that was navigated to is shown. No navigation leads to the first one, which needs no store yet. */
  navigationEnded(toRoute?: RouteName): void {
    store?.dispatch({ type: NAVIGATION_ENDED, payload: { toRoute } });
  },

  back(): void {
    assertRegistered();
    start({});
    if (canGoBack()) navigatorRef.goBack();
  },

  /** For a journey's step that is about to move on with its own navigation object. */
  navigationStartedAndLogDismissEvent({
    op,
    journeyType,
    journeyParams,
  }: Partial<Pick<JourneyStepProps, 'op' | 'journeyType' | 'journeyParams'>>): void {
    start({ journeyType, journeyParams });
    if (op) store?.dispatch(logDismissEvent({ op }));
  },

  popToTop(): void {
    assertRegistered();
    start({});
    if (canGoBack()) navigatorRef.dispatch(StackActions.popToTop());
  },
};

function navigate<Name extends RouteName>(
  routeName: Name,
  ...rest: [...ParamsArgument<Name>, journeyType?: Journey, journeyParams?: JourneyParams]
): void;
function navigate(
  routeName: RouteName,
  params?: ParamsOf<RouteName>,
  journeyType?: Journey,
  journeyParams?: JourneyParams,
): void {
  if (!store || !navigatorRef.isReady()) {
    pending.push(() => NavigationService.navigate(routeName, params, journeyType, journeyParams));
    return;
  }
  start({ toRoute: routeName, journeyType, journeyParams });
  openRoute(navigatorRef, routeName, params);
}

function start(navigation: ActionPayloads['NAVIGATION_STARTED']): void {
  assertStore();
  // The store comes first: the new screen already finds its journey there.
  store?.dispatch({ type: NAVIGATION_STARTED, payload: navigation });
}

function canGoBack(): boolean {
  return navigatorRef.isReady() && navigatorRef.canGoBack();
}

function assertStore(): void {
  assert(store, 'You must register a store before performing navigation actions.');
}

function assertRegistered(): void {
  const missing = [
    navigatorRef.isReady() ? '' : ' navigatorRef is not Ready',
    navigatorRef.current ? '' : ' navigatorRef is missing or false.',
    store ? '' : ' Store is missing.',
  ];
  assert(
    !missing.some(Boolean),
    `You must register both a navigation container and a store before performing actions.${missing
      .map(line => `\n    ${line}`)
      .join('')}`,
  );
}
