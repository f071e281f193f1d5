/**
 * Describes a school, of which only the id is sure to be present.
 */
export type School = {
  schoolId: string;
  name?: string | null;
  shortName?: string | null;
  organizationType?: OrganizationType | null;
};

/**
 * HighSchool is 0, so compare with null instead of testing for truthiness.
 */
export enum OrganizationType {
  HighSchool = 0,
  College = 1,
  Other = 2,
  Youth = 3,
  Pro = 4,
  Juco = 5,
  MiddleSchool = 6,
  Club = 7,
}
