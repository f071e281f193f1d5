import { Image, StyleSheet, View } from 'react-native';
import actionBackground from '@/assets/action-background.jpg';
import Colors from '@/sylvo/components/colors/Colors';

/** The dark picture that stays on screen from the start of the app until there is something to show. */
export function Placeholder() {
  return (
    <View style={styles.fill}>
      <Image source={actionBackground} style={styles.picture} resizeMode="cover" />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: Colors.deBgLevel0Accent },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
