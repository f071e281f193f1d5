import { StyleSheet } from 'react-native';
import { useNotificationPermission } from '@/app/components/notifications/useNotificationPermission';
import { useI18n } from '@/app/i18n/useI18n';
import notificationsHero from '@/assets/notifications-hero.png';
import Button from '@/sylvo/components/button/Button.component';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { PagePicture } from './PagePicture';
import { PageFrame } from './PagerPage';
import { pageStyles } from './pageStyles';

/** Goes away by itself once notifications are fully allowed. */
export function NotificationsPage({ onComplete }: { onComplete?: () => void }) {
  const { isGranted, isBusy, allow, reject } = useNotificationPermission();
  const texts = useI18n({
    title: 'notificationPrompt.gettingStarted.title',
    details: 'notificationPrompt.gettingStarted.details',
    notNow: 'notificationPrompt.notRightNowButtonText',
    turnOn: 'notificationPrompt.turnOnNotifications',
  });

  function decline() {
    reject();
    onComplete?.();
  }

  return (
    <PageFrame
      isCentered
      picture={<PagePicture source={notificationsHero} />}
      buttons={
        <>
          <Button
            buttonType="subtle"
            buttonStyle="minimal"
            size="small"
            text={texts.notNow}
            testID="skip-notifications-button"
            onPress={decline}
            style={styles.decline}
          />
          <Button
            size="large"
            text={texts.turnOn}
            testID="notifications-button"
            status={isBusy ? 'spinning' : undefined}
            isDisabled={isBusy}
            staysReadable
            onPress={() => (isGranted ? onComplete?.() : allow())}
          />
        </>
      }
    >
      <Headline level="2" alignment="center" style={pageStyles.title}>
        {texts.title}
      </Headline>
      <Text alignment="center" style={pageStyles.text}>
        {texts.details}
      </Text>
    </PageFrame>
  );
}

const styles = StyleSheet.create({ decline: { marginBottom: 4 } });
