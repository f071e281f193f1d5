import type { ReactNode } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import chevron from '@/assets/icon-chevron-right.png';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { IconCritical } from '@/sylvo/components/icons/utility/IconCritical';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text, { type TextColor } from '@/sylvo/components/text/Text.component';

type ListItemProps = { buttonText: string; secondaryText?: string; testID?: string };
type ButtonListItemProps = ListItemProps & { onPress: () => void };

const statuses = {
  information: null,
  warning: <IconWarning color="warning" size="medium" />,
  critical: <IconCritical color="critical" size="medium" />,
};

/** Opens another page. */
export const TextButtonListItem = (props: ButtonListItemProps) => <NotifyButtonListItem {...props} />;

/** Opens another page, and tells at the right whether something there wants to be seen to. */
export function NotifyButtonListItem({
  status = 'information',
  onPress,
  ...texts
}: ButtonListItemProps & { status?: keyof typeof statuses }) {
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress}>
      <Row {...texts} secondaryColor={status} icon={statuses[status]}>
        <Image source={chevron} tintColor={ColorsLight.divider} />
      </Row>
    </TouchableOpacity>
  );
}

/** Only tells something. */
export const TextListItem = (props: ListItemProps) => <Row {...props} secondaryColor="nonessential" />;

type RowProps = ListItemProps & { secondaryColor: TextColor; icon?: ReactNode; children?: ReactNode };

const Row = ({ buttonText, secondaryText, testID, secondaryColor, icon, children }: RowProps) => (
  <View testID={testID} style={styles.row}>
    <Text color="contrast" style={styles.text}>
      {buttonText}
    </Text>
    {icon}
    {secondaryText ? (
      <Text color={secondaryColor} alignment="right" style={styles.secondary}>
        {secondaryText}
      </Text>
    ) : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SylvoSpace.half,
    minHeight: 50,
    paddingHorizontal: SylvoSpace.one,
    paddingVertical: SylvoSpace.half,
  },
  text: { flexGrow: 1, flexShrink: 1 },
  secondary: { flexShrink: 1 },
});
