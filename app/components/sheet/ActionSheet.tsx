/*
 * Lets code outside the component tree offer a list of choices in a panel. `ActionSheet.show`
 * passes the offer through a module variable to the mounted `ActionSheetHost`, which keeps it in
 * state and draws it. A press or leaving the panel ends in `choose`, which closes the sheet and
 * reports an index, while taking the offer back closes it silently.
 */
import { use, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import ModalPresenter from '@/sylvo/components/modal/ModalPresenter.component';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

type ActionSheetOptions = {
  title?: string;
  /**
   * The texts also serve as React keys, so they must differ within one sheet.
   */
  options: readonly string[];
  /** The position of the option that changes nothing. To leave the sheet is to choose it. */
  cancelIndex: number;
  onChoose: (index: number) => void;
};

/** Still drawn while it leaves the screen. */
type ShownSheet = { isOpen: boolean; sheet: ActionSheetOptions };

/**
 * Set only while a host is mounted. Without one, `show` draws nothing and returns a function that
 * does nothing.
 */
let showOnHost: ((sheet: ActionSheetOptions) => () => void) | undefined;

export const ActionSheet = {
  /** Offers a few things to do. Gives the function that takes the offer back, for a screen that is left. */
  show: (sheet: ActionSheetOptions): (() => void) => showOnHost?.(sheet) ?? (() => {}),
};

/** The root component mounts one above all screens. */
export function ActionSheetHost() {
  const { height } = useWindowDimensions();
  const bottomInset = use(SafeAreaInsetsContext)?.bottom;
  // Undefined until the first offer. Afterwards the last sheet is kept even when closed, so its
  // content is still there during the closing motion.
  const [shown, setShown] = useState<ShownSheet>();
  useEffect(() => {
    showOnHost = sheet => {
      // Replaces a sheet that is already open, without calling that sheet's `onChoose`.
      setShown({ isOpen: true, sheet });
      // Compares the offer object itself, so a late call for an older offer leaves a newer sheet
      // open. The updater form is needed to see the current state rather than the one at the time
      // of the offer.
      return () => setShown(current => (current?.sheet === sheet ? { isOpen: false, sheet } : current));
    };
    return () => {
      showOnHost = undefined;
    };
  }, []);
  if (!shown) return null;

  const { isOpen, sheet } = shown;
  function choose(index: number) {
    // Closes before reporting: if `onChoose` shows another sheet, that update comes later and
    // wins. In the other order this line would replace the new sheet with the old, closed one.
    setShown({ isOpen: false, sheet });
    sheet.onChoose(index);
  }

  // The panel takes at most 80% of the window, so 640 of 800, and the options scroll beyond that.
  return (
    <ModalPresenter
      isOpen={isOpen}
      presentation="panel"
      backdropColor={ColorsLight.bgScrim}
      onLeave={() => choose(sheet.cancelIndex)}
    >
      <EnvironmentProvider envOverride="light">
        <View style={[styles.sheet, { maxHeight: 0.8 * height, paddingBottom: bottomInset }]}>
          <ScrollView bounces={false}>
            {Boolean(sheet.title) && (
              <Text level="small" color="subtle" alignment="center" style={styles.title}>
                {sheet.title}
              </Text>
            )}
            {sheet.options.map((option, index) => (
              <TouchableOpacity
                key={option}
                accessibilityRole="button"
                onPress={() => choose(index)}
                style={styles.option}
              >
                <Text
                  level="large"
                  alignment="center"
                  color={index === sheet.cancelIndex ? 'subtle' : 'default'}
                >
                  {option}
                </Text>
              </TouchableOpacity>
            ))}
          </ScrollView>
        </View>
      </EnvironmentProvider>
    </ModalPresenter>
  );
}

const styles = StyleSheet.create({
  sheet: {
    overflow: 'hidden',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 560,
    borderTopLeftRadius: SylvoSpace.one,
    borderTopRightRadius: SylvoSpace.one,
    backgroundColor: ColorsLight.bgLevel0,
  },
  title: { padding: SylvoSpace.one },
  option: {
    justifyContent: 'center',
    minHeight: 56,
    paddingVertical: SylvoSpace.half,
    paddingHorizontal: SylvoSpace.one,
    borderTopWidth: 1,
    borderTopColor: ColorsLight.bgLevel0Accent,
  },
});
