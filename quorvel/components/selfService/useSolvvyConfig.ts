/*
 * Gathers what the support page is told about a user, by asking the cloud for the privileges, the
 * teams and the user, one after the other. The hook starts with an empty outcome and moves on to a
 * config or an error; a rejected request becomes an error outcome too, so callers have no
 * exception to handle. Once there is an error, it stays until the component unmounts, even if a
 * changed user, team, token or server starts another load.
 */
import { useEffect, useState } from 'react';
import { network } from '@/platform/network';
import { OstrelUserAPI } from '@/quorvel/http/OstrelUserAPI';
import { SolvvyUtil } from './SolvvyUtil';

export type SupportedUser = {
  userID: string;
  teamID: string;
  authToken: string;
  /** The base address of the maker's cloud. */
  server: string;
};

/** What the support page is told, so that it answers for this user's role, sport and subscription. */
export type SolvvyConfig = {
  isClassicTeam: boolean;
  roleOnTeam: string;
  sport?: string;
  organizationClassification: string;
  subscriptionLevel: string;
  roleOnOrganization: string;
  supportPhoneNumber?: string;
  teamId: string;
  userId: string;
};

/** Neither, while the cloud is still being asked. */
type Outcome = { config?: SolvvyConfig; error?: 'no-internet' | 'api-request-failed' };

export function useSolvvyConfig({ userID, teamID, authToken, server }: SupportedUser): Outcome {
  const [outcome, setOutcome] = useState<Outcome>({});

  useEffect(() => {
    let isCurrent = true;
    loadConfig({ userID, teamID, authToken, server })
      .catch((error): Outcome => {
        console.warn('Could not tell the support page about the user', error);
        return { error: 'api-request-failed' };
      })
      .then(next => {
        // Whoever reads the error screen isn't interrupted by a late success.
        if (isCurrent) setOutcome(current => (current.error ? current : next));
      });
    // Runs on unmount and before the next load, so a slow answer for the previous user or team
    // can't overwrite the newer one.
    return () => {
      isCurrent = false;
    };
  }, [userID, teamID, authToken, server]);

  return outcome;
}

const MODERN_TEAM = 287;
const PLATINUM_SUPPORT = 12;

async function loadConfig({ userID, teamID, authToken, server }: SupportedUser): Promise<Outcome> {
  const { isInternetReachable } = await network.read();
  // Only a definite `false` ends the load here. While reachability is unknown, the requests are
  // tried anyway.
  if (isInternetReachable === false) return { error: 'no-internet' };

  const client = new OstrelUserAPI.Client({ authToken, baseURL: server });
  const { payload: privileges } = await client.getPrivileges(userID);
  const { payload: teams } = await client.getTeams();
  const { payload: user } = await client.getUser();
  const team = teams?.find(({ teamId }) => teamId === teamID);
  if (!privileges || !team || !user) return { error: 'api-request-failed' };

  // Teams for which the user has no privileges may be missing.
  const teamPrivileges = privileges[teamID] ?? [];
  // Only staff are given a phone number. With privileges of `{ '7102': [660] }`, team 7101 has an
  // empty list: it counts as classic, and its coach gets a number chosen by the team's package,
  // not the platinum one.
  const isStaff = team.role === 'Coach' || team.role === 'Administrator';
  return {
    config: {
      isClassicTeam: !teamPrivileges.includes(MODERN_TEAM),
      roleOnTeam: team.role,
      sport: SolvvyUtil.getSolvvySport(team.sportId),
      organizationClassification: SolvvyUtil.getSolvvyOrgClass(team.school.organizationType),
      subscriptionLevel: team.package,
      roleOnOrganization: OstrelUserAPI.getMaxRoleForSchool(user, team.school.schoolId),
      supportPhoneNumber: isStaff
        ? SolvvyUtil.getOstrelSupportPhoneNumber(teamPrivileges.includes(PLATINUM_SUPPORT), team.package)
        : undefined,
      teamId: teamID,
      userId: userID,
    },
  };
}
