/*
 * Builds the record that the cloud sends for an installation, joining its own fields with those of
 * its camera, its latest status and its thumbnails. The record is assembled afresh on each call,
 * so routes that change an installation call it afterwards to reply with the new state. The two
 * address functions only compose URLs under the storage address and do not check that a picture
 * exists.
 */
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { Sent } from '@/simulator/sent';
import { statusHistory } from '@/simulator/world/cameraReports';
import type { Installation } from '@/simulator/world/model';
import { storageAddress } from './servers';

const ostrel = 1;
const streamType = { rawVideo: 1, panoramic: 2, zoomedInPanoramic: 13 };

/** An installation as the cloud sends it. */
export function installationRecord(installation: Installation): Sent<InstallationRecord> {
  const { installationId, name, schoolId, secondarySchoolIds, setupStatus, camera } = installation;
  // Asks for one entry and skips none. The default turns an empty history into null, so the field
  // is still sent.
  const [latestStatus = null] = statusHistory(installation, 1, 0);
  return {
    installationId,
    name,
    schoolId,
    secondarySchoolIds,
    setupStatus,
    deviceId: camera.deviceId,
    deviceCondition: installation.isNewDevice ? 0 : 1,
    providerType: ostrel,
    installationModelSummary: {
      series: installation.series,
      installationModelId: installation.installationModelId,
    },
    featureFlags: installation.featureFlags,
    isTest: false,
    whitelistedTeamIds: installation.whitelistedTeamIds,
    replacementForInstallationId: installation.replacementForInstallationId,
    cameras: camera.heads.map(({ cameraId, position, name }) => ({ cameraId, position, name })),
    streamThumbnails: thumbnails(installation),
    latestStatus,
  };
}

export function pictureAddress(installationId: string, cameraId: string) {
  return `${storageAddress}/installations/${installationId}/${cameraId}.jpg`;
}

/** Of the still that a head took for the calibration. */
export function screenshotAddress(installationId: string, cameraId: string) {
  return `${storageAddress}/installations/${installationId}/calibration/${cameraId}`;
}

/**
 * Gives one raw thumbnail for each pictured head and two panoramic ones that share an address and
 * have no cameraId. Two pictured heads thus make four entries, while none gives an empty list
 * without panoramas.
 */
function thumbnails({ installationId, picturedCameraIds }: Installation) {
  const [firstCameraId] = picturedCameraIds;
  if (!firstCameraId) return [];
  const panorama = { cameraId: null, url: pictureAddress(installationId, 'panorama') };
  return [
    ...picturedCameraIds.map(cameraId => ({
      streamType: streamType.rawVideo,
      cameraId,
      url: pictureAddress(installationId, cameraId),
    })),
    { streamType: streamType.panoramic, ...panorama },
    { streamType: streamType.zoomedInPanoramic, ...panorama },
  ];
}
