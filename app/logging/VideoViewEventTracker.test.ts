/*
 * Follows video views from the tracker to the request body, with a mocked `fetch` and a clock the
 * test moves.
 */
import { OstrelSnowPlowManager } from './OstrelSnowPlowManager';
import { VideoViewEventTracker } from './VideoViewEventTracker';

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('video views reach the collector, grouped into sessions that end after half an hour of quiet', () => {
  jest.useFakeTimers();
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  VideoViewEventTracker.track({ seconds: 1 });
  expect(fetchMock).not.toHaveBeenCalled();

  OstrelSnowPlowManager.init(undefined, 'veyra', 'prod');
  // The pauses count from the previous event, not from the start of the session: 29 minutes stay
  // within the limit of 30, while 31 exceed it and open session 2.
  for (const pauseMinutes of [0, 29, 31]) {
    jest.advanceTimersByTime(pauseMinutes * 60_000);
    VideoViewEventTracker.track({ seconds: pauseMinutes });
  }

  // The event and its contexts are JSON strings inside the JSON body, hence the second parsing
  // below.
  const sent = fetchMock.mock.calls.map(([, request]) => JSON.parse(String(request?.body)).data[0]);
  const events = sent.map(({ ue_pr }) => JSON.parse(ue_pr).data.data);
  const sessions = sent.map(({ co }) => JSON.parse(co).data[0].data.sessionIndex);
  expect(String(fetchMock.mock.calls[0]?.[0])).toMatch(/^https:\/\/collector\.ostrel\.example\//);
  expect(events).toEqual([{ seconds: 0 }, { seconds: 29 }, { seconds: 31 }]);
  expect(sessions).toEqual([1, 1, 2]);
});
