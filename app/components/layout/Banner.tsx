/*
 * Draws a message either as a coloured bar or as a dot beside small text, and has it spoken when
 * it is red. The type picks the colour, the level decides where that goes, and a press handler
 * turns the plain row into a button.
 */
import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { useSpokenMessage } from '@/app/components/hooks/useSpoken';
import chevron from '@/assets/icon-chevron-right.png';
import Colors from '@/sylvo/components/colors/Colors';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';

export enum BannerType {
  GREEN = 'green',
  YELLOW = 'yellow',
  RED = 'red',
  NEUTRAL = 'neutral',
}

export enum BannerLevel {
  /** The whole bar is coloured. */
  SEVERE = 'severe',
  /** A coloured dot before a small text, for dark screens. */
  MINOR = 'minor',
}

type BannerProps = {
  message?: string;
  type?: BannerType;
  level?: BannerLevel;
  /** Only for a coloured bar. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Also gives the banner a chevron. */
  onPress?: () => void;
  testID?: string;
};

export function Banner({
  message,
  type,
  level = BannerLevel.SEVERE,
  containerStyle,
  onPress,
  testID,
}: BannerProps) {
  // As a hook it has to run before the returns below. Other types pass `false`, which isn't
  // spoken. A red banner speaks again when its message changes, but not when it rerenders with the
  // same one.
  useSpokenMessage(type === BannerType.RED && message);
  const isMinor = level === BannerLevel.MINOR;
  // Without a type there is no colour: the bar gets no background and the dot turns white.
  const color = type && colors[type];
  // React Native ignores `false` in a style list, so a minor banner gets only the row.
  // `containerStyle` comes last and can override the bar's colour.
  const style = [styles.row, !isMinor && [{ backgroundColor: color }, containerStyle]];
  const content = (
    <>
      {isMinor && <View style={[styles.dot, { backgroundColor: color ?? Colors.buttonLabelWhite }]} />}
      <Text style={[styles.message, isMinor ? styles.minorMessage : styles.severeMessage]}>{message}</Text>
    </>
  );

  if (!onPress) {
    return (
      <View testID={testID} style={style}>
        {content}
      </View>
    );
  }
  return (
    <TouchableOpacity accessibilityRole="button" testID={testID} onPress={onPress} style={style}>
      {content}
      <Image source={chevron} tintColor={Colors.buttonLabelWhite} />
    </TouchableOpacity>
  );
}

/**
 * `Record` makes the compiler demand a colour for each type, including one added later.
 */
const colors: Record<BannerType, string> = {
  [BannerType.GREEN]: Colors.utilityConfirmation,
  [BannerType.YELLOW]: Colors.utilityWarning,
  [BannerType.RED]: Colors.utilityCritical,
  [BannerType.NEUTRAL]: Colors.deContentSubtle,
};

/**
 * `flex: 1` gives the message the free width, which pushes the chevron to the right. The row has
 * only a minimum height, so a long message can make it grow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: SylvoTouchTargetSize.default,
    paddingVertical: SylvoSpace.threeQuarter,
    paddingLeft: SylvoSpace.one,
    paddingRight: SylvoSpace.quarter,
  },
  dot: { width: 8, height: 8, marginRight: SylvoSpace.half, borderRadius: 4 },
  message: { flex: 1 },
  severeMessage: { color: Colors.buttonLabelWhite, fontSize: 14, fontWeight: fontWeight.bold },
  minorMessage: {
    color: Colors.deButtonMinimalSecondaryLabelActive,
    fontSize: 12,
    fontWeight: fontWeight.semibold,
  },
});
