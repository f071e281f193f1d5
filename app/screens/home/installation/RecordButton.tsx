/*
 * Draws a round or square add button over the corner of its parent and, on a press, starts a new
 * recording for the installation it was given. The team comes from the shared newRecording state
 * and the installation from the caller. Both go into a dispatched action, after which the form's
 * route is opened.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { squareDefaultHitSlop } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { createNewRecording } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { openRoute } from '@/app/state/navigation/openRoute';
import { ModalRoutes } from '@/app/state/navigation/routes';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { os } from '@/platform/os';
import Colors from '@/sylvo/components/colors/Colors';
import { IconAdd } from '@/sylvo/components/icons/action/IconAdd';
import { SylvoSpace, SylvoTouchTargetSize } from '@/sylvo/components/spacing/spacing';

/** Opens the form for a new recording, with the team that was chosen last. */
export function RecordButton({ installation }: { installation: InstallationRecord }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // May be unset when no team was chosen; the value is handed on as it is.
  const selectedTeamId = useAppSelector(({ newRecording }) => newRecording.selectedTeamId);

  // The route gets no parameters, so the form can't learn the installation or team from them. The
  // dispatch carries both and has to come before the form opens.
  function openForm() {
    dispatch(createNewRecording(installation.installationId, selectedTeamId));
    openRoute(navigation, ModalRoutes.NEW_RECORDING);
  }

  // The button shows only an icon, so the translated label is what a screen reader has to
  // announce.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={OstrelI18n.t('recordings.new')}
      testID="record-button"
      hitSlop={squareDefaultHitSlop}
      onPress={openForm}
      style={styles.button}
    >
      <IconAdd size={null} color="white" style={styles.icon} />
    </TouchableOpacity>
  );
}

/**
 * Used for width, height and the Android radius alike: half of the side makes a full circle there,
 * while other platforms get a square with corners of 4. It must stay above the styles, which read
 * it while the module loads.
 */
const SIZE = SylvoTouchTargetSize.default;

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: SylvoSpace.one,
    bottom: SylvoSpace.one,
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: os.name === 'android' ? SIZE / 2 : 4,
    backgroundColor: Colors.utilityAction,
  },
  icon: { width: 40, height: 40 },
});
