import type { SagaIterator, Task } from 'redux-saga';
import { cancel, fork, take } from 'redux-saga/effects';
import type { AppAction } from '@/app/state/actions';
import { containErrors, type Worker } from './containErrors';

type SubscriptionType = Extract<AppAction, { payload: { subscriberId: string } }>['type'];

type SubscriberCountedLoop<Options> = {
  start: SubscriptionType;
  stop: SubscriptionType;
  /** Stand in for what a start leaves out, and hold while nobody is subscribed. */
  defaults: Options;
  /** Settles what the loop does when its subscribers want different things. There is at least one. */
  combine: (subscribers: Options[]) => Options;
  /** Gets one record for its whole life that always holds the current settings: read it at each use. */
  worker: Worker<Readonly<Options>>;
};

/**
 * The watcher of a loop that runs while at least one subscriber wants it.
 *
 * The first subscriber's start runs the worker, and the last one's stop cancels it. A subscriber's first
 * start decides its options until it stops. A worker that has ended by itself, with an error or without,
 * isn't replaced before all subscribers have left and a new one arrives.
 */
export function subscriberCounted<Options extends object>(loop: SubscriberCountedLoop<Options>) {
  const worker = containErrors(loop.worker);
  return function* watcher(): SagaIterator<never> {
    const subscribers = new Map<string, Options>();
    const settings = { ...loop.defaults };
    let task: Task | undefined;
    while (true) {
      const { type, payload }: Subscription<Options> = yield take([loop.start, loop.stop]);
      const { subscriberId } = payload;
      if (type === loop.stop) subscribers.delete(subscriberId);
      else if (!subscribers.has(subscriberId)) subscribers.set(subscriberId, fillIn(payload, loop.defaults));

      if (subscribers.size > 0) {
        // The first pass begins right here, so with the defaults.
        task ??= yield fork(worker, settings);
        Object.assign(settings, loop.combine([...subscribers.values()]));
      } else {
        if (task) yield cancel(task);
        task = undefined;
        Object.assign(settings, loop.defaults);
      }
    }
  };
}

/** The subscriber in the greatest hurry sets the pace. */
export function shortestInterval(subscribers: readonly { pollingIntervalMs: number }[]): number {
  return Math.min(...subscribers.map(({ pollingIntervalMs }) => pollingIntervalMs));
}

type Subscription<Options> = { type: string; payload: { subscriberId: string } & Partial<Options> };

function fillIn<Options extends object>(given: Partial<Options>, defaults: Options): Options {
  const options = { ...defaults };
  for (const key in defaults) options[key] = given[key] ?? defaults[key];
  return options;
}
