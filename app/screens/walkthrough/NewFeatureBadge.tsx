import { StyleSheet, Text, View } from 'react-native';

export function NewFeatureBadge({ text }: { text: string }) {
  return (
    <View style={styles.badge}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 30,
    minHeight: 14,
    marginTop: 50,
    paddingHorizontal: 4,
    borderRadius: 3,
    backgroundColor: '#FF6300',
  },
  text: { fontSize: 10, fontWeight: 'bold', color: 'white' },
});
