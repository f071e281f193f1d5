import { type ComponentProps, type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { BottomSheet } from '@/app/components/sheet/BottomSheet';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

type Answer = Pick<ComponentProps<typeof Button>, 'buttonType' | 'onPress'> & {
  text: string;
  testID?: string;
};

type QuestionSheetProps = Omit<ComponentProps<typeof BottomSheet>, 'canLeaveByPressOutside' | 'testID'> & {
  title: string;
  titleTestID?: string;
  answers: readonly [Answer, Answer];
  children: ReactNode;
};

/** Asks before something is done to a recording. However much there is to tell, the answers stay in view. */
export function QuestionSheet({ title, titleTestID, answers, children, ...sheet }: QuestionSheetProps) {
  const content = useRef<ScrollView>(null);
  return (
    <BottomSheet {...sheet}>
      <Text alignment="center" accessibilityRole="header" testID={titleTestID} style={styles.title}>
        {title}
      </Text>
      <View style={styles.separator} />
      <ScrollView
        ref={content}
        bounces={false}
        // What a deletion takes with it may stand below the fold. iOS can show its bar for a moment only.
        persistentScrollbar
        onContentSizeChange={() => content.current?.flashScrollIndicators()}
        style={styles.content}
      >
        {children}
      </ScrollView>
      <View style={styles.separator} />
      <View style={styles.answers}>
        {answers.map(({ testID, ...button }) => (
          <View key={button.text} testID={testID} style={styles.answer}>
            <Button size="medium" {...button} style={styles.button} />
          </View>
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: SylvoSpace.one, marginHorizontal: SylvoSpace.one, fontWeight: fontWeight.bold },
  separator: { height: 2, backgroundColor: ColorsLight.bgLevel0Accent },
  content: { flex: 1 },
  answers: { flexDirection: 'row', justifyContent: 'space-between', padding: SylvoSpace.one },
  answer: { width: '45%' },
  // As high as its neighbour, whose text may take two lines.
  button: { flexGrow: 1 },
});
