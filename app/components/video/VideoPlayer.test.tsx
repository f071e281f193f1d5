/*
 * Tests the player inside a real stack navigator, with a plain object standing in for the video
 * element. `show` passes the properties as route parameters, so `change` can alter them later, and
 * navigating away blurs the screen as in the app. Time is faked: `wait` moves the controls'
 * animations on, while `film` shows what the player has done to the video.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { phone } from '@/platform/phone.web';
import { Video } from '@/platform/video';
import { VideoPlayerWithNavigation } from './VideoPlayerWithNavigation';

/** The controls come in 50 ms, stay for 1500 ms and fade for 300 ms. */
const SHOWN_MS = 1850;

type Film = { playing: boolean; volume: number; currentTime: number; play(): Promise<void>; pause(): void };
/**
 * Replaced whenever a video element gets its mock, so tests read this variable afresh instead of
 * keeping the object.
 */
let film: Film;

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<{ tutorial: object; next: undefined }>();

// The fake timers must be in place before a test renders, because the controls begin their time on
// mounting.
beforeEach(() => {
  jest.useFakeTimers();
  phone.reset();
});
afterEach(() => jest.useRealTimers());

function show(properties: Partial<ComponentProps<typeof VideoPlayerWithNavigation>> = {}) {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="tutorial" initialParams={properties}>
          {({ route }) => <VideoPlayerWithNavigation source="https://a.example/a.mp4" {...route.params} />}
        </Stack.Screen>
        <Stack.Screen name="next" component={View} />
      </Stack.Navigator>
    </NavigationContainer>,
    { createNodeMock: ({ type }) => (type === 'video' ? startFilm() : null) },
  );
}

/** What the phone would be playing. Each new film begins at its start. */
function startFilm() {
  film = {
    playing: false,
    volume: 1,
    currentTime: 0,
    // Gives a promise as a media element's `play` does, and `void` drops the object that
    // `Object.assign` returns.
    play: async () => void Object.assign(film, { playing: true }),
    pause: () => Object.assign(film, { playing: false }),
  };
  return film;
}

/**
 * `setParams` merges, so properties that aren't named keep their value.
 */
const change = (properties: object) => act(() => navigation.setParams(properties));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const picture = () => screen.UNSAFE_getByType(Video);

test('the controls fade away, and a press where the replay button was only brings them back', () => {
  show({ autoplay: true });
  expect(film.playing).toBe(true);
  film.currentTime = 8;
  // The controls' steps add up to 50 + 1500 + 300 = 1850 ms. The 50 ms more make sure that the
  // last fade has ended and the controls count as hidden.
  wait(SHOWN_MS + 50);
  press('Replay');
  expect(film.currentTime).toBe(8);
  press('Replay');
  expect(film.currentTime).toBe(0);
  expect(film.playing).toBe(true);
});

test('playing and pausing works although the controls are hidden, and keeps them there for its time', () => {
  show({ autoplay: true });
  wait(SHOWN_MS + 50);
  press('Pause');
  expect(film.playing).toBe(false);
  wait(1000);
  press('Play');
  expect(film.playing).toBe(true);
  film.currentTime = 8;
  // Pause showed the controls and Play, 1000 ms later, began their time anew. Now 1800 ms have
  // passed since Play, just short of 1850, so Replay still works at its first press, although 2800
  // ms have passed since Pause.
  wait(SHOWN_MS - 50);
  press('Replay');
  expect(film.currentTime).toBe(0);
});

test('a press on the picture hides the controls at once, and brings them back', () => {
  show();
  film.currentTime = 8;
  fireEvent.press(picture());
  // Hiding takes 16 ms, so the controls are gone by now and the next press on Replay only shows
  // them.
  wait(50);
  press('Replay');
  expect(film.currentTime).toBe(8);
  fireEvent.press(picture());
  wait(50);
  fireEvent.press(picture());
  // Needs no wait: the controls count as shown from the press that brings them back, not from the
  // end of their fade.
  press('Replay');
  expect(film.currentTime).toBe(0);
});

test('replay goes on after the end, and stays at the start when the video is paused', () => {
  show({ autoplay: true });
  // The film has stopped by itself at its end while the player still wants it to play, so replay
  // must set it going again.
  Object.assign(film, { currentTime: 60, playing: false });
  press('Replay');
  expect(film).toMatchObject({ currentTime: 0, playing: true });
  film.currentTime = 8;
  press('Pause');
  press('Replay');
  expect(film).toMatchObject({ currentTime: 0, playing: false });
});

test('a video that is left stays paused until the screen wants it to play', () => {
  show({ autoplay: true, paused: true });
  // Plays although `paused` is true, because the value given at the start isn't a change.
  expect(film.playing).toBe(true);
  act(() => navigation.navigate('next'));
  expect(film.playing).toBe(false);
  act(() => navigation.goBack());
  expect(film.playing).toBe(false);
  // Going from true to false is a change, and it lifts the pause that leaving the screen has set.
  change({ paused: false });
  expect(film.playing).toBe(true);
  change({ paused: true });
  expect(film.playing).toBe(false);
});

test('a video goes on when the user comes back to the app', () => {
  show({ autoplay: true });
  act(() => {
    phone.foreground.state = 'background';
  });
  expect(film.playing).toBe(false);
  act(() => {
    phone.foreground.state = 'active';
  });
  expect(film.playing).toBe(true);
});

test('another video begins at its start, with the sound and the state of the one before', () => {
  show({ autoplay: true, muted: true });
  film.currentTime = 8;
  change({ source: { uri: 'https://a.example/b.mp4' } });
  expect(film).toMatchObject({ currentTime: 0, playing: true, volume: 0 });
  change({ muted: false });
  expect(film.volume).toBe(1);
});
