/*
 * Shows a card over a scrim, with the caller's content above a centred text and a block button. It
 * keeps no state: a dismissal is just reported, and the card stays until the caller passes isOpen
 * as false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import ModalPresenter from '@/sylvo/components/modal/ModalPresenter.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

type AlertModalProps = {
  isOpen: boolean;
  /** Stands above the text. */
  children: ReactNode;
  text: string;
  buttonText: string;
  /** By the button, the back key or a press beside the card. */
  onDismiss: () => void;
};

export function AlertModal({ isOpen, children, text, buttonText, onDismiss }: AlertModalProps) {
  // The light environment is fixed because the card and scrim take their colours straight from
  // ColorsLight; text that followed a dark theme could become unreadable on it.
  return (
    <ModalPresenter
      isOpen={isOpen}
      presentation="card"
      backdropColor={ColorsLight.bgScrim}
      onLeave={onDismiss}
    >
      <EnvironmentProvider envOverride="light">
        <View style={styles.card}>
          {children}
          <View style={styles.words}>
            <Text alignment="center" space={['oneBottom']}>
              {text}
            </Text>
            <Button isBlock text={buttonText} onPress={onDismiss} />
          </View>
        </View>
      </EnvironmentProvider>
    </ModalPresenter>
  );
}

/**
 * The padding belongs to the words, so children reach the card's edges, and the hidden overflow
 * clips them to its rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: 270,
    overflow: 'hidden',
    borderRadius: SylvoSpace.half,
    backgroundColor: ColorsLight.bgLevel0,
  },
  words: { padding: SylvoSpace.one },
});
