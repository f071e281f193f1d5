import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { OstrelStatusBar } from '@/app/components/screen/OstrelStatusBar';
import Button from '@/sylvo/components/button/Button.component';
import Colors from '@/sylvo/components/colors/Colors';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { YieldingSpace } from './YieldingSpace';

type PagerPageProps = {
  buttonText: string;
  buttonTestID?: string;
  onComplete?: () => void;
  /** Stands above the rest, and gives way to it where the screen is low. */
  picture?: ReactNode;
  children?: ReactNode;
};

export function PagerPage({ buttonText, buttonTestID, onComplete, ...content }: PagerPageProps) {
  return (
    <PageFrame
      {...content}
      buttons={<Button size="large" text={buttonText} testID={buttonTestID} onPress={onComplete} />}
    />
  );
}

type PageFrameProps = Pick<PagerPageProps, 'picture' | 'children'> & {
  buttons: ReactNode;
  isCentered?: boolean;
};

/** Content that scrolls above buttons that don't. */
export function PageFrame({ picture, buttons, isCentered = false, children }: PageFrameProps) {
  return (
    <View style={styles.page}>
      <OstrelStatusBar contentType="transparent" />
      {isCentered ? <View style={styles.freeHeight} /> : <YieldingSpace height={40} />}
      {picture}
      {Boolean(picture) && <YieldingSpace height={64} />}
      <ScrollView
        bounces={false}
        overScrollMode="never"
        style={[styles.scrollArea, isCentered && styles.asHighAsContent]}
        contentContainerStyle={[AppStyles.readableWidth, styles.content]}
      >
        {children}
      </ScrollView>
      {isCentered && <View style={styles.freeHeight} />}
      <View style={[AppStyles.readableWidth, styles.buttons]}>{buttons}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', alignItems: 'center', backgroundColor: Colors.leBgLevel0 },
  freeHeight: { flexGrow: 1 },
  scrollArea: { width: '100%' },
  asHighAsContent: { flexGrow: 0 },
  content: { flexGrow: 1, alignItems: 'center' },
  buttons: { paddingVertical: SylvoSpace.one, paddingHorizontal: 44 },
});
