import { Image, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { useI18n } from '@/app/i18n/useI18n';
import { Op } from '@/app/logging/Op';
import type { InstallationInitializationRoutes } from '@/app/state/navigation/routes';
import { getLastAccount } from '@/app/state/selectors/livestreamAccounts';
import successIcon from '@/assets/icon-success.png';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { initialisationHeader, livestreamHelp } from './initialisationHeader';
import { SlideInfoView } from './SlideInfoView';

// What came of linking a YouTube account.

export const SetupProcessOptions = () => initialisationHeader({ url: livestreamHelp, omitFor: ['kivo'] });

export function SetupSuccess({
  route,
}: ScreenProps<typeof InstallationInitializationRoutes.INIT_LIVESTREAMING_SUCCESS>) {
  const account = useAppSelector(getLastAccount);
  const texts = useI18n({ nextSteps: 'initialization.livestreamingSetup.description' });
  return (
    <SlideInfoView infoViewParams={route.params}>
      <View style={styles.account}>
        <Image source={successIcon} style={styles.icon} />
        <Text level="large" numberOfLines={1} testID="setup-success-account-name-text" style={styles.name}>
          {account?.name ?? ''}
        </Text>
      </View>
      <Text alignment="center" testID="setup-success-account-name-description">
        {texts.nextSteps}
      </Text>
    </SlideInfoView>
  );
}

export const SetupIssueOptions = () =>
  initialisationHeader({ url: livestreamHelp, omitFor: ['kivo'], op: Op.LivestreamAccount });

export function SetupIssue({
  route,
}: ScreenProps<
  | typeof InstallationInitializationRoutes.INIT_LIVESTREAMING_SETUP_ISSUE
  | typeof InstallationInitializationRoutes.INIT_LIVESTREAMING_GENERAL_ISSUE
>) {
  return <SlideInfoView infoViewParams={route.params} />;
}

export const GeneralIssueOptions = SetupIssueOptions;
export const GeneralIssue = SetupIssue;

const styles = StyleSheet.create({
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    minHeight: 50,
    marginTop: 30,
    marginBottom: SylvoSpace.two,
    paddingHorizontal: SylvoSpace.half,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: ColorsLight.divider,
    borderRadius: 5,
    backgroundColor: ColorsLight.bgLevel0,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.15)',
  },
  icon: { width: 32, height: 32, marginRight: SylvoSpace.half, tintColor: ColorsLight.utilityConfirmation },
  name: { flex: 1 },
});
