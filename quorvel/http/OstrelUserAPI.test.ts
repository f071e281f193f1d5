/*
 * Checks how a user's highest role at a school is chosen, and that a client with a session token
 * can read the user, the teams and the privileges from the simulated servers.
 */
import { simulateServers } from '@/simulator/simulateServers';
import { OstrelUserAPI } from './OstrelUserAPI';

simulateServers();

test.each([
  [['Coach', 'Insider', 'Fan'], 'Insider'],
  [['Recruiter', 'Fan'], 'Fan'],
  [['Recruiter'], 'None'],
])('of the roles %s at a school, the highest is %s', (roles, highest) => {
  // The Administrator role belongs to school 502 and must not count for 501. Recruiter has no
  // rank: alone it gives 'None', and beside Fan it loses.
  const user = {
    userId: '1',
    schoolRoles: [
      { schoolId: '502', roles: ['Administrator'] },
      { schoolId: '501', roles },
    ],
  };
  expect(OstrelUserAPI.getMaxRoleForSchool(user, '501')).toBe(highest);
});

test('a support request finds the user, the teams and their privileges', async () => {
  const client = new OstrelUserAPI.Client({ authToken: 'session-of-1001' });
  const user = await client.getUser();
  const teams = await client.getTeams();
  const privileges = await client.getPrivileges('1001');
  expect(user.payload && OstrelUserAPI.getMaxRoleForSchool(user.payload, '501')).toBe('Coach');
  expect(teams.payload?.[0]).toMatchObject({ teamId: '7101', role: 'Coach', sportId: 6 });
  expect(privileges.payload).toMatchObject({ '7102': [660] });
});
