import { StyleSheet, View, type ViewProps } from 'react-native';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

/** Lets its content run over the inner margins of a card, from edge to edge. */
export default function CardMedia({ style, ...others }: ViewProps) {
  return <View {...others} style={[styles.media, style]} />;
}

const styles = StyleSheet.create({
  media: { marginHorizontal: -SylvoSpace.one },
});
