/*
 * Draws an optional picture, title, link section and small note in one column around a
 * description. The type of its params is also merged into the table of route params, so a route
 * can be opened with just what the view draws. The view keeps no state and leaves link presses to
 * `LearnMoreButton`. The title and handler of the bottom button travel in the same params, but the
 * view doesn't read them.
 */
import type { ComponentProps } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { InstallationInitializationRoutes, ModalRoutes } from '@/app/state/navigation/routes';
import infoIcon from '@/assets/icon-info-small.png';
import Colors from '@/sylvo/components/colors/Colors';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { LearnMoreButton } from './LearnMoreButton';

/** What an information screen is opened with. It hands all of it to `InfoView`, and draws the button itself. */
export type InfoViewParams = {
  containerStyle?: StyleProp<ViewStyle>;
  titleImage?: ImageSourcePropType;
  /**
   * Replaces the centring default instead of adding to it, so a style given here needs its own
   * `alignSelf` unless the container centres the picture.
   */
  titleImageStyle?: StyleProp<ImageStyle>;
  title?: string;
  titleLevel?: ComponentProps<typeof Headline>['level'];
  /**
   * Replaces the default top margin too: `{ marginTop: 64 }` gives 64, and a style without a
   * margin loses the default one.
   */
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Its text element is drawn even when this is missing, and keeps its top margin.
   */
  description?: string;
  learnMoreDescription?: string;
  /**
   * The shaded section appears for this or for `learnMoreDescription`. With the link alone the
   * button gets no top margin, as nothing stands above it.
   */
  learnMoreLink?: string;
  extraInfoDescription?: string;
  bottomButtonTitle?: string;
  /** The screen goes back without it. */
  onBottomButtonPress?: () => void;
};

/**
 * Declaration merging adds these routes to an interface of another module, so that their params
 * are type-checked. It does nothing at run time.
 */
declare module '@/app/state/navigation/routeParameters' {
  interface RouteParams {
    [ModalRoutes.LIVESTREAMING_INFO]: InfoViewParams;
    /**
     * The initialization routes also require an installation id, which the view doesn't use. The
     * modal does without one.
     */
    [InstallationInitializationRoutes.INIT_LIVESTREAMING]: InfoViewParams & { installationId: string };
    [InstallationInitializationRoutes.INIT_LIVESTREAMING_SUCCESS]: InfoViewParams & {
      installationId: string;
    };
    [InstallationInitializationRoutes.INIT_LIVESTREAMING_SETUP_ISSUE]: InfoViewParams & {
      installationId: string;
    };
    [InstallationInitializationRoutes.INIT_LIVESTREAMING_GENERAL_ISSUE]: InfoViewParams & {
      installationId: string;
    };
  }
}

/**
 * An empty title or note counts as missing: `Boolean('')` is false, so the element is left out and
 * no bare string becomes a child of the `View`.
 */
export function InfoView({
  containerStyle,
  titleImage,
  titleImageStyle,
  title,
  titleLevel = '3',
  titleStyle,
  description,
  learnMoreDescription,
  learnMoreLink,
  extraInfoDescription,
  testID,
}: InfoViewParams & { testID?: string }) {
  return (
    <View testID={testID} style={containerStyle}>
      {titleImage && (
        <Image source={titleImage} testID="info-title-image" style={titleImageStyle ?? styles.centered} />
      )}
      {Boolean(title) && (
        <Headline
          level={titleLevel}
          alignment="center"
          testID="info-title"
          style={titleStyle ?? styles.spaceAbove}
        >
          {title}
        </Headline>
      )}
      <Text alignment="center" testID="info-description" style={styles.spaceAbove}>
        {description}
      </Text>
      {Boolean(learnMoreDescription || learnMoreLink) && (
        <View style={styles.learnMore}>
          {Boolean(learnMoreDescription) && (
            <Text level="small" alignment="center" testID="info-learn-more-description">
              {learnMoreDescription}
            </Text>
          )}
          {learnMoreLink && (
            <LearnMoreButton
              learnMoreLink={learnMoreLink}
              containerStyle={learnMoreDescription ? styles.spaceAbove : undefined}
            />
          )}
        </View>
      )}
      {Boolean(extraInfoDescription) && (
        <View style={styles.extraInfo}>
          <Image
            source={infoIcon}
            tintColor={Colors.leContentNonessential}
            testID="info-extra-info-image"
            style={styles.infoIcon}
          />
          <Text
            level="micro"
            color="subtle"
            testID="info-extra-info-description"
            style={styles.extraInfoText}
          >
            {extraInfoDescription}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * `flexShrink` in `extraInfoText` lets a long note wrap beside its icon instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  centered: { alignSelf: 'center' },
  spaceAbove: { marginTop: SylvoSpace.one },
  learnMore: { marginTop: SylvoSpace.two, padding: SylvoSpace.one, backgroundColor: Colors.leBgLevel1 },
  extraInfo: { flexDirection: 'row', margin: SylvoSpace.one },
  infoIcon: { width: 16, height: 16 },
  extraInfoText: { flexShrink: 1, marginHorizontal: SylvoSpace.half },
});
