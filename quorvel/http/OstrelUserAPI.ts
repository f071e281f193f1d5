import { type HTTPClientOptions, type HTTPClientResponse, OstrelHTTPClient } from './OstrelHTTPClient';
import { SportID } from './SportID';

export type OstrelUser = {
  userId: string;
  schoolRoles?: { schoolId: string; roles: string[] }[] | null;
};

export type OstrelTeam = {
  teamId: string;
  /** The user's own role on the team. */
  role: string;
  sportId: SportID;
  /** What the school has subscribed to. */
  package: string;
  school: { schoolId: string; organizationType: string };
};

/** From the least access to the most. */
const ROLE_ACCESS_ORDER = ['Fan', 'Participant', 'Coach', 'Administrator', 'Insider'] as const;

function getMaxRoleForSchool({ schoolRoles }: OstrelUser, schoolId: string) {
  const held = schoolRoles?.find(role => role.schoolId === schoolId)?.roles ?? [];
  return ROLE_ACCESS_ORDER.findLast(role => held.includes(role)) ?? 'None';
}

class Client {
  private readonly client: OstrelHTTPClient;

  constructor(options: HTTPClientOptions) {
    this.client = new OstrelHTTPClient(options);
  }

  getUser(): Promise<HTTPClientResponse<OstrelUser>> {
    return this.client.fetch({ requestPath: '/users/me' });
  }

  getTeams(): Promise<HTTPClientResponse<OstrelTeam[]>> {
    return this.client.fetch({ requestPath: '/teams' });
  }

  /** Privilege ids by team id. */
  getPrivileges(userId: string): Promise<HTTPClientResponse<Record<string, number[]>>> {
    return this.client.fetch({ requestPath: `/users/${encodeURIComponent(userId)}/privilegeIds` });
  }
}

/** What the maker's cloud knows of a user, for a support request. */
export const OstrelUserAPI = { SportID, ROLE_ACCESS_ORDER, getMaxRoleForSchool, Client };
