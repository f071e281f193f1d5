/*
 * Draws a school's teams as radio buttons with a thin line below them, and leaves the selection
 * itself to the caller.
 */
import { View } from 'react-native';
import { SingleSelectGroup, SingleSelectGroupType } from '@/app/components/singleSelect/SingleSelectGroup';
import type { Team } from '@/app/state/records/Team';
import { useColors } from '@/sylvo/components/theme/theme';

type TeamRadioGroupProps = {
  teams: readonly Team[];
  selectedTeamId?: string | null;
  onSelectTeam: (teamId: string) => void;
  testID?: string;
};

/** The teams of one school, of which one can be chosen. */
export function TeamRadioGroup({
  teams,
  selectedTeamId,
  onSelectTeam,
  testID = 'HomeTeamOptionTestID',
}: TeamRadioGroupProps) {
  const { bgLevel0Accent } = useColors();
  // The selected team may belong to another school and then isn't in this list. The group gets no
  // selected option and no test ID in that case, so only the group that holds the selection can be
  // found by that ID.
  const selectedTeam = teams.find(({ teamId }) => teamId === selectedTeamId);
  return (
    <View>
      <SingleSelectGroup
        type={SingleSelectGroupType.Radio}
        options={teams.map(({ teamId, teamName }) => ({ key: teamId, value: teamName ?? '' }))}
        selectedOption={selectedTeam && { key: selectedTeam.teamId }}
        onSelectOption={onSelectTeam}
        testID={selectedTeam && testID}
      />
      <View style={{ height: 1, backgroundColor: bgLevel0Accent }} />
    </View>
  );
}
