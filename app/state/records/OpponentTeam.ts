/** The opponent chosen on a recording form. */
export type OpponentTeam = {
  /** Missing when the name was typed by hand. */
  teamId?: string | null;
  teamName?: string | null;
  /** Only for a team found by the search. */
  teamSchoolName?: string | null;
};

export type OpponentSearchResult = {
  teamId: string;
  teamName: string;
  school: {
    schoolId: string;
    shortName: string;
    city: string;
    state: string;
  };
};
