import {
  VEYRA_INDOOR_TECHNICAL_REQUIREMENTS_URL,
  VEYRA_OUTDOOR_TECHNICAL_REQUIREMENTS_URL,
} from '@/app/state/tables/helpLinks';

/** What a camera needs of the network, for those who run it. */
export const getTechnicalRequirementsUrl = (isOutdoor: boolean) =>
  isOutdoor ? VEYRA_OUTDOOR_TECHNICAL_REQUIREMENTS_URL : VEYRA_INDOOR_TECHNICAL_REQUIREMENTS_URL;
