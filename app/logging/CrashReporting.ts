import { application } from '@/platform/application';
import { crashReporter } from '@/platform/crashReporter';
import { random } from '@/platform/random';
import { settings } from '@/settings';
import { init as initLogging } from './logging';

/** Starts crash reports and logs under one identifier, so that those of the same run can be matched. */
export const CrashReporting = {
  isInitialized: false,

  /** Only the first call has an effect. */
  init() {
    if (this.isInitialized) return;
    crashReporter.start({
      dsn: settings.crashReportingDsn,
      environment: application.installedVersion === application.version ? 'production' : 'test',
      dist: application.build,
      release: `${application.packageId}@${application.version}`,
    });
    crashReporter.setTag('javascript', true);
    const sessionId = random.randomUuid();
    crashReporter.setExtra('session_id', sessionId);
    initLogging(sessionId);
    this.isInitialized = true;
  },
};
