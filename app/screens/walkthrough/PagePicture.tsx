import { Image, type ImageSourcePropType, type ImageStyle, useWindowDimensions } from 'react-native';
import { maxUIWidth } from '@/app/components/AppStyles';
import { yielding } from './YieldingSpace';

type PagePictureProps = {
  source: ImageSourcePropType;
  /** Makes the picture as wide as the screen, and this many times as high. Absent: its own size. */
  heightByWidth?: number;
};

/** Gives way to the text below it where the screen is low. */
export function PagePicture({ source, heightByWidth }: PagePictureProps) {
  const width = Math.min(useWindowDimensions().width, maxUIWidth);
  const size: ImageStyle | undefined = heightByWidth ? { width, height: width * heightByWidth } : undefined;
  return <Image source={source} style={[yielding, { resizeMode: 'contain' }, size]} />;
}
