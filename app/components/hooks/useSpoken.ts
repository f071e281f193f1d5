import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { speech } from '@/platform/speech';
import { useEffectAfterMount } from '@/sylvo/components/utilities/useEffectAfterMount';

type SpokenText = string | false | undefined;

/** Tells a message that comes by itself to people who hear the screen. */
export function useSpokenMessage(message: SpokenText): void {
  const speak = useEffectEvent(useSpeakInFront());
  useEffect(() => speak(message), [message]);
}

/** The same for a line that changes by itself. What it says at first is read with its page. */
export function useSpokenChanges(line: SpokenText): void {
  const speak = useSpeakInFront();
  useEffectAfterMount(() => speak(line), [line]);
}

/** Nobody is told what happens behind the screen in front. */
function useSpeakInFront() {
  const navigation = useContext(NavigationContext);
  return (text: SpokenText) => {
    if (text && navigation?.isFocused() !== false) speech.speak(text);
  };
}
