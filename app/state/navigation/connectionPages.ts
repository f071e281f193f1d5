import { TabbedInstallationRoutes } from './routes';

/** Those that connect to a portable camera, and those that help when this fails. */
export const connectionPages: readonly string[] = Object.values(TabbedInstallationRoutes).filter(
  name => name !== TabbedInstallationRoutes.HOME,
);
