/*
 * Draws the live picture of one or two heads, with texts below it and a button that stays outside
 * the scrolling part. The positions become picture URLs by way of the store, and whether there is
 * a second URL decides between the single and the dual preview. The measured width of the
 * preview's row is turned into a 4:3 box, which sizes both the preview and the guide bands laid
 * over it. The button starts the saving of stills where that is asked for, and then hands over to
 * the caller.
 */
import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactNode, useContext, useState } from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import DualLiveUpdatingPreview from '@/app/components/preview/DualLiveUpdatingPreview';
import LiveUpdatingPreview from '@/app/components/preview/LiveUpdatingPreview';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import { saveJPGImageForPosition } from '@/app/connectivity';
import type { PositionType } from '@/app/state/records/PositionType';
import { getStaticJPGImageUrl } from '@/app/state/selectors/cameraImages';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text, { type TextColor, type TextLevel } from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/**
 * The texts in details double as their React keys, so no two of them may be equal.
 */
type PositioningViewerProps = {
  /** The heads whose pictures are shown. There is room for two. */
  positions: readonly PositionType[];
  title?: string;
  /** Each text is a paragraph. */
  details?: readonly string[];
  /**
   * Comes after the paragraphs and scrolls with them.
   */
  detailImage?: ReactNode;
  /**
   * Level and colour reach the paragraphs only; the title keeps its own look.
   */
  detailLevel?: TextLevel;
  detailColor?: TextColor;
  /** Marks the band of the picture in which the field should lie. */
  showInstallationGuide?: boolean;
  /** Going on saves a still of each head. */
  downloadCameraImage?: boolean;
  continueButtonTitle: string;
  /**
   * Called once the saves have been dispatched, not once they are done.
   */
  onContinue: () => void;
};

/** Shows what the camera's heads see while the installer aims them. */
export function PositioningViewer({
  positions,
  title,
  details = [],
  detailImage,
  detailLevel,
  detailColor,
  showInstallationGuide = false,
  downloadCameraImage = false,
  continueButtonTitle,
  onContinue,
}: PositioningViewerProps) {
  const dispatch = useAppDispatch();
  // Read from the context itself: without a header around it the value is undefined and the
  // padding falls away, where useHeaderHeight would throw.
  const headerHeight = useContext(HeaderHeightContext);
  // The selector builds a new array on each run, so without shallowEqual equal URLs would still
  // count as a change and render the page again. With a single position, right is undefined, and
  // that picks the single preview below.
  const [left = '', right] = useAppSelector(
    state => positions.map(position => getStaticJPGImageUrl(state, position)),
    shallowEqual,
  );
  // Holds only until onLayout has measured the row and fitPicture has worked out the real size.
  const [box, setBox] = useState({ width: 40, height: 40 });
  // Follows the preview's onLoad and onReset, so that the bands don't lie over a box that has no
  // picture yet.
  const [isPictureShown, setIsPictureShown] = useState(false);

  function saveAndContinue() {
    // Not waited for: the check of the pictures shows which are still on their way.
    if (downloadCameraImage) for (const position of positions) dispatch(saveJPGImageForPosition(position));
    onContinue();
  }

  // Given to either kind of preview, so that both get the same size, callbacks and overlay. The
  // children are false, and draw nothing, unless the guide is wanted and a picture has loaded.
  const preview = {
    dimensionsStyle: box,
    onLoad: () => setIsPictureShown(true),
    onReset: () => setIsPictureShown(false),
    children: showInstallationGuide && isPictureShown && <GuideBands height={box.height} />,
  };
  return (
    <EnvironmentProvider envOverride="dark">
      <OstrelStatusBar contentType="dark" />
      <SafeAreaView
        testID="parent-view"
        edges={['bottom']}
        style={[AppStyles.fitParentV, styles.page, { paddingTop: headerHeight }]}
      >
        <ScrollView bounces={false} style={AppStyles.fitParentV}>
          <View
            style={styles.preview}
            onLayout={({ nativeEvent }) => setBox(fitPicture(nativeEvent.layout.width))}
          >
            {right === undefined ? (
              <LiveUpdatingPreview testID="liveUpdatingPreview" sourceUrl={left} {...preview} />
            ) : (
              <DualLiveUpdatingPreview
                testID="dualLiveUpdatingPreview"
                leftSourceUrl={left}
                rightSourceUrl={right}
                {...preview}
              />
            )}
          </View>
          <View style={[AppStyles.readableWidth, styles.texts]}>
            {title && (
              <Headline level="3" alignment="center">
                {title}
              </Headline>
            )}
            {details.map(text => (
              <Text key={text} level={detailLevel} color={detailColor} alignment="center">
                {text}
              </Text>
            ))}
            {detailImage}
          </View>
        </ScrollView>
        <View style={[AppStyles.readableWidth, styles.button]}>
          <Button
            size="large"
            testID="continue-button"
            text={continueButtonTitle}
            onPress={saveAndContinue}
          />
        </View>
      </SafeAreaView>
    </EnvironmentProvider>
  );
}

/**
 * Each band takes 38 % of the height and space-between pushes them apart, so 24 % stays clear: of
 * 300, the bands cover 114 each and 72 are left for the field. Touches pass through to the
 * preview.
 */
const GuideBands = ({ height }: { height: number }) => (
  <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.guide]}>
    <View testID="guide-line-top" style={[styles.band, styles.top, { height: height * 0.38 }]} />
    <View testID="guide-line-bottom" style={[styles.band, styles.bottom, { height: height * 0.38 }]} />
  </View>
);

/** 4:3, as wide as there is room, and never so high that the texts below can't be seen. */
function fitPicture(availableWidth: number) {
  // Read anew at each layout, and taken from the whole screen rather than the window.
  const highest = Dimensions.get('screen').height * 0.4;
  // On a screen 800 high the limit is 320. A width of 360 gives a height of 270 and keeps its full
  // width; a width of 600 would give 450 and is held at 320.
  const height = Math.min((availableWidth * 3) / 4, highest);
  // Worked back from the height, so that 4:3 holds even where the limit applied: a height of 320
  // makes the picture about 427 wide, and the row centres it.
  return { width: (height * 4) / 3, height };
}

/**
 * The borders of the bands lie on their inner edges, as two white lines around the clear strip.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: ColorsDark.baseBlack },
  preview: { alignItems: 'center' },
  texts: { alignItems: 'center', gap: SylvoSpace.one, padding: SylvoSpace.two },
  button: { paddingHorizontal: SylvoSpace.two, paddingVertical: SylvoSpace.one },
  guide: { justifyContent: 'space-between' },
  band: { width: '100%', backgroundColor: 'rgba(0, 0, 0, 0.7)', borderColor: 'white' },
  top: { borderBottomWidth: 3 },
  bottom: { borderTopWidth: 3 },
});
