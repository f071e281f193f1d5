import { ScrollView, StyleSheet } from 'react-native';
import { CreateTitledHeader } from '@/app/components/header/CreateSettingsHeader';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import type { ScreenProps } from '@/app/components/screen/ScreenRegistration';
import { SingleSelectGroup, SingleSelectGroupType } from '@/app/components/singleSelect/SingleSelectGroup';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { RecordingDataRoutes } from '@/app/state/navigation/routes';
import { getInstallationIdFromState } from '@/app/state/selectors/currentInstallation';
import { getInstallationsForTeam } from '@/app/state/selectors/recordingTeams';
import { ChooserPage } from './ChooserPage';

/** The cameras that can record a game's team, to choose the one that does. */
export function InstallationSelector({
  navigation,
  route,
}: ScreenProps<typeof RecordingDataRoutes.INSTALLATION_SELECTOR>) {
  const { installationId, onSelectInstallation } = route.params;
  const installations = useAppSelector(state =>
    getInstallationsForTeam(state, state.editRecording.selectedTeamId, getInstallationIdFromState(state)),
  );

  function select(id: string) {
    onSelectInstallation(id);
    navigation.goBack();
  }

  return (
    <ChooserPage>
      <ScrollView contentContainerStyle={styles.list}>
        <SingleSelectGroup
          type={SingleSelectGroupType.Radio}
          options={installations.map(({ installationId: key, name }) => ({
            key,
            value: name ?? '',
            testID: name ?? undefined,
          }))}
          selectedOption={installationId ? { key: installationId } : null}
          onSelectOption={select}
        />
      </ScrollView>
    </ChooserPage>
  );
}

export const InstallationSelectorOptions = () =>
  CreateInstallationSelectorHeader(OstrelI18n.t('recordingCrud.veyraCamera'));

export const CreateInstallationSelectorHeader = (title: string, onBack?: () => void) =>
  CreateTitledHeader(title, 'installation-selector-back-button', onBack);

const styles = StyleSheet.create({ list: { paddingTop: 33 } });
