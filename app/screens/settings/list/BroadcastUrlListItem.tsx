import { StyleSheet, View } from 'react-native';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

/** An address for broadcast software, to be copied. */
export function BroadcastUrlListItem({ broadcastUrl, label }: { broadcastUrl: string; label?: string }) {
  return (
    <View style={styles.row}>
      {label ? <Text level="small">{label}</Text> : null}
      <Text selectable color="contrast">
        {broadcastUrl}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: SylvoSpace.one,
    backgroundColor: ColorsLight.bgLevel0,
  },
});
