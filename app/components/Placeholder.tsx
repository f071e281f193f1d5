import { Image, StyleSheet, View } from 'react-native';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import actionBackground from '@/assets/action-background.jpg';
import Colors from '@/sylvo/components/colors/Colors';
import { AppStyles } from './AppStyles';

/** The dark picture that stays on screen from the start of the app until there is something to show. */
export function Placeholder() {
  return (
    <View style={[AppStyles.fitParentV, styles.dark]}>
      <OstrelStatusBar />
      <Image source={actionBackground} style={AppStyles.backgroundImage} />
    </View>
  );
}

const styles = StyleSheet.create({ dark: { backgroundColor: Colors.deBgLevel0Accent } });
