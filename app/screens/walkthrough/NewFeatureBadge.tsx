import { StyleSheet, Text, View } from 'react-native';
import { YieldingSpace } from './YieldingSpace';

export function NewFeatureBadge({ text }: { text: string }) {
  return (
    <>
      <YieldingSpace height={50} />
      <View style={styles.badge}>
        <Text style={styles.text}>{text}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 30,
    minHeight: 14,
    paddingHorizontal: 4,
    borderRadius: 3,
    backgroundColor: '#FF6300',
  },
  text: { fontSize: 10, fontWeight: 'bold', color: 'white' },
});
