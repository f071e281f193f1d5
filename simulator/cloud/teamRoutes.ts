import { text } from '@/simulator/fields';
import { Refusal } from '@/simulator/refusal';
import { world } from '@/simulator/world/world';
import { signedIn } from './rules';
import { cloud } from './servers';

export const teamRoutes = [
  cloud.get('/teams', signedIn, ({ user }) =>
    user.teamRoles.map(({ teamId, userRoles }) => {
      const team = world.teams.find(other => other.teamId === teamId);
      return {
        teamId,
        role: userRoles[0],
        sportId: team?.sportId,
        package: 'Gold',
        // All schools here are high schools.
        school: { schoolId: team?.school?.schoolId, organizationType: 'HighSchool' },
      };
    }),
  ),

  /** Teams of the same sport, found by their own name or by their school's. */
  cloud.get('/teams/:teamId/opponents/search', signedIn, { query: { query: text } }, ({ params, query }) => {
    const team = world.teams.find(({ teamId }) => teamId === params.teamId);
    if (!team) throw new Refusal(404, 'No such team');
    const wanted = query.query.toLowerCase();
    return world.opponents
      .filter(({ sportId }) => sportId === team.sportId)
      .filter(({ schoolName, teamName }) => `${schoolName} ${teamName}`.toLowerCase().includes(wanted))
      .map(({ sportId, ...opponent }) => opponent);
  }),
];
