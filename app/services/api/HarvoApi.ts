import type { DeviceStatus } from '@/app/state/records/DeviceStatus';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { LatestAppVersion } from '@/app/state/records/LatestAppVersion';
import type { Team } from '@/app/state/records/Team';
import type { UserPrivileges, UserRole } from '@/app/state/records/User';
import { CLOUD_TIMEOUT_MS } from '@/app/state/tables/constants';
import type { ApiRequest } from './ApiRequest';
import { BaseAPI } from './BaseAPI';
import { SuccessResponseNoDataError } from './errorTypes';
import { HTTPMethod } from './HTTPMethod';
import { HttpError } from './HttpError';
import { requestData } from './requestData';

/** The kinds of pictures that the cloud keeps of an installation. */
export enum OSTRELStream {
  UNKNOWN = 0,
  RAW_VIDEO = 1,
  PANORAMIC = 2,
  TACTICAL = 3,
  RAW_EDGES = 4,
  PANORAMIC_DEBUG = 5,
  TACTICAL_DEBUG = 6,
  STATIC_CAMERA = 7,
}

type Token = ApiRequest['token'];

/**
 * The cloud's service for installations. `baseUrl` is that of `getBaseUrlV2`. A failed request gives null or
 * false, unless its operation says that it throws.
 *
 * What skips the check of the journey is used while a camera is installed, perhaps by a guest who has only the
 * camera's own token.
 */
export const HarvoApi = {
  async addCameraStatusForInstallation(
    installationId: string,
    status: DeviceStatus,
    baseUrl: string,
    token: Token,
  ): Promise<boolean> {
    const { success } = await BaseAPI.makeAPICall({
      url: `${installationUrl(baseUrl, installationId)}/status`,
      method: HTTPMethod.POST,
      body: status,
      token,
      skipJourneyValidation: true,
    });
    return success;
  },

  /** Gives anything but null when it is done. */
  async addPositionedFlag(installationId: string, baseUrl: string, token: Token): Promise<unknown> {
    return requestDataOrNull({
      url: `${installationUrl(baseUrl, installationId)}/add-positioned-flag`,
      method: HTTPMethod.POST,
      token,
      skipJourneyValidation: true,
    });
  },

  /** Gives the signed address to which the picture of one camera may be uploaded. */
  async generateUploadCredentialsForThumbnail(
    installationId: string,
    cameraId: string,
    baseUrl: string,
    token: Token,
  ): Promise<string | null> {
    const credentials = await requestDataOrNull<{ preSignedUrl?: string }>({
      url: `${installationUrl(baseUrl, installationId)}/stream-thumbnails/generate-upload-credentials`,
      method: HTTPMethod.POST,
      body: {
        streamType: OSTRELStream.RAW_VIDEO,
        cameraId,
        saveForActivation: true,
        fileExtension: 'jpg',
      },
      token,
      skipJourneyValidation: true,
    });
    return credentials?.preSignedUrl ?? null;
  },

  async getInstallation(
    baseUrl: string,
    token: Token,
    installationId: string,
  ): Promise<InstallationRecord | null> {
    return requestInstallation({
      url: installationUrl(baseUrl, installationId),
      method: HTTPMethod.GET,
      token,
    });
  },

  /** The installation that the camera with this token belongs to. */
  async getInstallationForDeviceToken(
    baseUrl: string,
    deviceToken: Token,
  ): Promise<InstallationRecord | null> {
    return requestInstallation({
      url: `${baseUrl}/harvo/installation`,
      method: HTTPMethod.GET,
      token: deviceToken,
      skipJourneyValidation: true,
    });
  },

  /** Throws when the request fails. */
  async getInstallationsForUser(baseUrl: string, token: Token): Promise<InstallationRecord[] | null> {
    return requestList({
      url: `${baseUrl}/harvo/get-installations-for-user`,
      method: HTTPMethod.GET,
      token,
    });
  },

  /** The latest ten reports, the newest first. Throws when the request fails or brings nothing. */
  async getInstallationStatusHistory(
    baseUrl: string,
    token: Token,
    installationId: string,
  ): Promise<DeviceStatus[]> {
    const history = await requestData<DeviceStatus[]>({
      url: `${installationUrl(baseUrl, installationId)}/status?count=10&skip=0`,
      method: HTTPMethod.GET,
      token,
    });
    if (!history) throw SuccessResponseNoDataError('getInstallationStatusHistory');
    return history;
  },

  async getLatestAppVersion(baseUrl: string, token: Token): Promise<LatestAppVersion | null> {
    return requestDataOrNull({
      url: `${baseUrl}/harvo/veyra-app/latest-version`,
      method: HTTPMethod.GET,
      token,
    });
  },

  /** The newest published camera software. */
  async getLatestDeviceVersion(baseUrl: string, token: Token): Promise<{ version: string } | null> {
    return requestDataOrNull({
      url: `${baseUrl}/harvo/device-versions/latest`,
      method: HTTPMethod.GET,
      token,
    });
  },

  /** Throws when the request fails. */
  async getPrivilegesForUser(baseUrl: string, token: Token, userId: string): Promise<UserPrivileges | null> {
    return requestData({
      url: `${baseUrl}/users/${encodeURIComponent(userId)}/privilegeIds`,
      method: HTTPMethod.GET,
      token,
    });
  },

  async getTeamsForInstallation(
    installationId: string,
    baseUrl: string,
    token: Token,
  ): Promise<Team[] | null> {
    return requestDataOrNull({
      url: `${installationUrl(baseUrl, installationId)}/teams-for-school`,
      method: HTTPMethod.GET,
      token,
    });
  },

  /** The user's roles on each team. Throws when the request fails. */
  async getTeamsForUser(
    baseUrl: string,
    token: Token,
  ): Promise<{ teamId: string; userRoles: UserRole[] }[] | null> {
    return requestList({
      url: `${baseUrl}/harvo/get-teams-for-user`,
      method: HTTPMethod.GET,
      token,
    });
  },

  /** The teams of all schools whose installations the user manages. Throws when the request fails. */
  async getTeamsForUserInstallations(baseUrl: string, token: Token): Promise<Team[] | null> {
    return requestList({
      url: `${baseUrl}/harvo/get-teams-for-user-installations`,
      method: HTTPMethod.GET,
      token,
    });
  },

  async initializeInstallation(
    installationId: string,
    baseUrl: string,
    token: Token,
  ): Promise<InstallationRecord | null> {
    return requestInstallation({
      url: `${installationUrl(baseUrl, installationId)}/initialize`,
      method: HTTPMethod.POST,
      token,
    });
  },

  async sendCompleteInstall(
    installationId: string,
    baseUrl: string,
    token: Token,
  ): Promise<InstallationRecord | null> {
    return requestInstallation({
      url: `${installationUrl(baseUrl, installationId)}/complete-install`,
      method: HTTPMethod.POST,
      token,
      skipJourneyValidation: true,
    });
  },

  async setNameForInstallation(
    installationId: string,
    name: string,
    baseUrl: string,
    token: Token,
  ): Promise<InstallationRecord | null> {
    return requestInstallation({
      url: `${installationUrl(baseUrl, installationId)}/name`,
      method: HTTPMethod.PUT,
      body: { Name: name },
      token,
    });
  },

  /** Has the camera install this version of its software. Throws when the cloud refuses, or doesn't answer. */
  async updateDeviceForInstallation(
    installationId: string,
    version: string,
    baseUrl: string,
    token: Token,
  ): Promise<unknown> {
    return requestData({
      url: `${installationUrl(baseUrl, installationId)}/update-device`,
      method: HTTPMethod.POST,
      body: { Version: version },
      token,
    });
  },

  /** Confirms that the picture of one camera was uploaded. */
  async updateRawImageUploadStatus(
    installationId: string,
    cameraId: string,
    baseUrl: string,
    token: Token,
  ): Promise<boolean> {
    const body = new FormData();
    body.append('streamType', String(OSTRELStream.RAW_VIDEO));
    body.append('cameraId', cameraId);
    body.append('saveForActivation', 'true');
    body.append('fileExtension', 'jpg');
    const { success } = await BaseAPI.makeAPICall({
      url: `${installationUrl(baseUrl, installationId)}/stream-thumbnails`,
      method: HTTPMethod.POST,
      body,
      token,
      skipJourneyValidation: true,
    });
    return success;
  },

  /** Changes the teams whose schedules the camera follows. */
  async updateSyncedTeamSchedulesOnInstallation(
    installationId: string,
    teamIdsToAdd: string[],
    teamIdsToRemove: string[],
    baseUrl: string,
    token: Token,
  ): Promise<InstallationRecord | null> {
    return requestInstallation({
      url: `${installationUrl(baseUrl, installationId)}/update-whitelisted-teams`,
      method: HTTPMethod.PUT,
      body: { teamIdsToAdd, teamIdsToRemove },
      token,
    });
  },
};

function installationUrl(baseUrl: string, installationId: string): string {
  return `${baseUrl}/harvo/installations/${encodeURIComponent(installationId)}`;
}

/** The cloud also answers with status 200 and a record that holds only an error. */
async function requestInstallation(request: ApiRequest): Promise<InstallationRecord | null> {
  const installation = await requestDataOrNull<InstallationRecord>(request);
  return installation?.installationId ? installation : null;
}

/** They get twice the time until they come: cut off as early each time, a long one on a slow network never would. */
const lateLists = new Set<string>();

async function requestList<T>(request: ApiRequest): Promise<T[] | null> {
  // No more than that: on a dead network, Android lets other requests to the cloud wait behind these.
  const timeoutMs = lateLists.has(request.url) ? 2 * CLOUD_TIMEOUT_MS : CLOUD_TIMEOUT_MS;
  const { data: list, error, isTimeout } = await BaseAPI.makeAPICall<T[]>({ ...request, timeoutMs });
  if (isTimeout) lateLists.add(request.url);
  if (error) throw error;
  lateLists.delete(request.url);
  if (list && !Array.isArray(list)) throw new HttpError('BadRequestError', 'The answer is no list');
  return list || null;
}

async function requestDataOrNull<T>(request: ApiRequest): Promise<T | null> {
  const { data } = await BaseAPI.makeAPICall<T>(request);
  return data || null;
}
