import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { LiveStreamPlatforms } from '@/app/state/records/LivestreamAccount';

export function getPlatformTitle(platform: LiveStreamPlatforms): string | undefined {
  switch (platform) {
    case LiveStreamPlatforms.OstrelTV:
      return OstrelI18n.t('settings.poweredByOstrelTV');
    case LiveStreamPlatforms.YouTube:
      return OstrelI18n.t('settings.youtubeLive');
    default:
      return undefined;
  }
}
