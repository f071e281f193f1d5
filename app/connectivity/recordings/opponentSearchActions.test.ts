/*
 * Searches for opponents against simulated servers and reads the results and the loading flag from
 * the state. Covered are odd characters in a query, answers that come out of order, and searches
 * that keep failing.
 */
import { startSession } from '@/app/start/session.fixture';
import { simulateServers } from '@/simulator/simulateServers';
import { settle } from './openCamera.fixture';
import { searchOpponentTeams } from './opponentSearchActions';

const simulator = simulateServers();
const soccer = '7101';

afterEach(() => jest.useRealTimers());

function startSearching() {
  const { dispatch, getState } = startSession();
  return {
    search: (query: string) => dispatch(searchOpponentTeams(soccer, query)),
    found: () => getState().search.opponentSelector.searchResults.map(({ school }) => school.shortName),
    isLoading: () => getState().search.opponentSelector.isLoading,
  };
}

test('finds teams of the same sport, whatever is typed', async () => {
  const { search, found, isLoading } = startSearching();
  await search('Northgate');
  expect(found()).toEqual(['Northgate High']);
  simulator.world.opponents.push({
    ...simulator.world.opponents[0],
    schoolName: 'St. John & Paul #2',
  } as (typeof simulator.world.opponents)[0]);
  // The & and the # have a meaning of their own in a URL, so this finds the school only if the
  // query is encoded.
  await search('John & Paul #2');
  expect(found()).toEqual(['St. John & Paul #2']);
  expect(isLoading()).toBe(false);
});

test('the latest search counts, in whatever order the answers come', async () => {
  const { search, found, isLoading } = startSearching();
  const endFailure = simulator.fail({ slowMs: 50 }, 'query=North');
  const first = search('North');
  await search('South');
  expect(found()).toEqual(['Southgate High', 'Southgate High']);
  // The answer for "North" is held back by 50 ms and comes after the one for "South". Awaiting it
  // here proves that it is ignored.
  await first;
  expect(found()).toEqual(['Southgate High', 'Southgate High']);
  endFailure();
  expect(isLoading()).toBe(false);
});

test.each([500, 'offline', 'notJson'] as const)(
  'a search that fails (%s) goes on for a while before it finds nothing',
  async failure => {
    jest.useFakeTimers();
    const { search, found, isLoading } = startSearching();
    const endFailure = simulator.fail(failure, 'opponents');
    // Not awaited: the promise settles only when the search ends, and that needs the fake clock to
    // be advanced below.
    search('North');
    await settle(1000);
    expect(isLoading()).toBe(true);
    endFailure();
    await settle(5000);
    expect(found()).toEqual(['Northgate High']);

    simulator.fail(failure, 'opponents');
    search('North');
    // The failure isn't lifted this time. Going in steps of a second lets each failed request be
    // answered before the wait for the next one runs on.
    for (let second = 0; second < 60; second += 1) await settle(1000);
    expect(found()).toEqual([]);
    expect(isLoading()).toBe(false);
  },
);
