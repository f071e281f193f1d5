/*
 * Lays the stills of the cameras side by side in a paging scroll view, with a row of dots beneath.
 * The measured width of the area sets the width of a page, the scroll offset divided by that width
 * gives the current page, and this page picks the bright dot. The same page number puts the scroll
 * view back in place when its content changes size. A camera whose still isn't downloaded yet gets
 * a dark box of the same shape with a spinner.
 */
import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { maxUIWidth } from '@/app/components/AppStyles';
import type { CameraListEntry } from '@/app/state/records/CameraListEntry';
import { getImagePath } from '@/app/state/rules/rawImages';
import { files } from '@/platform/files';
import Colors from '@/sylvo/components/colors/Colors';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** The saved pictures of the camera's heads, one page each. It opens in the middle of the field. */
export function PictureCarousel({ cameras }: { cameras: readonly CameraListEntry[] }) {
  const window = useWindowDimensions();
  // The window's width stands in until the first layout reports the real one.
  const [areaWidth, setAreaWidth] = useState(window.width);
  // Four fifths of the area, which leaves a tenth at each side for the neighbours. An area of 400
  // gives pages of 320, so page 2 begins at offset 640.
  const width = Math.round(Math.min(areaWidth, maxUIWidth) * 0.8);
  // Four pictures begin at page 0, a single one too, and 2, 3 or 6 at page 1. Only the first
  // render's value counts, as useState ignores later ones.
  const firstPage = cameras.length === 4 ? 0 : Math.min(1, cameras.length - 1);
  const [page, setPage] = useState(firstPage);
  const pages = useRef<ScrollView>(null);

  // Has to stay below the hooks, which React needs in the same order on each render.
  if (cameras.length === 0) return null;
  return (
    <View style={styles.area} onLayout={({ nativeEvent }) => setAreaWidth(nativeEvent.layout.width)}>
      {/* As wide as one picture, so that each page is one. Its neighbours show at the sides. */}
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
        onContentSizeChange={() => pages.current?.scrollTo({ x: page * width, animated: false })}
        style={[styles.pages, { width }]}
      >
        {cameras.map((camera, index) => (
          <View key={camera.position} style={[styles.page, { width }]}>
            {camera.isDownloaded ? (
              <Image
                accessibilityLabel={`${index + 1} / ${cameras.length}`}
                source={{ uri: files.addressOf(getImagePath(camera)) }}
                style={styles.picture}
              />
            ) : (
              <View style={[styles.picture, styles.loading]}>
                <EnvironmentProvider envOverride="dark">
                  <Spinner />
                </EnvironmentProvider>
              </View>
            )}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {cameras.map((camera, index) => (
          <View key={camera.position} style={[styles.dot, index !== page && styles.inactive]} />
        ))}
      </View>
    </View>
  );
}

/**
 * The visible overflow of the pages lets the neighbours stick out of the narrow scroll view, and
 * the hidden one of the area cuts them off at its edge.
 */
const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: SylvoSpace.one, overflow: 'hidden' },
  pages: { flexGrow: 0, overflow: 'visible' },
  page: { paddingHorizontal: SylvoSpace.quarter },
  picture: { width: '100%', aspectRatio: 4 / 3, borderRadius: 4, resizeMode: 'contain' },
  loading: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.deBgLevel0 },
  dots: { flexDirection: 'row', gap: SylvoSpace.half },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: ColorsLight.contentDefault },
  inactive: { opacity: 0.3, transform: [{ scale: 0.8 }] },
});
