import type { RootState } from '@/app/state/RootState';
import { UserRole } from '@/app/state/records/User';
import { getSchoolIdsForInstallation } from '@/app/state/selectors/installations';
import { getUser } from '@/app/state/selectors/user';

/** Whether the user may change a team's recordings on this camera. Its schools' administrators may, too. */
export function getIsCoachOrAdminForTeam(
  state: RootState,
  teamId: string | null | undefined,
  installationId: string,
): boolean {
  const { teamRoles, schoolRoles } = getUser(state) ?? {};
  const isOfTeam = teamRoles?.some(
    role =>
      role.teamId === teamId &&
      (role.roles?.includes(UserRole.Coach) || role.roles?.includes(UserRole.Administrator)),
  );
  if (isOfTeam) return true;
  const schoolIds = getSchoolIdsForInstallation(state, installationId);
  const isOfSchool = schoolRoles?.some(
    ({ school, roles }) => schoolIds.includes(school) && roles?.includes(UserRole.Administrator),
  );
  return isOfSchool ?? false;
}
