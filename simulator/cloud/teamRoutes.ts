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
];
