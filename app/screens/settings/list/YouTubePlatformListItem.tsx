import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/app/i18n/useI18n';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

export function YouTubePlatformListItem() {
  const { title } = useI18n({ title: 'settings.youtubeLive' });
  return (
    <View style={styles.row}>
      <Text level="small" color="contrast">
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingLeft: SylvoSpace.one, paddingBottom: 10, backgroundColor: ColorsLight.bgLevel1 },
});
