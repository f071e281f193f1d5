/*
 * Lists three reasons for turning notifications on, above a main button and, until permission is
 * granted, a smaller one to decline. Permission state and actions come from
 * useNotificationPermission, while the kind of installation picks the reasons and the picture.
 * Answering the phone's question or visiting its settings doesn't move the flow on by itself: the
 * page rerenders, and once isGranted is true the main button continues.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { Instructions } from '@/app/components/layout/Instructions';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { useI18n } from '@/app/i18n/useI18n';
import { isKivo } from '@/app/state/rules/installationKind';
import { getInstallationIdFromState } from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import kivoNotificationGraphic from '@/assets/kivo-notification-graphic.png';
import notificationGraphic from '@/assets/notification-graphic.png';
import Button from '@/sylvo/components/button/Button.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { useNotificationPermission } from './useNotificationPermission';

type NotificationsPromptProps = {
  /** Leads to the next step of the flow. */
  navigateForward: () => void;
};

/** A step that asks the user for notifications about their cameras: in the app first, then on the phone. */
export const NotificationsPrompt = withNavigationEvents(Prompt);

/**
 * A function declaration is hoisted, so the withNavigationEvents call above can already use it. As
 * a const it would not be initialised at that point.
 */
function Prompt({ navigateForward }: NotificationsPromptProps) {
  const { isGranted, isBusy, allow, reject } = useNotificationPermission();
  const isPortable = useAppSelector(state =>
    isKivo(getInstallation(state, getInstallationIdFromState(state))),
  );
  const texts = useI18n({
    title: 'notificationPrompt.title',
    details: 'notificationPrompt.details',
    lowBatteryAlerts: 'notificationPrompt.lowBatteryAlerts',
    cameraUpdates: 'notificationPrompt.cameraUpdates',
    recordingStatus: 'notificationPrompt.recordingStatus',
    schedulingErrors: 'notificationPrompt.schedulingErrors',
    goOn: 'notificationPrompt.continueButtonText',
    turnOn: 'notificationPrompt.turnOnNotifications',
    notNow: 'notificationPrompt.notRightNowButtonText',
  });
  // A portable installation leads with low battery and leaves out scheduling errors; the others do
  // the reverse. The texts also serve as React keys below, so no two reasons in a list may read
  // the same.
  const reasons = isPortable
    ? [texts.lowBatteryAlerts, texts.cameraUpdates, texts.recordingStatus]
    : [texts.cameraUpdates, texts.recordingStatus, texts.schedulingErrors];

  // Leaves the step in every case, unlike allow, which calls navigateForward only when the phone
  // was asked before and allows notifications already.
  function decline() {
    reject();
    navigateForward();
  }

  // While the phone's question is open, declining is disabled, so the user can't leave the step
  // behind it. The main button only spins: a press still reaches allow, which returns early while
  // isBusy.
  return (
    <LayoutWithBottomButton
      secondaryButton={
        !isGranted && (
          <Button
            buttonType="subtle"
            buttonStyle="minimal"
            size="small"
            text={texts.notNow}
            testID="allow-notifications-not-yet-button"
            isDisabled={isBusy}
            onPress={decline}
            style={styles.decline}
          />
        )
      }
      primaryButton={
        <Button
          size="large"
          text={isGranted ? texts.goOn : texts.turnOn}
          testID="allow-notifications-allow-button"
          status={isBusy ? 'spinning' : undefined}
          onPress={() => (isGranted ? navigateForward() : allow(navigateForward))}
        />
      }
    >
      <Instructions title={texts.title} details={texts.details} />
      <View>
        {reasons.map(reason => (
          <Text key={reason} alignment="center">{`• ${reason}`}</Text>
        ))}
      </View>
      <Image
        source={isPortable ? kivoNotificationGraphic : notificationGraphic}
        resizeMode="contain"
        style={styles.picture}
      />
    </LayoutWithBottomButton>
  );
}

const styles = StyleSheet.create({
  decline: { marginBottom: 4 },
  // Takes the height that is left, and reaches over the page's margins to the edges of the screen.
  picture: {
    flexGrow: 1,
    flexBasis: 0,
    minHeight: 140,
    marginTop: SylvoSpace.half,
    alignSelf: 'stretch',
    marginHorizontal: -SylvoSpace.two,
    // Without "auto" the picture would be as large as its file.
    width: 'auto',
    height: 'auto',
  },
});
