import { useEffect, useEffectEvent, useReducer, useState } from 'react';
import type { ViewState } from '@/app/components/screen/withViewState';
import { uniquifyUrl } from '@/app/state/urls';
import { waitForNewerPicture } from './waitForNewerPicture';

const DEFAULT_CHECK_EVERY_MS = 1000;
const LONGEST_BACK_OFF_MS = 32_000;
/** Android waits for a picture without end, and meanwhile the last one would pass for a live view. */
const ANSWER_LIMIT_MS = 15_000;

export type LiveSource = ViewState & {
  /** Always answers with the newest picture. */
  sourceUrl?: string;
  /** The pause between a picture and the next. Without it the next is asked for at once. */
  intervalInMs?: number;
  /** The first picture has to be newer. */
  loadIfModifiedAfter?: Date | string | null;
  /** Called after every picture. */
  onLoad?: () => void;
  /** Called when the preview starts anew because somebody sees it again. */
  onReset?: () => void;
};

type Frames = {
  step: 'checking' | 'loading' | 'loaded' | 'failed';
  /** The frame that the step is about. Empty until there is a first one. */
  imageUrl: string;
  /** The last frame that loaded before it. */
  prevUrl: string;
  /** The frame after it, once it has loaded. */
  nextUrl: string;
  failures: number;
  restarts: number;
};

type FrameEvent =
  | { type: 'requested'; url: string }
  | { type: 'loaded'; url: string; nextUrl: string }
  | { type: 'failed'; url: string }
  | { type: 'restarted' };

const noFrames: Frames = {
  step: 'checking',
  imageUrl: '',
  prevUrl: '',
  nextUrl: '',
  failures: 0,
  restarts: 0,
};

/** Turns the address of a still picture into frames that follow each other. */
export function useLiveFrames(source: LiveSource) {
  const { sourceUrl = '', intervalInMs, loadIfModifiedAfter, isViewActive, onLoad, onReset } = source;
  const [frames, dispatch] = useReducer(followFrames, noFrames);
  const { step, imageUrl, prevUrl, restarts } = frames;

  // While rendering, because frames from before must not be drawn, and so loaded, once more.
  const [wasViewActive, setWasViewActive] = useState(isViewActive);
  if (wasViewActive !== isViewActive) {
    setWasViewActive(isViewActive);
    if (isViewActive) dispatch({ type: 'restarted' });
  }

  const reportReset = useEffectEvent(() => onReset?.());
  useEffect(() => {
    if (restarts > 0) reportReset();
  }, [restarts]);

  const isChecking = step === 'checking';
  const modifiedAfterMs = loadIfModifiedAfter ? new Date(loadIfModifiedAfter).getTime() : null;
  useEffect(() => {
    if (!isChecking || !sourceUrl) return;
    const show = (url: string) => dispatch({ type: 'requested', url });
    if (modifiedAfterMs === null) return show(uniquifyUrl(sourceUrl));
    return waitForNewerPicture({
      sourceUrl,
      modifiedAfterMs,
      checkEveryMs: intervalInMs ?? DEFAULT_CHECK_EVERY_MS,
      answerLimitMs: ANSWER_LIMIT_MS,
      onFound: show,
      onFailed: () => dispatch({ type: 'failed', url: '' }),
    });
  }, [isChecking, sourceUrl, modifiedAfterMs, intervalInMs]);

  const endStep = useEffectEvent(({ step, imageUrl, nextUrl }: Frames) => {
    if (step === 'loading') dispatch({ type: 'failed', url: imageUrl });
    else dispatch({ type: 'requested', url: step === 'loaded' ? nextUrl : uniquifyUrl(sourceUrl) });
  });
  useEffect(() => {
    if (!isViewActive || frames.step === 'checking') return;
    const timeLimits = {
      loading: ANSWER_LIMIT_MS,
      loaded: intervalInMs,
      failed: Math.min(1000 * 2 ** (frames.failures - 1), LONGEST_BACK_OFF_MS),
    };
    const timer = setTimeout(() => endStep(frames), timeLimits[frames.step]);
    return () => clearTimeout(timer);
  }, [isViewActive, frames, intervalInMs]);

  return {
    imageUrl,
    prevUrl,
    hasLoaded: step === 'loaded' || prevUrl !== '',
    frameLoaded(url: string) {
      if (url !== imageUrl) return;
      const nextUrl = uniquifyUrl(sourceUrl);
      dispatch({ type: 'loaded', url, nextUrl });
      if (intervalInMs === undefined) dispatch({ type: 'requested', url: nextUrl });
      onLoad?.();
    },
    frameFailed(url: string) {
      dispatch({ type: 'failed', url });
    },
  };
}

function followFrames(frames: Frames, event: FrameEvent): Frames {
  switch (event.type) {
    case 'requested':
      return {
        ...frames,
        step: event.url ? 'loading' : 'checking',
        imageUrl: event.url,
        prevUrl: frames.step === 'loaded' ? frames.imageUrl : frames.prevUrl,
      };
    case 'loaded':
      if (event.url !== frames.imageUrl) return frames;
      return { ...frames, step: 'loaded', nextUrl: event.nextUrl, failures: 0 };
    case 'failed':
      // A frame whose time was up may fail once more.
      if (event.url !== frames.imageUrl || frames.step === 'failed') return frames;
      return { ...frames, step: 'failed', failures: frames.failures + 1 };
    case 'restarted':
      return {
        ...noFrames,
        step: frames.imageUrl ? 'loading' : 'checking',
        imageUrl: frames.imageUrl,
        restarts: frames.restarts + 1,
      };
  }
}
