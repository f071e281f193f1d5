/*
 * Lets a user name a camera and saves the name through renameCamera. SetName reads the
 * installation from the store and hands it to NameForm, which holds the typed text and two flags,
 * one for a save under way and one for a save that failed. The button and the keyboard's done key
 * both end in save, which dispatches the rename together with a callback. That callback resets the
 * flags and then tells the parent of a success, or the user of a failure.
 */
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { Instructions } from '@/app/components/layout/Instructions';
import { LayoutWithBottomButton } from '@/app/components/layout/LayoutWithBottomButton';
import { OnDisplayLogHelper } from '@/app/components/OnDisplayLogHelper';
import { Toast } from '@/app/components/Toast';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { isKivo } from '@/app/state/rules/installationKind';
import { AppConnectivitySelectors } from '@/app/state/selectors/appConnectivity';
import { getInstallationIdFromState } from '@/app/state/selectors/currentInstallation';
import { getInstallation } from '@/app/state/selectors/installations';
import Button from '@/sylvo/components/button/Button.component';
import Input from '@/sylvo/components/input/Input.component';
import { renameCamera } from './renameCamera';

type SetNameProps = {
  /** Absent: the installation whose screens are open. */
  installationId?: string;
  /**
   * Absent: the translated “done” text.
   */
  buttonText?: string;
  /** Called when the name is saved, or was not changed. By then the user may have left. */
  onComplete?: () => void;
  /** Stands above the save button. */
  secondaryButton?: ReactNode;
};

/** The form with which users name their camera. */
export function SetName({ installationId, ...others }: SetNameProps) {
  // An empty id counts as absent here and leads to the current installation too.
  const installation = useAppSelector(state =>
    getInstallation(state, installationId || getInstallationIdFromState(state)),
  );
  // Until the store has the installation nothing is drawn, so NameForm can read its fields without
  // checking for undefined.
  return installation && <NameForm installation={installation} {...others} />;
}

function NameForm({
  installation,
  buttonText,
  onComplete,
  secondaryButton,
}: Omit<SetNameProps, 'installationId'> & { installation: InstallationRecord }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isConnected = useAppSelector(AppConnectivitySelectors.connectedToLocalDevice);
  // As it was at first: after a failed return the next try still has to lead back there.
  const [isOnCameraWifi] = useState(isConnected);
  // Until something is typed it is the camera's name, which others change as well.
  const [typedName, setTypedName] = useState<string>();
  // An emptied field is '' and not undefined, so it stays empty instead of springing back to the
  // stored name. With the stored name “Gym”: nothing typed shows “Gym”, and clearing the field
  // shows '' and disables the button.
  const name = typedName ?? installation.name ?? '';
  const [isSaving, setIsSaving] = useState(false);
  // Stays set while the user types; the next save clears it.
  const [hasFailed, setHasFailed] = useState(false);
  const texts = useI18n({
    title: 'setName.nameYourCameraTitle',
    label: 'setName.cameraNameLabel',
    portableDetails: 'setName.kivoCameraDetails',
    portableExample: 'setName.kivoCameraInputPlaceholder',
    fixedDetails: 'setName.fixedCameraDetails',
    fixedExample: 'setName.fixedCameraInputPlaceholder',
    done: 'setName.done',
    notSaved: 'setName.unableToSaveError',
  });
  // Chooses the wording alone. Saving goes the same way for both kinds of camera.
  const isPortable = isKivo(installation);
  const isDisabled = name === '' || isSaving;

  function save() {
    // The keyboard's done key calls save without going through the button, so the button's
    // disabled state alone would not stop an empty name or a second save.
    if (isDisabled) return;
    setIsSaving(true);
    setHasFailed(false);
    // renameCamera calls this after it has tried to bring the phone back to the camera's Wi-Fi, so
    // the button spins during the return as well. A name that was saved counts as saved even if
    // that return failed.
    function onDone(isSaved: boolean) {
      setIsSaving(false);
      setHasFailed(!isSaved);
      if (isSaved) {
        // Lets the field follow the stored name again, including later changes made by others.
        setTypedName(undefined);
        onComplete?.();
      } else if (!navigation.isFocused()) {
        // The form's own error message cannot be seen from another screen, so there the failure is
        // told in a toast.
        Toast.show({ text: texts.notSaved, position: 'top', mode: 'critical', duration: 0 });
      }
    }
    // An unchanged name is sent through as well: renameCamera skips the saving, reports it as
    // saved, and onComplete runs.
    dispatch(renameCamera({ installation, name, isOnCameraWifi, onDone }));
  }

  return (
    <OnDisplayLogHelper op={Op.NameVenue} installation={installation}>
      <LayoutWithBottomButton
        testID="camera-name-done-button"
        errorMessage={hasFailed ? texts.notSaved : undefined}
        secondaryButton={secondaryButton}
        primaryButton={
          <Button
            size="large"
            text={buttonText ?? texts.done}
            testID="name-camera-save-button"
            status={isSaving ? 'spinning' : undefined}
            isDisabled={isDisabled}
            staysReadable={isSaving}
            onPress={save}
          />
        }
      >
        <Instructions title={texts.title} details={isPortable ? texts.portableDetails : texts.fixedDetails} />
        <Input
          size="large"
          label={texts.label}
          placeholder={isPortable ? texts.portableExample : texts.fixedExample}
          value={name}
          onChangeText={setTypedName}
          returnKeyType="done"
          onSubmitEditing={save}
          isDisabled={isSaving}
          testID="camera-location-text"
          style={styles.field}
        />
      </LayoutWithBottomButton>
    </OnDisplayLogHelper>
  );
}

const styles = StyleSheet.create({ field: { alignSelf: 'stretch' } });
