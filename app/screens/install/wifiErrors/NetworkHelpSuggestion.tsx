/*
 * Draws one piece of network advice as a bordered card: an icon, a bold headline and the
 * instructions, centred one below the other. It keeps no state and takes its texts already
 * translated.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontWeight } from '@/app/components/AppStyles';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import type { IconAttributes } from '@/sylvo/components/icons/createIcon';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';

type NetworkHelpSuggestionProps = {
  /**
   * The component itself and not a drawn element, so that the card decides on size and colour and
   * all cards look alike.
   */
  icon: ComponentType<IconAttributes>;
  headline: string;
  instructions: string;
};

/**
 * The icon gets a capital letter here because JSX takes a lower-case tag for a built-in element.
 */
export function NetworkHelpSuggestion({ icon: Icon, headline, instructions }: NetworkHelpSuggestionProps) {
  return (
    <View style={styles.card}>
      <Icon size="medium" color="information" space={['halfBottom']} />
      <Text alignment="center" style={styles.headline}>
        {headline}
      </Text>
      <Text alignment="center">{instructions}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    alignItems: 'center',
    marginBottom: SylvoSpace.one,
    padding: SylvoSpace.one,
    borderWidth: 1,
    borderColor: ColorsLight.bgLevel1Accent,
    backgroundColor: ColorsLight.bgLevel1,
  },
  headline: { fontWeight: fontWeight.bold },
});
