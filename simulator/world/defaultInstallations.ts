import type { School } from '@/app/state/records/School';
import { settings } from '@/settings';
import { createHeads } from './cameraHeads';
import type { Camera, Installation } from './model';
import { fernbrook, larkmoor, quillhaven } from './schools';
import { fullySetUp, setupStatus } from './setupStatus';

const HOUR = 60 * 60_000;
const DAY = 24 * HOUR;

const mayUseCellular = 8;
const olderSoftware = '12.12.1-ostrel2';
const severity = { warning: 1, error: 2 };

export function createInstallations(): Installation[] {
  const now = Date.now();
  const { ordered, delivered, initialized } = setupStatus;
  const justDelivered = {
    setupStatus: ordered | delivered,
    picturedCameraIds: [],
    // Last heard of when it was tested at the factory.
    camera: { offlineSince: now - 40 * DAY },
  };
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
      software: olderSoftware,
      offlineSince: now - 2 * HOUR,
      battery: { stateOfCharge: 0.62, isPluggedIn: false },
    }),
    fixed('quillhaven-court', 'Quillhaven Main Court', quillhaven, indoor, {
      camera: {
        offlineSince: now - 3 * DAY,
        statusCodes: [problem(201, severity.error, 'Left lens not responding', 'Restart the camera.')],
      },
    }),
    fixed('quillhaven-new-court-camera', 'Quillhaven Main Court', quillhaven, indoor, {
      ...justDelivered,
      replacementForInstallationId: 'quillhaven-court',
    }),
    fixed('quillhaven-stadium', 'Quillhaven Stadium', quillhaven, outdoor, {
      camera: {
        statusCodes: [
          problem(102, severity.warning, 'Slow upload', 'Connect the camera to a faster network.'),
          problem(300, severity.error, 'Port 443 is blocked', 'Open port 443 for the camera.'),
        ],
      },
    }),
    fixed('quillhaven-lacrosse-field', 'Lacrosse Field', quillhaven, outdoor, justDelivered),
    portable('quillhaven-kivo', 'Quillhaven Kivo', quillhaven, {
      deviceId: 'kivo-5b90e41d-77aa-4c1f-9d21',
      // A Wi-Fi name has 32 characters at most.
      accessPoint: `${settings.portableCameraSsidPrefix}KIVO-5B90E41D-77AA-4C1F-9D21`.slice(0, 32),
      software: olderSoftware,
      battery: { stateOfCharge: 0.07, isPluggedIn: false },
    }),
    portable(
      'quillhaven-away-kivo',
      'Quillhaven Away Kivo',
      quillhaven,
      {
        deviceId: 'kivo-2e6f80d3',
        accessPoint: `${settings.portableCameraSsidPrefix}KIVO-2E6F80D3`,
        battery: { stateOfCharge: 0.54, isPluggedIn: false },
      },
      { featureFlags: mayUseCellular },
    ),
    portable(
      'quillhaven-new-kivo',
      'kivo-91d2c7f0',
      quillhaven,
      {
        ...justDelivered.camera,
        deviceId: 'kivo-91d2c7f0',
        accessPoint: `${settings.portableCameraSsidPrefix}KIVO-91D2C7F0`,
        battery: { stateOfCharge: 0.4, isPluggedIn: false },
        calibration: 'NOT_STARTED',
      },
      { setupStatus: justDelivered.setupStatus },
    ),
    fixed('fernbrook-field', 'Fernbrook Field', fernbrook, outdoor, { whitelistedTeamIds: ['7301'] }),
  ];
}

function problem(statusCode: number, type: number, description: string, helpText: string) {
  return { statusCode, type, description, helpText };
}

const indoor = { series: 100, installationModelId: '5cb62b18ba2c811fd3c487a4', heads: 2 };
const outdoor = {
  series: 200,
  installationModelId: '5ed8f708b5b04962d1740adb',
  heads: 3,
};
const kivo = { series: 400, installationModelId: '62cef82878b2c17a3835c438', heads: 2 };

type Differences = Partial<Omit<Installation, 'camera'>> & { camera?: Partial<Camera> };

function fixed(
  installationId: string,
  name: string,
  school: School,
  model: typeof indoor,
  { camera, ...differences }: Differences = {},
): Installation {
  const { series, installationModelId } = model;
  const heads = createHeads(installationId, model.heads);
  return {
    installationId,
    name,
    schoolId: school.schoolId,
    secondarySchoolIds: [],
    replacementForInstallationId: null,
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
  differences?: Partial<Omit<Installation, 'camera'>>,
): Installation {
  return fixed(installationId, name, school, kivo, {
    ...differences,
    camera: { isEthernetConnected: false, ...camera },
  });
}
