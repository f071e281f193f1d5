/*
 * Renders toast samples in two ways: ToastContent placed directly in the page, and a
 * ToastMessenger that is driven by two buttons. The buttons call the static show with a message
 * and an id, and the mounted messenger carries that same id.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Button from '@/sylvo/components/button/Button.component';
import ToastContent from '@/sylvo/components/notifications/toast/ToastContent.component';
import ToastMessenger from '@/sylvo/components/notifications/toast/ToastMessenger.component';
import { useEnvironment } from '@/sylvo/components/theme/theme';
import { NO_OP } from '@/sylvo/components/utilities/noOp';
import { Sample } from './Sample';

/**
 * Shared by the static toasts and the critical button. Its handler is a no-op, so pressing the
 * action changes nothing in the gallery.
 */
const action = { text: 'Netzwerkeinstellungen öffnen', onPress: NO_OP };

export function ToastSection() {
  // Both show calls and the mounted messenger must use this one string. It includes the
  // environment, so galleries rendered under different environments get different ids.
  const messenger = `gallery-${useEnvironment()}`;
  return (
    <>
      <Sample label="ToastContent: tones, with an action">
        <ToastContent text="Die Aufzeichnung beginnt um 18:30 Uhr." />
        <ToastContent type="confirmation" text="Gespeichert." />
        <ToastContent type="warning" text="Die Verbindungsgeschwindigkeit ist niedrig." action={action} />
        <ToastContent type="critical" text="Die Kamera ist nicht mehr verbunden." action={action} />
      </Sample>
      <Sample label="ToastMessenger: at the top on iOS, at the bottom on Android">
        <SafeAreaProvider style={styles.screen}>
          <View style={styles.buttons}>
            <Button
              text="Kurz"
              onPress={() => ToastMessenger.show({ type: 'confirmation', text: 'Gespeichert.' }, messenger)}
            />
            <Button
              text="Kritisch"
              buttonType="destroy"
              onPress={() =>
                ToastMessenger.show({ type: 'critical', text: 'Nicht verbunden.', action }, messenger)
              }
            />
          </View>
          <ToastMessenger id={messenger} />
        </SafeAreaProvider>
      </Sample>
    </>
  );
}

/**
 * The screen is a box 240 high that clips whatever runs past its edges. The top margin of 96 keeps
 * the buttons clear of its upper edge, where the label places toasts on iOS.
 */
const styles = StyleSheet.create({
  screen: { height: 240, overflow: 'hidden' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 96 },
});
