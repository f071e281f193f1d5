import { cameraCalibrationRoutes } from './camera/calibrationRoutes';
import { cameraRoutes } from './camera/cameraRoutes';
import { cameraRecordingRoutes } from './camera/recordingRoutes';
import { cameraApi } from './camera/rules';
import { cameraOperationRoutes } from './cloud/cameraOperationRoutes';
import { installationRoutes } from './cloud/installationRoutes';
import { livestreamRoutes } from './cloud/livestreamRoutes';
import { pictureRoutes } from './cloud/pictureRoutes';
import { pushRoutes } from './cloud/pushRoutes';
import { recordingRoutes } from './cloud/recordingRoutes';
import { scheduleRoutes } from './cloud/scheduleRoutes';
import { adminSite, cloudSite, storage } from './cloud/servers';
import { sessionRoutes } from './cloud/sessionRoutes';
import { teamRoutes } from './cloud/teamRoutes';
import { liveViewRoutes } from './liveView/liveViewRoutes';

export const handlers = [
  sessionRoutes,
  installationRoutes,
  pictureRoutes,
  pushRoutes,
  livestreamRoutes,
  teamRoutes,
  recordingRoutes,
  scheduleRoutes,
  cameraOperationRoutes,
  liveViewRoutes,
  cameraRoutes,
  cameraCalibrationRoutes,
  cameraRecordingRoutes,
  [adminSite, cloudSite, storage, cameraApi].map(({ unknown }) => unknown),
].flat(2);
