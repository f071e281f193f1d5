/** The signed-in user: the reply to the login, with what the app loads afterwards. */
export type User = {
  userId: string;
  /** Sent with every cloud request, and kept only in the phone's secure storage. */
  token?: string | null;
  firstName?: string | null;
  isSysAdmin?: boolean | null;
  schoolRoles?: SchoolRole[] | null;
  teamRoles?: TeamRole[];
  privilegesByTeam?: UserPrivileges;
  /** Every privilege held on at least one team. */
  privilegesAnyTeam?: Set<number>;
};

export type SchoolRole = {
  /** The school's id. */
  school: string;
  roles?: UserRole[] | null;
};

export type TeamRole = {
  teamId: string;
  roles?: UserRole[] | null;
};

/** Privilege ids by team id. */
export type UserPrivileges = Record<string, number[]>;

export enum UserRole {
  None = 'None',
  Fan = 'Fan',
  Participant = 'Participant',
  Coach = 'Coach',
  Administrator = 'Administrator',
  Recruiter = 'Recruiter',
  Insider = 'Insider',
  Technique = 'Technique',
}
