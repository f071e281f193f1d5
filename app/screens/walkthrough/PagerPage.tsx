import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import Button from '@/sylvo/components/button/Button.component';
import Colors from '@/sylvo/components/colors/Colors';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';

type PagerPageProps = {
  buttonText: string;
  buttonTestID?: string;
  onComplete?: () => void;
  children?: ReactNode;
};

export function PagerPage({ buttonText, buttonTestID, onComplete, children }: PagerPageProps) {
  return (
    <PageFrame
      contentStyle={styles.belowTop}
      buttons={<Button size="large" text={buttonText} testID={buttonTestID} onPress={onComplete} />}
    >
      {children}
    </PageFrame>
  );
}

type PageFrameProps = { buttons: ReactNode; contentStyle?: StyleProp<ViewStyle>; children?: ReactNode };

/** Content that scrolls above buttons that don't. */
export function PageFrame({ buttons, contentStyle, children }: PageFrameProps) {
  return (
    <View style={styles.page}>
      <OstrelStatusBar contentType="transparent" />
      <ScrollView
        bounces={false}
        overScrollMode="never"
        style={styles.scrollArea}
        contentContainerStyle={[styles.content, contentStyle]}
      >
        {children}
      </ScrollView>
      <View style={styles.buttons}>{buttons}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', alignItems: 'center', backgroundColor: Colors.leBgLevel0 },
  scrollArea: { flex: 1, width: '100%' },
  content: { flexGrow: 1, alignItems: 'center' },
  belowTop: { paddingTop: 40 },
  buttons: { alignSelf: 'stretch', marginVertical: SylvoSpace.one, marginHorizontal: 44 },
});
