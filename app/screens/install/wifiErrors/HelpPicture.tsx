import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';

/** Shows what the text describes, as wide as the page's column. All these pictures are drawn in one size. */
export function HelpPicture({ source }: { source: ImageSourcePropType }) {
  return <Image source={source} resizeMode="contain" style={styles.picture} />;
}

const styles = StyleSheet.create({ picture: { width: '100%', height: 'auto', aspectRatio: 343 / 220 } });
