/*
 * Shows an alert that opens at the press of a button, with a long text and two long action labels.
 */
import { useState } from 'react';
import Alert from '@/sylvo/components/alert/Alert.component';
import Button from '@/sylvo/components/button/Button.component';
import { Sample } from './Sample';

export function AlertSection() {
  const [isOpen, setIsOpen] = useState(false);
  // The alert is shown according to isOpen, so both actions and cancelling have to reset it here.
  const close = () => setIsOpen(false);
  return (
    <Sample label="always light" isRow>
      <Button text="Öffnen" onPress={() => setIsOpen(true)} />
      <Alert
        isOpen={isOpen}
        text="Einige Eckpunkte sind ungenau. Möchtest du sie noch einmal überprüfen?"
        actions={[
          { text: 'Eckpunkte überprüfen', onPress: close },
          { text: 'Ohne Überprüfung fortfahren', buttonType: 'subtle', onPress: close },
        ]}
        onCancel={close}
      />
    </Sample>
  );
}
