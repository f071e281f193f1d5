import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { speech } from '@/platform/speech';
import { IconCritical } from '@/sylvo/components/icons/utility/IconCritical';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { wrapping } from './wrapping';

type HelpTextProps = { children?: string; hasError?: boolean; testID?: string };

/** The small line under a form control. */
export default function HelpText({ children, hasError = false, testID }: HelpTextProps) {
  // An error often comes while the reader is elsewhere, at the button that was pressed.
  useEffect(() => {
    if (hasError && children) speech.speak(children);
  }, [hasError, children]);

  return (
    <View style={styles.line}>
      {hasError && <IconCritical size="small" color="critical" space={['quarterRight']} />}
      <Text level="micro" color={hasError ? 'critical' : 'subtle'} testID={testID} style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', marginTop: SylvoSpace.quarter },
  text: wrapping,
});
