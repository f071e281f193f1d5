import { cameraRoutes } from './camera/cameraRoutes';
import { cameraApi } from './camera/rules';
import { installationRoutes } from './cloud/installationRoutes';
import { pictureRoutes } from './cloud/pictureRoutes';
import { pushRoutes } from './cloud/pushRoutes';
import { adminSite, cloudSite, storage } from './cloud/servers';
import { sessionRoutes } from './cloud/sessionRoutes';

export const handlers = [
  sessionRoutes,
  installationRoutes,
  pictureRoutes,
  pushRoutes,
  cameraRoutes,
  [adminSite, cloudSite, storage, cameraApi].map(({ unknown }) => unknown),
].flat(2);
