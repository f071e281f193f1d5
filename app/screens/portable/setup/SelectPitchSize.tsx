/*
 * Lets the user choose the size of the pitch before the camera angle is checked. The choice lives
 * in this component until continue is pressed, and only then are the matching dimensions
 * dispatched, so leaving by the back button stores nothing. The same PitchSize value serves as key
 * of the list option, as the selection and as index into FIELD_DIMENSIONS.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { BackButton } from '@/app/components/navigationButtons/BackButton';
import { OrientationPreference } from '@/app/components/screen/OrientationPreference';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { withNavigationEvents } from '@/app/components/screen/withNavigationEvents';
import { SingleSelectGroup, SingleSelectGroupType } from '@/app/components/singleSelect/SingleSelectGroup';
import type { SingleSelectOption } from '@/app/components/singleSelect/singleSelectOption';
import { setFieldDimensions } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { openRoute } from '@/app/state/navigation/openRoute';
import { InstallationInstallRoutes, type KivoCalibrationRoutes } from '@/app/state/navigation/routes';
import { PitchSize } from '@/app/state/records/PitchSize';
import { FIELD_DIMENSIONS } from '@/app/state/tables/constants';
import { VEYRA_KIVO_CALIBRATION_HELP_URL } from '@/app/state/tables/helpLinks';
import Button from '@/sylvo/components/button/Button.component';
import { ColorsDark } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';
import { portableSetupHeader } from './portableSetupHeader';

/** The calibration measures the picture against a pitch of this size. */
export const SelectPitchSize = withNavigationEvents(
  ({ navigation }: ScreenProps<typeof KivoCalibrationRoutes.SELECT_PITCH_SIZE>) => {
    const dispatch = useAppDispatch();
    // The function is passed, not called, so React runs it on the first render only and the list
    // stays the same object afterwards. The translations in it are those of that moment.
    const [options] = useState(buildI18nPitchSizeOptions);
    // Starts with a real size, so continue works without a choice and the lookup in goOn always
    // has a key.
    const [pitchSize, setPitchSize] = useState(PitchSize.ElevenASide);
    const texts = useI18n({
      title: 'calibration.selectPitchSize.title',
      content: 'calibration.selectPitchSize.content',
      detail: 'calibration.selectPitchSize.detail',
      goOn: 'calibration.continue',
    });

    function goOn() {
      logEvent(Func.Continue, Op.SelectPitchSize);
      // Must come before the next route opens, so that the following steps start with the
      // dimensions of this choice. For ElevenASide, the entry under that key is dispatched.
      dispatch(setFieldDimensions(FIELD_DIMENSIONS[pitchSize]));
      openRoute(navigation, InstallationInstallRoutes.INSTALL_CAMERA_POSITIONING_VERIFY_KIVO_ANGLE);
    }

    // The group is told the selection by its key alone, and hands the new key straight to
    // setPitchSize. The button stands outside the scroll view, so it stays in reach however long
    // the list is.
    return (
      <EnvironmentProvider envOverride="dark">
        <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.page}>
          <ScrollView
            bounces={false}
            style={styles.list}
            contentContainerStyle={[AppStyles.readableWidth, styles.content]}
          >
            <Headline level="3" alignment="center">
              {texts.title}
            </Headline>
            <Text alignment="center">{texts.content}</Text>
            <Text alignment="center" color="nonessential" style={styles.aside}>
              {texts.detail}
            </Text>
            <SingleSelectGroup
              type={SingleSelectGroupType.Radio}
              showDividers={false}
              options={options}
              selectedOption={{ key: pitchSize }}
              onSelectOption={setPitchSize}
              style={styles.options}
              styleSubDescription={{ color: 'nonessential', style: styles.aside }}
            />
          </ScrollView>
          <View style={[AppStyles.readableWidth, styles.button]}>
            <Button size="large" testID="continue-button" text={texts.goOn} onPress={goOn} />
          </View>
        </SafeAreaView>
      </EnvironmentProvider>
    );
  },
);
SelectPitchSize.orientationPreference = OrientationPreference.Portrait;

/**
 * Calls the header function lazily because that constant is defined further down. Assigning it
 * directly here would read it before it has a value.
 */
export const SelectPitchSizeOptions = () => CreateSelectPitchSizeHeader();

/**
 * The alignment follows the spread and so wins over one from the shared header. The const
 * assertion keeps the literal 'center', which would otherwise widen to string and no longer fit
 * the header's type.
 */
export const CreateSelectPitchSizeHeader = () => ({
  ...portableSetupHeader(<BackButton />, VEYRA_KIVO_CALIBRATION_HELP_URL),
  headerTitleAlign: 'center' as const,
});

/**
 * Turns each PitchSize into an option with a translated name and description. The order on screen
 * is that of PitchSize itself, not that of the table below.
 */
export function buildI18nPitchSizeOptions(): SingleSelectOption<PitchSize>[] {
  // Maps each size to its part of the translation key: ElevenASide gives
  // calibration.pitchSizes.11v11.name. The const assertion keeps these parts as literals, so the
  // compiler knows the exact keys. A size added to PitchSize needs an entry here too, or its key
  // would contain undefined.
  const keys = {
    [PitchSize.ElevenASide]: '11v11',
    [PitchSize.NineASide]: '9v9',
    [PitchSize.SevenASide]: '7v7',
    [PitchSize.FiveASide]: '5v5',
  } as const;
  return Object.values(PitchSize).map(key => ({
    key,
    value: OstrelI18n.t(`calibration.pitchSizes.${keys[key]}.name`),
    subDescription: OstrelI18n.t(`calibration.pitchSizes.${keys[key]}.description`),
  }));
}

/**
 * The list takes all the height that the button leaves, and scrolls within it. The options repeat
 * the page's background colour, so the group does not stand out as a panel.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: SylvoSpace.one, backgroundColor: ColorsDark.bgLevel1 },
  list: { flex: 1 },
  content: { gap: SylvoSpace.half, paddingTop: SylvoSpace.two, paddingHorizontal: SylvoSpace.one },
  aside: { fontStyle: 'italic' },
  options: { marginTop: SylvoSpace.one, backgroundColor: ColorsDark.bgLevel1 },
  button: { marginVertical: SylvoSpace.one },
});
