/*
 * Lists the schools in the store as buttons, each of which opens the page with that school's
 * livestream accounts. The platform comes in with the route, gives the header its title and goes
 * on unchanged with the chosen school.
 */
import { CreateSettingsHeader } from '@/app/components/header/CreateSettingsHeader';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { openRoute } from '@/app/state/navigation/openRoute';
import { SettingsRoutes } from '@/app/state/navigation/routes';
import { getSchools } from '@/app/state/selectors/schools';
import { SettingsTemplate } from './list/SettingsTemplate';
import { LIST_ITEM_TYPE_TEXT_BUTTON, type SettingsItem } from './list/settingsItem';
import { getPlatformTitle } from './livestreamPlatformTitle';

type Props = ScreenProps<typeof SettingsRoutes.LIVESTREAMING_MULTI_SCHOOL_SETTINGS>;

/** For users with more than one school: whose accounts to look at. */
export function LivestreamingSchools({ navigation, route }: Props) {
  const schools = useAppSelector(getSchools);
  const { title } = useI18n({ title: 'settings.selectASchool' });
  const { livestreamingPlatform } = route.params;
  // The schoolId is the key, so it has to be unique. A school without a short name keeps its row,
  // with a blank button text.
  const data = schools.map(
    (school): SettingsItem => ({
      type: LIST_ITEM_TYPE_TEXT_BUTTON,
      key: school.schoolId,
      buttonText: school.shortName ?? '',
      testID: `livestream-school-${school.schoolId}`,
      // The whole school goes along and not just its id, because the next page takes the schoolId
      // out of the school in its params.
      onPress: () =>
        openRoute(navigation, SettingsRoutes.SCHOOL_LIVE_STREAMING_SETTINGS, {
          school,
          livestreamingPlatform,
        }),
    }),
  );
  // Without schools the title stands above an empty list.
  return <SettingsTemplate sections={[{ title, data }]} />;
}

export const LivestreamingSchoolsOptions = ({ route }: Props) =>
  CreateSettingsHeader(
    getPlatformTitle(route.params.livestreamingPlatform) ?? OstrelI18n.t('settings.platformNotImplemented'),
  );
