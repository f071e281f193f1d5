/*
 * Tries out what is laid over the screens: toasts, a bottom sheet and an action sheet. Toasts and
 * the action sheet are opened by a call to show, while the bottom sheet follows isSheetOpen. The
 * choice made in the action sheet comes back as an index and is shown as text beside the buttons.
 */
import { useState } from 'react';
import { ActionSheet } from '@/app/components/sheet/ActionSheet';
import { BottomSheet } from '@/app/components/sheet/BottomSheet';
import { Toast } from '@/app/components/Toast';
import Button from '@/sylvo/components/button/Button.component';
import Text from '@/sylvo/components/text/Text.component';
import { Sample } from '@/sylvo/gallery/Sample';

/**
 * The order counts: cancelIndex below is 3, the place of “Cancel”. Whoever adds or removes a
 * choice has to change that number too.
 */
const choices = ['Extend by 90 Minutes', 'Extend by 60 Minutes', 'Extend by 30 Minutes', 'Cancel'];

export function OnTopSection() {
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const [choice, setChoice] = useState('');
  // Shared by the sheet's onLeave and its Close button, so both ways out reset the same state.
  const closeSheet = () => setIsSheetOpen(false);

  return (
    <>
      <Sample label="Toast" isRow>
        <Button
          isBlock={false}
          text="Top"
          onPress={() =>
            Toast.show({ text: 'Recording saved', mode: 'success', position: 'top', duration: 0 })
          }
        />
        <Button
          isBlock={false}
          text="Bottom"
          onPress={() =>
            Toast.show({
              title: 'Lost Connection',
              text: 'Tap “Join” when prompted.',
              mode: 'critical',
              duration: 0,
              buttonText: 'View event',
              // Opens a second toast from the button of the first.
              onButtonPress: () => Toast.show({ text: 'Seen' }),
            })
          }
        />
      </Sample>
      <Sample label="BottomSheet, ActionSheet" isRow>
        <Button isBlock={false} text="Sheet" onPress={() => setIsSheetOpen(true)} />
        <Button
          isBlock={false}
          text="Choices"
          onPress={() =>
            ActionSheet.show({
              title: 'vs Central',
              options: choices,
              cancelIndex: 3,
              // Index 1 shows “Extend by 60 Minutes”; an index outside the list shows an empty
              // text.
              onChoose: index => setChoice(choices[index] ?? ''),
            })
          }
        />
        <Text>{choice}</Text>
      </Sample>
      <BottomSheet isOpen={isSheetOpen} height={540} onLeave={closeSheet}>
        <Text alignment="center">Draw me down by my top edge.</Text>
        <Button text="Close" onPress={closeSheet} space={['one']} />
      </BottomSheet>
    </>
  );
}
