/*
 * Shows the divider in its colours, at double width and upright.
 */
import { View } from 'react-native';
import Divider from '@/sylvo/components/divider/Divider.component';
import { Sample } from './Sample';

export function DividerSection() {
  // The upright divider stands in a box of fixed height, which gives it a length to fill.
  return (
    <>
      <Sample label="colours, and two wide">
        {(['divider', 'level0-accent', 'level1-accent', 'level2-accent', 'level3-accent'] as const).map(
          color => (
            <Divider key={color} color={color} />
          ),
        )}
        <Divider width="two" />
      </Sample>
      <Sample label="vertical">
        <View style={{ height: 40 }}>
          <Divider orientation="vertical" />
        </View>
      </Sample>
    </>
  );
}
