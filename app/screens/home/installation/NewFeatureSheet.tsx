/*
 * Explains a list of features in a sheet that covers three quarters of the window. Closing takes
 * two steps: the button or a press outside sets `isOpen` to false, and the sheet calls `onClosed`
 * when it has gone. Only then does the owner hear of it and can unmount the component. There is no
 * way to open it again short of mounting it anew.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { BottomSheet } from '@/app/components/sheet/BottomSheet';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import Button from '@/sylvo/components/button/Button.component';
import { IconUIDismissMedium } from '@/sylvo/components/icons/interface/IconUIDismissMedium';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import ItemTitle from '@/sylvo/components/text/ItemTitle.component';
import Text from '@/sylvo/components/text/Text.component';
import { type NewFeatureKey, NewFeatures } from './newFeatures';

type NewFeatureSheetProps = {
  /**
   * Shown in the given order. The keys also serve as React keys, so a feature may appear only
   * once.
   */
  features: readonly NewFeatureKey[];
  /** Once the sheet has closed, however that came about. */
  onClose: () => void;
};

/** Opens as soon as it is mounted. */
export function NewFeatureSheet({ features, onClose }: NewFeatureSheetProps) {
  // Follows the window when the phone is turned: 800 high gives a sheet of 600.
  const { height } = useWindowDimensions();
  const [isOpen, setIsOpen] = useState(true);
  const { header } = useI18n({ header: 'newFeature.sheet.header' });
  // Doesn't call `onClose` itself. An owner that unmounts on that call would cut the closing
  // short.
  const close = () => setIsOpen(false);

  return (
    <BottomSheet
      isOpen={isOpen}
      height={height * 0.75}
      canLeaveByPressOutside
      onLeave={close}
      onClosed={onClose}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <ItemTitle alignment="center" testID="newFeatureHeader">
          {header}
        </ItemTitle>
        {features.map(key => (
          <Feature key={key} name={key} />
        ))}
      </ScrollView>
      <View style={styles.close}>
        <Button
          accessibilityLabel={OstrelI18n.t('labels.close')}
          buttonStyle="minimal"
          buttonType="subtle"
          size="medium"
          icon={<IconUIDismissMedium />}
          onPress={close}
        />
      </View>
    </BottomSheet>
  );
}

/**
 * The texts are translation keys, looked up here by the name of the feature. Title, image and
 * lower text are optional and leave no gap when missing, as the spacing applies only between
 * elements that exist.
 */
function Feature({ name }: { name: NewFeatureKey }) {
  const { titleKey, upperText, image, lowerText } = NewFeatures[name];
  return (
    <View testID={name} style={styles.feature}>
      {titleKey && (
        <Headline level="2" alignment="center">
          {OstrelI18n.t(titleKey)}
        </Headline>
      )}
      <Text alignment="center">{OstrelI18n.t(upperText)}</Text>
      {image && <Image source={image} />}
      {lowerText && <Text alignment="center">{OstrelI18n.t(lowerText)}</Text>}
    </View>
  );
}

/**
 * The close button lies outside the scrolling part, so it stays in reach while long explanations
 * move. Its negative `top` lifts it above the start of the content.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SylvoSpace.two, paddingBottom: SylvoSpace.two },
  feature: { alignItems: 'center', gap: SylvoSpace.one, width: 300 },
  close: { position: 'absolute', top: -SylvoSpace.threeQuarter, right: SylvoSpace.half },
});
