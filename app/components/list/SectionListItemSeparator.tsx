import { View } from 'react-native';
import { useColors } from '@/sylvo/components/theme/theme';

/** The line between the rows of a list. */
export function SectionListItemSeparator() {
  const { bgLevel3 } = useColors();
  return <View style={{ width: '100%', height: 1, backgroundColor: bgLevel3 }} />;
}
