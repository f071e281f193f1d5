import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  StyleSheet,
  Text,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from 'react-native';
import { getContentColor } from '@/sylvo/components/colors/colorArithmetic';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import SportIcon from '@/sylvo/components/icons/sport/SportIcon.component';
import { type SpaceProps, withSpace } from '@/sylvo/components/spacing/withSpace';
import { type AvatarSize, avatarSizes, avatarTextSizes } from './avatarSizes';
import { GroupIcon, OrgIcon, UserIcon } from './placeholders';

type AvatarProps = TouchableOpacityProps & {
  /** Whose picture it is. */
  type: 'user' | 'org' | 'group' | 'team';
  size?: AvatarSize;
  /** Stands before everything else. */
  imageUrl?: ImageSourcePropType;
  /** Initials or a number. */
  text?: string | number;
  /** A key of the sport icons. */
  sport?: string | null;
  /** Fills the circle: six hexadecimal digits, or 'rgb(…)' and 'rgba(…)' with commas. */
  primaryColor?: string;
  /** The ring around it. */
  secondaryColor?: string;
};

/** What an avatar of any kind takes. */
export type AvatarAttributes = Omit<AvatarProps, 'type' | 'text' | 'sport'> & SpaceProps;

function Avatar({
  type,
  size = 'medium',
  imageUrl,
  text,
  sport,
  primaryColor,
  secondaryColor,
  onPress,
  style,
  ...others
}: AvatarProps) {
  const { box, outerRing, innerRing } = avatarSizes[size];
  const isOwnerKnown = Boolean(text) || Boolean(sport);
  const fill = (isOwnerKnown && cssColor(primaryColor)) || '#45515E';
  const ring = (isOwnerKnown && cssColor(secondaryColor)) || 'rgba(255, 255, 255, 0.06)';
  const contentColor = isOwnerKnown ? getContentColor(primaryColor ?? '') : 'rgba(255, 255, 255, 0.9)';

  function circle(backgroundColor: string, children: ReactNode, borderWidth = innerRing) {
    return (
      <View style={[styles.circle, { backgroundColor, borderColor: ring, borderWidth }]}>{children}</View>
    );
  }

  function content() {
    if (imageUrl) {
      return (
        <View style={styles.picture}>
          <Image source={imageUrl} style={{ width: '100%', height: box - 2 * outerRing }} />
        </View>
      );
    }
    if (text) {
      return circle(
        fill,
        <Text
          numberOfLines={1}
          ellipsizeMode="clip"
          // Part of a picture that doesn't grow.
          allowFontScaling={false}
          style={[styles.text, { color: contentColor }, type !== 'team' && avatarTextSizes[type][size]]}
        >
          {text}
        </Text>,
      );
    }
    switch (type) {
      case 'group':
        return circle(ColorsLight.identityDefault, <GroupIcon />);
      case 'org':
        return circle(ColorsLight.identityDefault, <OrgIcon />);
      case 'team':
        return circle(fill, <SportIcon sportName={sport} color={contentColor} />);
      default:
        return circle(ColorsLight.identityDefault, <UserIcon />, 2);
    }
  }

  const isTextShown = Boolean(text) && !imageUrl;
  const name = others.accessibilityLabel ?? (onPress && !isTextShown ? ownerNames[type] : undefined);
  // Without a name and a purpose it is decoration, which a screen reader passes over.
  const isStop = Boolean(onPress ?? name);
  const Box = onPress ? TouchableOpacity : View;

  return (
    <Box
      accessible={isStop}
      accessibilityRole={isStop ? (onPress ? 'button' : 'image') : undefined}
      {...others}
      accessibilityLabel={name}
      onPress={onPress}
      style={[
        style,
        styles.box,
        { width: box, height: box, minWidth: box, minHeight: box, borderWidth: outerRing },
      ]}
    >
      {content()}
    </Box>
  );
}

export default withSpace(Avatar);

/** What a screen reader calls a button that shows no text, unless the caller knows better. */
const ownerNames = { user: 'User', org: 'Organization', group: 'Group', team: 'Team' };

function cssColor(color?: string) {
  return color && !color.includes(',') ? `#${color.replace('#', '')}` : color;
}

const styles = StyleSheet.create({
  box: { borderRadius: 50, borderColor: 'transparent', overflow: 'hidden' },
  picture: { flex: 1, borderRadius: 100, overflow: 'hidden' },
  circle: { flex: 1, borderRadius: 100, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  text: { fontWeight: 'bold', textAlign: 'center', textTransform: 'uppercase' },
});
