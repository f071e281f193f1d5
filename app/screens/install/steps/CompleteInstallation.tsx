/*
 * Shows the closing page of a camera installation: a picture, a headline and three lines of text
 * above a single button. The texts are looked up by key through the i18n hook. The button
 * dispatches what closeInstallWizard returns, so leaving the wizard goes through the store and the
 * page needs no navigation prop.
 */
import { Image, StyleSheet } from 'react-native';
import { CreateBasicHeader } from '@/app/components/header/CreateBasicHeader';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { JourneyComponentValidator } from '@/app/components/screen/JourneyComponentValidator';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import { closeInstallWizard } from '@/app/screens/install/closeInstallWizard';
import {
  VEYRA_ACTIVATE_INDOOR_HELP_URL,
  VEYRA_COMPLETE_YOUR_ACTIVATION_OUTDOOR_HELP_URL,
} from '@/app/state/tables/helpLinks';
import orderStatus from '@/assets/order-status.png';
import Button from '@/sylvo/components/button/Button.component';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';

/**
 * The header gets both help addresses, so the choice between indoor and outdoor is left to it and
 * the page itself reads no installation state.
 */
export const CompleteInstallationOptions = () =>
  CreateBasicHeader(false, {
    withHelp: true,
    helpNavButtonProps: {
      url: {
        indoor: VEYRA_ACTIVATE_INDOOR_HELP_URL,
        outdoor: VEYRA_COMPLETE_YOUR_ACTIVATION_OUTDOOR_HELP_URL,
      },
      op: Op.InstallationComplete,
    },
  });

/** The installer is done, and the camera will be ready within a day. */
export function CompleteInstallation() {
  const dispatch = useAppDispatch();
  // The texts under success, wait and notify double as React keys below, so their translations
  // have to differ from one another.
  const texts = useI18n({
    title: 'initialization.setup.ostrelHasBeenNotified',
    success: 'initialization.setup.activationSuccess',
    wait: 'initialization.setup.dayWaitNeeded',
    notify: 'initialization.setup.willNotifyOnceReady',
    close: 'initialization.setup.close',
  });
  return (
    <JourneyComponentValidator componentJourneyProps={{ op: Op.InstallationComplete }}>
      <LayoutWithBottomButton
        primaryButton={
          <Button size="large" text={texts.close} onPress={() => dispatch(closeInstallWizard())} />
        }
      >
        <Image testID="complete-install-success" source={orderStatus} style={styles.picture} />
        <Headline level="3" alignment="center" space={['oneTop']}>
          {texts.title}
        </Headline>
        {[texts.success, texts.wait, texts.notify].map(text => (
          <Text key={text} alignment="center" space={['oneTop']}>
            {text}
          </Text>
        ))}
      </LayoutWithBottomButton>
    </JourneyComponentValidator>
  );
}

/**
 * On a small screen the picture gives way through flexShrink and maxWidth, and contain keeps its
 * proportions while it shrinks.
 */
const styles = StyleSheet.create({ picture: { maxWidth: '100%', flexShrink: 1, resizeMode: 'contain' } });
