/*
 * Lets any code show a toast without props or context. The static functions look up a mounted host
 * by its id in a map shared by the module and set that host's state; the host then draws the toast
 * and empties its state when it has left. A host must be mounted before show is called, or the
 * toast is dropped, with a warning in development.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { os } from '@/platform/os';
import { speech } from '@/platform/speech';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Toast from './Toast.component';
import type { ToastContentProps } from './ToastContent.component';

/**
 * The number becomes the React key, so even the same toast object shown twice is mounted anew,
 * with a fresh slide and timer.
 */
type ShownToast = { number: number; toast: ToastContentProps };
type ToastHost = { put(shown: ShownToast | undefined): void };
type ToastPosition = 'top' | 'bottom';

const DEFAULT_ID = 'singleton-toast-messenger';
/**
 * Filled by effects, so a host can be reached once it is mounted. If two share an id, the one
 * mounted last is used.
 */
const hosts = new Map<string, ToastHost>();
let lastNumber = 0;

/** Shows one toast at a time. Mounted once in the root component, it is reached from anywhere by its id. */
function ToastMessenger({ id = DEFAULT_ID }: { id?: string }) {
  // Keeps the id of the first render; a later change of the prop is ignored.
  const [hostId] = useState(id);
  const [shown, setShown] = useState<ShownToast>();
  const position = os.name === 'ios' ? 'top' : 'bottom';

  useEffect(() => {
    const host = { put: setShown };
    hosts.set(hostId, host);
    return () => {
      // Another host may have taken the place already.
      if (hosts.get(hostId) === host) hosts.delete(hostId);
    };
  }, [hostId]);

  if (!shown) return null;
  // A toast that reports its end late must not take away its successor, so onHide clears the state
  // only while it still holds the toast it was made for.
  return (
    <TopSafeAreaWrapper position={position}>
      <SelfHidingToast
        key={shown.number}
        toast={shown.toast}
        position={position}
        onHide={() => setShown(current => (current === shown ? undefined : current))}
      />
    </TopSafeAreaWrapper>
  );
}

export default Object.assign(ToastMessenger, { getInstance, show, hide });

function getInstance(id = DEFAULT_ID): ToastHost | undefined {
  const host = hosts.get(id);
  if (__DEV__ && !host) {
    console.warn(
      `No ToastMessenger "${id}" is mounted. Add one to the root component; if you just did, reload the app.`,
    );
  }
  return host;
}

/** The toast's `onDismiss` is called when time or the user has closed it, but not when another replaces it. */
function show(toast: ToastContentProps, id?: string): void {
  const host = getInstance(id);
  if (!host) return;
  host.put(undefined);
  // Counted for all hosts together and never reset, so no two toasts share a key.
  lastNumber += 1;
  const next = { number: lastNumber, toast };
  // The toast before has to be gone first.
  setTimeout(() => host.put(next), 0);
}

function hide(id?: string): void {
  getInstance(id)?.put(undefined);
}

type SelfHidingToastProps = { toast: ToastContentProps; position: ToastPosition; onHide: () => void };

function SelfHidingToast({ toast, position, onHide }: SelfHidingToastProps) {
  useEffect(() => {
    // The toast object stays the same while it is shown, so its text is spoken once.
    if (toast.text) speech.speak(toast.text);
  }, [toast]);

  return (
    <Toast
      {...toast}
      duration={durationOf(toast)}
      isVisible
      containerPosition="relative"
      position={position}
      onDismiss={() => {
        // Runs after the slide out. The host is emptied before the owner's own callback is called.
        onHide();
        toast.onDismiss?.();
      }}
    />
  );
}

/**
 * Chosen so that getToastDurationMillis has nothing to correct or warn about: text alone stays 4
 * seconds, with an action 8, and a critical toast until it is closed.
 */
function durationOf({ type, action }: ToastContentProps) {
  if (type === 'critical') return 'indefinite';
  return action ? 'long' : 'short';
}

/**
 * Keeps the toast clear of notches and system bars: at the top by padding, at the bottom by
 * raising the whole wrapper.
 */
function TopSafeAreaWrapper({ position, children }: { position: ToastPosition; children: ReactNode }) {
  const insets = useSafeAreaInsets();
  return (
    // Beside the toast the screen below can be pressed.
    <View
      pointerEvents="box-none"
      style={
        position === 'top'
          ? [styles.top, { paddingTop: insets.top + SylvoSpace.one }]
          : [styles.bottom, { bottom: insets.bottom + SylvoSpace.one }]
      }
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, width: '100%' },
  bottom: { position: 'absolute', width: '100%', flexDirection: 'column-reverse' },
});
