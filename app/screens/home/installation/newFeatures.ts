/*
 * Holds the texts and pictures that present each new feature, in a table looked up by the
 * feature's key.
 */
import type { ImageSourcePropType } from 'react-native';
import type { TextKey } from '@/app/i18n/OstrelI18n';
import livestreamMenu from '@/assets/new-feature_livestream-menu.png';
import livestreamSelector from '@/assets/new-feature_livestream-selector.png';

export enum NewFeatureKey {
  LivestreamMenu = 'livestream_menu',
  LivestreamSelector = 'livestream_to_ostreltv',
}

/**
 * Only the upper text is certain. Whoever shows a feature must cope without the rest: the menu
 * entry has no lower text, the selector entry no title.
 */
type NewFeature = {
  titleKey?: TextKey;
  image?: ImageSourcePropType;
  upperText: TextKey;
  lowerText?: TextKey;
};

/**
 * The Record type makes the compiler demand an entry for every key of the enum.
 */
export const NewFeatures: Record<NewFeatureKey, NewFeature> = {
  [NewFeatureKey.LivestreamMenu]: {
    titleKey: 'newFeature.sheet.livestreamMenu.title',
    image: livestreamMenu,
    upperText: 'newFeature.sheet.livestreamMenu.upperText',
  },
  [NewFeatureKey.LivestreamSelector]: {
    image: livestreamSelector,
    upperText: 'newFeature.sheet.livestreamSelector.upperText',
    lowerText: 'newFeature.sheet.livestreamSelector.lowerText',
  },
};
