/*
 * Checks the names given to the support page, both those derived by splitting a name at its
 * capitals and the exceptions.
 */
import { SportID } from '@/quorvel/http/SportID';
import { SolvvyUtil } from './SolvvyUtil';

// 9999 is no known sport, so it has no name. 'Handball' shows that only a capitalised 'And' turns
// into '&'.
test.each<[number, string | undefined]>([
  [SportID.Football, 'American Football'],
  [SportID.TrackAndField, 'Track & Field'],
  [SportID.SwimmingAndDiving, 'Swimming & Diving'],
  [SportID.AustralianRulesFootball, 'Australian Rules Football'],
  [SportID.Handball, 'Handball'],
  [SportID.SwimmingAndDivingRecruiting, 'SwimmingAndDivingRecruiting'],
  [9999, undefined],
])('the support page knows sport %d as %s', (sportId, name) => {
  expect(SolvvyUtil.getSolvvySport(sportId)).toBe(name);
});

test.each([
  ['JuniorCollege', 'Junior College (US Only)'],
  ['YouthClub', 'Youth Club'],
])('the support page knows the school type %s as %s', (organizationType, name) => {
  expect(SolvvyUtil.getSolvvyOrgClass(organizationType)).toBe(name);
});
