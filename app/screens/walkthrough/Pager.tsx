import { useFocusEffect, useRoute } from '@react-navigation/native';
import { Children, cloneElement, isValidElement, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { PagerDotsComponent } from '@/app/components/header/PagerDotsComponent';
import { BackButton } from '@/app/components/navigationButtons/BackButton';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import type { AppRoutes } from '@/app/state/navigation/routes';
import { backKey } from '@/platform/backKey';

type PagerProps = {
  /** The pages. Each is given an `onComplete` that leads on. They may change while the pager is open. */
  children?: ReactNode;
  /** The last page is done. */
  onComplete: () => void;
};

/** Shows one page at a time. Their buttons and the back button are the only ways between them. */
export function Pager({ children, onComplete }: PagerProps) {
  const { params } = useRoute<ScreenProps<typeof AppRoutes.WALKTHROUGH>['route']>();
  const pages = Children.toArray(children).filter(isValidElement<{ onComplete?: () => void }>);
  const lastIndex = pages.length - 1;
  // By their keys, since pages may drop out and come back.
  const [done, setDone] = useState<readonly (string | null | undefined)[]>([]);
  const findFirstUndone = (keys: typeof done) => pages.findIndex(({ key }) => !keys.includes(key));
  const currentIndex = findFirstUndone(done);

  /** Answers whether there was one. On the first page the navigator leaves the screen. */
  function showPageBefore() {
    if (currentIndex <= 0) return false;
    setDone(done.filter(key => key !== pages[currentIndex - 1]?.key));
    return true;
  }
  useFocusEffect(() => backKey.subscribe(showPageBefore));

  // The movement is left out where the phone is set to reduce motion.
  const position = useSharedValue(0);
  useEffect(() => {
    position.set(withTiming(currentIndex));
  }, [currentIndex, position]);

  function goOnFrom(index: number) {
    // On Android, a keyboard reaches the buttons of pages that aren't on show.
    if (index !== currentIndex) return;
    if (index === lastIndex) onComplete();
    // A page that saves something may be done only after the user has gone back.
    else setDone(latest => (findFirstUndone(latest) === index ? [...latest, pages[index]?.key] : latest));
  }

  return (
    <View style={styles.pager}>
      <View style={styles.header}>
        {pages.length > 1 && (
          <>
            <View style={styles.side}>
              {(currentIndex > 0 || !params.hideNavBackFromWalkthrough) && (
                <BackButton
                  testID="walkthrough-back-button"
                  onPress={currentIndex > 0 ? showPageBefore : undefined}
                />
              )}
            </View>
            <PagerIndex currentIndex={currentIndex} numberOfItems={pages.length} />
            <View style={styles.side} />
          </>
        )}
      </View>
      <View style={styles.row}>
        {pages.map((page, index) => (
          <PageInRow key={page.key} isOnShow={index === currentIndex} position={position}>
            {cloneElement(page, { onComplete: () => goOnFrom(index) })}
          </PageInRow>
        ))}
      </View>
    </View>
  );
}

type PageInRowProps = { isOnShow: boolean; position: SharedValue<number>; children: ReactNode };

/** Built when it is first shown. From then on it stays, so that what was chosen on it isn't lost. */
function PageInRow({ isOnShow, position, children }: PageInRowProps) {
  const [wasOnShow, setWasOnShow] = useState(isOnShow);
  if (isOnShow && !wasOnShow) setWasOnShow(true);
  // Each page moves by itself: a row that moved as a whole would leave the screen with its first page, and Android
  // lets nothing scroll outside the box of what is around it.
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: `${-100 * position.get()}%` }] }));
  return (
    <Animated.View {...(!isOnShow && outOfReach)} style={[styles.page, slide]}>
      {wasOnShow && children}
    </Animated.View>
  );
}

/** `inert` is for browsers: their Tab key would otherwise scroll to the page. */
const outOfReach = { 'aria-hidden': true, pointerEvents: 'none', inert: true } as const;

/** Pages count from 0. */
export function PagerIndex({ currentIndex, numberOfItems }: { currentIndex: number; numberOfItems: number }) {
  return <PagerDotsComponent currentStep={currentIndex + 1} totalSteps={numberOfItems} />;
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  // The back button is higher and must be reachable in full, so the header lies above the pages.
  header: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 32,
  },
  side: { width: 32 },
  row: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  page: { width: '100%' },
});
