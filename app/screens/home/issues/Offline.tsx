/*
 * Offers three pictures of a camera's light, for none, yellow and red, and opens the
 * troubleshooting page for the one that is pressed. Each option carries its own troubleshooting
 * state, which travels with the camera's id as a route parameter. The page works without an
 * installation as well, and an install attempt changes only where the yellow light leads.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { OnDisplayLogHelper } from '@/app/components/OnDisplayLogHelper';
import { useI18n } from '@/app/i18n/useI18n';
import type { Op } from '@/app/logging/Op';
import { openRoute } from '@/app/state/navigation/openRoute';
import { InstallationIssuesRoutes } from '@/app/state/navigation/routes';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { TroubleshootingState } from '@/app/state/records/TroubleshootingState';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { useCameraLights } from './cameraLights';
import { Diagnosis } from './Diagnosis';
import { TroubleshootingOption } from './TroubleshootingOption';

type OfflineProps = {
  /**
   * Left out when there is no record to refer to. The pictures, the log and the advice page are
   * then all given undefined.
   */
  installation?: InstallationRecord;
  /** Under which the usage events tell of this page. */
  op: Op;
  /** The user is about to install the camera over its own Wi-Fi. */
  installAttempt?: boolean;
};

/** Asks which light an unreachable camera shows, and leads to the advice for it. */
export function Offline({ installation, op, installAttempt = false }: OfflineProps) {
  const navigation = useNavigation();
  // Gives one picture for each of the options below, under none, yellow and red.
  const pictures = useCameraLights(installation);
  const texts = useI18n({
    title: 'installation.issues.offline.cameraConnectionIssue',
    message: 'installation.issues.offline.unableToCommunicate',
    noLight: 'installation.issues.offline.noLight',
    yellowLight: 'installation.issues.offline.yellowLight',
    redLight: 'installation.issues.offline.redLight',
  });

  // Takes the state as its argument, so that one handler serves all three options. The optional
  // chaining lets the advice open without a camera's id.
  const openAdvice = (troubleshootingState: TroubleshootingState) =>
    openRoute(navigation, InstallationIssuesRoutes.ISSUES_TROUBLESHOOTING, {
      troubleshootingState,
      installationId: installation?.installationId,
    });

  // Here includeDismissedLog leaves the dismissal to the helper, while NetworkIssues logs its own
  // because it adds the reasons. Only the yellow option depends on installAttempt; no light and
  // red lead to the same advice either way.
  return (
    <OnDisplayLogHelper op={op} installation={installation} includeDismissedLog>
      <ScrollView bounces={false} overScrollMode="never" testID="camera-connection-scroll-view">
        <View style={[AppStyles.readableWidth, styles.content]}>
          <Diagnosis title={texts.title} message={texts.message} containerStyle={styles.diagnosis} />
          <TroubleshootingOption
            testID="no-lights"
            imageSource={pictures.none}
            title={texts.noLight}
            option={TroubleshootingState.noLights}
            onPress={openAdvice}
          />
          <TroubleshootingOption
            testID="yellow-lights"
            imageSource={pictures.yellow}
            title={texts.yellowLight}
            option={
              installAttempt
                ? TroubleshootingState.yellowLightsInstallOverWifi
                : TroubleshootingState.yellowLights
            }
            onPress={openAdvice}
          />
          <TroubleshootingOption
            testID="red-lights"
            imageSource={pictures.red}
            title={texts.redLight}
            option={TroubleshootingState.redLights}
            onPress={openAdvice}
          />
        </View>
      </ScrollView>
    </OnDisplayLogHelper>
  );
}

/**
 * The column's gap separates all its children equally. The diagnosis adds SylvoSpace.half to that,
 * which sets it apart from the options.
 */
const styles = StyleSheet.create({
  content: { gap: SylvoSpace.one, paddingHorizontal: SylvoSpace.two, paddingVertical: SylvoSpace.one },
  diagnosis: { marginBottom: SylvoSpace.half },
});
