import type { School } from '@/app/state/records/School';
import type { Team } from '@/app/state/records/Team';
import { settings } from '@/settings';
import { logins } from '@/simulator/logins.json';
import type { Camera, Installation, Person, Recording, World } from './model';
import { fullySetUp, setupStatus } from './setupStatus';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const sport = { football: 1, basketball: 2, volleyball: 4, soccer: 6, lacrosse: 7 };
const gender = { mens: 0, womens: 1 };
const level = { varsity: 0, juniorVarsity: 1 };
const feature = { platinumSupport: 12, mutedVideo: 660, livePreview: 10066, youTube: 10068 };
const tactical = 3;
const youTube = 1;
const validAccount = 3;

const larkmoor: School = { schoolId: '501', shortName: 'Larkmoor High', organizationType: 0 };
const quillhaven: School = { schoolId: '502', shortName: 'Quillhaven Prep', organizationType: 0 };

export function createWorld(): World {
  const teams = createTeams();
  return {
    schools: [larkmoor, quillhaven],
    teams,
    people: createPeople(teams),
    installations: createInstallations(),
    recordings: createRecordings(),
    newestAppVersion: '3.40.0',
    newestCameraSoftware: '12.13.0-ostrel2',
    wifiNetworks: [
      {
        ssid: 'Larkmoor Staff',
        passphrase: 'chalk-and-cheese',
        rate: '270 Mbit/s',
        signal: 82,
        security: 'WPA1 WPA2',
      },
      {
        ssid: 'Café Touchline 5',
        passphrase: 'flat-white',
        rate: '130 Mbit/s',
        signal: 54,
        security: 'WPA2',
      },
      { ssid: 'Larkmoor Guests', passphrase: null, rate: '65 Mbit/s', signal: 47, security: '' },
    ],
    phoneStandsAt: 'larkmoor-practice-field',
    pushRegistrations: [],
    livestreamAccounts: [
      {
        id: 'larkmoor-youtube',
        name: 'Larkmoor Athletics',
        platform: youTube,
        schoolId: larkmoor.schoolId,
        status: validAccount,
      },
    ],
    restreams: [],
    termsAcceptances: [],
    uploadPermits: [],
    pictures: new Map(),
  };
}

function createTeams(): Team[] {
  return [
    team(larkmoor, '7101', 'Varsity Girls Soccer', sport.soccer, gender.womens),
    team(larkmoor, '7102', 'Varsity Football', sport.football, gender.mens),
    team(larkmoor, '7103', 'Varsity Boys Basketball', sport.basketball, gender.mens),
    team(larkmoor, '7104', 'JV Volleyball', sport.volleyball, gender.womens, level.juniorVarsity),
    team(quillhaven, '7201', 'Varsity Boys Soccer', sport.soccer, gender.mens),
    team(quillhaven, '7202', 'Varsity Girls Basketball', sport.basketball, gender.womens),
    team(quillhaven, '7203', 'Varsity Lacrosse', sport.lacrosse, gender.womens),
  ];
}

function team(
  school: School,
  teamId: string,
  teamName: string,
  sportId: number,
  genderOfTeam: number,
  teamLevel = level.varsity,
): Team {
  const currentSeason = { seasonId: `${teamId}-season` };
  return { teamId, teamName, sportId, gender: genderOfTeam, teamLevel, school, currentSeason };
}

function createPeople(teams: Team[]): Person[] {
  const administratorOf = (administered: Team[]) =>
    administered.map(({ teamId }) => ({ teamId, userRoles: ['Administrator'] }));

  const people: Record<string, Omit<Person, 'userId' | 'email' | 'password'>> = {
    '1001': {
      firstName: 'Maren',
      lastName: 'Holt',
      isSysAdmin: false,
      schoolRoles: [{ schoolId: larkmoor.schoolId, roles: ['Coach'] }],
      teamRoles: ['7101', '7102', '7103'].map(teamId => ({ teamId, userRoles: ['Coach'] })),
      privileges: { '7101': [feature.livePreview, feature.youTube], '7102': [feature.mutedVideo] },
    },
    '1002': {
      firstName: 'Tobias',
      lastName: 'Fenn',
      isSysAdmin: false,
      schoolRoles: [larkmoor, quillhaven].map(({ schoolId }) => ({ schoolId, roles: ['Administrator'] })),
      teamRoles: administratorOf(teams),
      privileges: { '7201': [feature.platinumSupport, feature.youTube] },
    },
    '1003': {
      firstName: 'Ines',
      lastName: 'Varga',
      isSysAdmin: true,
      schoolRoles: [],
      teamRoles: administratorOf(teams),
      privileges: { '7101': Object.values(feature) },
    },
    '1004': {
      firstName: 'Oskar',
      lastName: 'Lind',
      isSysAdmin: false,
      schoolRoles: [larkmoor, quillhaven].map(({ schoolId }) => ({ schoolId, roles: ['Insider'] })),
      teamRoles: [],
      privileges: {},
    },
  };
  return logins.flatMap(({ userId, email, password }) => {
    const person = people[userId];
    return person ? [{ ...person, userId, email, password }] : [];
  });
}

function createInstallations(): Installation[] {
  const now = Date.now();
  const { ordered, delivered, initialized } = setupStatus;
  return [
    fixed('larkmoor-gym', 'Larkmoor Gym', larkmoor, indoor, { whitelistedTeamIds: ['7103', '7104'] }),
    fixed('larkmoor-stadium', 'Larkmoor Stadium', larkmoor, outdoor, { whitelistedTeamIds: ['7102'] }),
    fixed('larkmoor-practice-field', 'Practice Field', larkmoor, outdoor, {
      setupStatus: ordered | delivered | initialized,
      picturedCameraIds: [],
    }),
    portable('larkmoor-kivo', 'Larkmoor Kivo', larkmoor, {
      deviceId: 'kivo-7f3a19c2',
      accessPoint: `${settings.portableCameraSsidPrefix}KIVO-7F3A19C2`,
      wifi: 'Larkmoor Staff',
      knownNetworks: ['Larkmoor Staff'],
      battery: { stateOfCharge: 0.86, isPluggedIn: true },
      networkTests: [{ networkTestId: 'test-after-unpacking', startedAt: now - HOUR }],
    }),
    portable('larkmoor-away-kivo', 'Away Game Kivo', larkmoor, {
      deviceId: 'kivo-c04d8e6b',
      accessPoint: `${settings.portableCameraSsidPrefix}KIVO-C04D8E6B`,
      offlineSince: now - 2 * HOUR,
      battery: { stateOfCharge: 0.62, isPluggedIn: false },
    }),
    fixed('quillhaven-court', 'Quillhaven Main Court', quillhaven, indoor, {
      camera: {
        offlineSince: now - 3 * DAY,
        statusCodes: [
          {
            statusCode: 201,
            type: 2,
            description: 'Left lens not responding',
            helpText: 'Restart the camera.',
          },
        ],
      },
    }),
    fixed('quillhaven-lacrosse-field', 'Lacrosse Field', quillhaven, outdoor, {
      setupStatus: ordered | delivered,
      picturedCameraIds: [],
      // Last heard of when it was tested at the factory.
      camera: { offlineSince: now - 40 * DAY },
    }),
    portable('quillhaven-kivo', 'Quillhaven Kivo', quillhaven, {
      deviceId: 'kivo-5b90e41d-77aa-4c1f-9d21',
      // A Wi-Fi name has 32 characters at most.
      accessPoint: `${settings.portableCameraSsidPrefix}KIVO-5B90E41D-77AA-4C1F-9D21`.slice(0, 32),
      software: '12.12.1-ostrel2',
      battery: { stateOfCharge: 0.07, isPluggedIn: false },
    }),
  ];
}

const indoor = { series: 100, installationModelId: '5cb62b18ba2c811fd3c487a4', heads: ['Left', 'Right'] };
const outdoor = {
  series: 200,
  installationModelId: '5ed8f708b5b04962d1740adb',
  heads: ['Left', 'Center', 'Right'],
};
const kivo = { series: 400, installationModelId: '62cef82878b2c17a3835c438', heads: ['Left', 'Right'] };

type Differences = Partial<Omit<Installation, 'camera'>> & { camera?: Partial<Camera> };

function fixed(
  installationId: string,
  name: string,
  school: School,
  model: typeof indoor,
  { camera, ...differences }: Differences = {},
): Installation {
  const { series, installationModelId } = model;
  const heads = model.heads.map((head, position) => ({
    cameraId: `${installationId}-${head.toLowerCase()}`,
    position,
    name: head,
    virtcamName: `virtcam${position}`,
  }));
  return {
    installationId,
    name,
    schoolId: school.schoolId,
    secondarySchoolIds: [],
    setupStatus: fullySetUp,
    series,
    installationModelId,
    isNewDevice: false,
    featureFlags: 0,
    whitelistedTeamIds: [],
    picturedCameraIds: heads.map(({ cameraId }) => cameraId),
    ...differences,
    camera: {
      deviceId: `veyra-${installationId}`,
      deviceToken: `device-token-of-${installationId}`,
      accessPoint: settings.cameraSsid,
      heads,
      software: '12.13.0-ostrel2',
      update: null,
      offlineSince: null,
      isEthernetConnected: true,
      wifi: null,
      knownNetworks: [],
      refusedNetworks: [],
      battery: null,
      calibration: 'FINISHED',
      calibratedAt: null,
      pointDetection: null,
      hasScreenshots: false,
      isPreviewing: false,
      networkTests: [],
      clockOffsetMs: 0,
      statusCodes: [],
      ...camera,
    },
  };
}

function portable(
  installationId: string,
  name: string,
  school: School,
  camera: Partial<Camera>,
): Installation {
  return fixed(installationId, name, school, kivo, { camera: { isEthernetConnected: false, ...camera } });
}

function createRecordings(): Recording[] {
  const now = Date.now();
  const game = 1;
  const practice = 2;
  const football = { installationId: 'larkmoor-stadium', teamId: '7102' };
  const soccer = { installationId: 'larkmoor-kivo', teamId: '7101' };
  return [
    recording('football-practice', 'Football practice', now - 20 * MINUTE, 60, {
      ...football,
      publishEventType: practice,
    }),
    recording('soccer-semifinal', 'Semifinal', now - 2 * DAY, 150, {
      ...soccer,
      publishEventType: game,
      percentUploaded: 100,
    }),
    recording('soccer-training', 'Training', now - DAY, 60, {
      ...soccer,
      publishEventType: practice,
      percentUploaded: 40,
    }),
    recording('soccer-final', 'Final', now + DAY, 150, { ...soccer, publishEventType: game }),
  ];
}

function recording(
  publishEventId: string,
  publishEventName: string,
  startsAt: number,
  minutes: number,
  details: Pick<Recording, 'installationId' | 'teamId' | 'publishEventType'> & Partial<Recording>,
): Recording {
  return {
    publishEventId,
    offlineEventId: null,
    publishEventName,
    startsAt,
    stopsAt: startsAt + minutes * MINUTE,
    percentUploaded: 0,
    streams: [{ streamType: tactical, cameraId: null, includeRtmp: false }],
    restreams: [],
    game: null,
    ...details,
  };
}
