import { type ReactNode, useState } from 'react';
import { Text as PlainText, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Instructions } from '@/app/components/layout/Instructions';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { getErrorMessage, logError } from '@/app/logging/logging';
import { opener } from '@/platform/opener';
import type { SettingsPage } from '@/platform/opener.types';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { IconWiFiWarning } from '@/sylvo/components/icons/device/IconWiFiWarning';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { textLevels } from '@/sylvo/components/text/textStyles';
import { RetryButton } from './RetryButton';

type WifiErrorPageProps = {
  /** Begins the test ids of the page and of its buttons. */
  testID: string;
  hasIcon?: boolean;
  texts: { title: string; instructions?: string; openSettings?: string; retry: string };
  /** What to do in the settings, one after the other. */
  steps?: readonly string[];
  /** Where the phone has to be changed before a retry makes sense. */
  settingsPage?: SettingsPage;
  onRetry: () => void | Promise<void>;
  secondaryButton?: ReactNode;
  /** What the settings look like, or more advice. */
  children: ReactNode;
};

/** Sends people to the phone's settings first, and then lets them retry. */
export function WifiErrorPage({
  testID,
  hasIcon = false,
  texts,
  steps,
  settingsPage,
  onRetry,
  secondaryButton,
  children,
}: WifiErrorPageProps) {
  const [settingsOpened, setSettingsOpened] = useState(false);

  function openSettings(page: SettingsPage) {
    setSettingsOpened(true);
    opener.openSettings(page).catch(error => {
      // Some phones keep a page to themselves. The instructions say where to find it.
      logError(`Could not open the phone's settings. ${getErrorMessage(error)}`, 'WifiErrorPage');
    });
  }

  return (
    <LayoutWithBottomButton
      testID={`${testID}-button`}
      secondaryButton={secondaryButton}
      primaryButton={
        settingsPage && !settingsOpened ? (
          <Button
            size="large"
            text={texts.openSettings}
            testID={`${testID}-go-to-phone-settings-button`}
            onPress={() => openSettings(settingsPage)}
          />
        ) : (
          <RetryButton text={texts.retry} testID={`${testID}-retry-connection-button`} onPress={onRetry} />
        )
      }
    >
      {hasIcon && <IconWiFiWarning size="large" color="warning" space={['oneTop', 'halfBottom']} />}
      {texts.instructions ? (
        <Instructions
          title={texts.title}
          details={texts.instructions}
          style={[styles.instructions, hasIcon && styles.belowIcon]}
        />
      ) : (
        <Headline level="3" alignment="center" space={['twoBottom']}>
          {texts.title}
        </Headline>
      )}
      {steps && (
        <View style={styles.steps}>
          {steps.map(step => (
            <Text key={step}>{step}</Text>
          ))}
        </View>
      )}
      {settingsPage && settingsOpened && (
        <TouchableOpacity
          accessibilityRole="link"
          onPress={() => openSettings(settingsPage)}
          style={styles.settingsLink}
        >
          <PlainText style={styles.settingsLinkText}>{texts.openSettings}</PlainText>
        </TouchableOpacity>
      )}
      {children}
    </LayoutWithBottomButton>
  );
}

/** Makes the line of text high enough for a thumb, without moving it. */
const linkPadding = 10;

const styles = StyleSheet.create({
  instructions: { marginBottom: SylvoSpace.one },
  belowIcon: { marginTop: 0 },
  steps: { width: '100%', marginBottom: SylvoSpace.one },
  settingsLink: {
    marginTop: -linkPadding,
    marginBottom: SylvoSpace.two - linkPadding,
    paddingVertical: linkPadding,
  },
  settingsLinkText: {
    ...textLevels.default,
    color: ColorsLight.linkArticleText,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
});
