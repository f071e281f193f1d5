/*
 * Shows a notice about the new livestream feature and, on a press on its text, the sheet that
 * explains it. Whether the notice appears depends on the store, where closing it is recorded as a
 * viewed walkthrough. Whether the sheet is open is local state and is forgotten with the
 * component.
 */
import { useState } from 'react';
import { Text as PlainText, View } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { walkthroughViewed } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { WalkthroughKey } from '@/app/state/records/WalkthroughKey';
import Notice from '@/sylvo/components/notifications/Notice.component';
import { getUserWalkthroughViewed } from './getUserWalkthroughViewed';
import { NewFeatureSheet } from './NewFeatureSheet';
import { NewFeatureKey } from './newFeatures';

const { LivestreamToOstrelTV } = WalkthroughKey;

/** Offers to explain what is new, until the user closes it for good. */
export function NewFeatureNotice() {
  const dispatch = useAppDispatch();
  // Compared strictly, so the notice also appears when the selector has no answer yet for this
  // walkthrough.
  const isViewed = useAppSelector(state => getUserWalkthroughViewed(state, LivestreamToOstrelTV) === true);
  const [newFeatureIsVisible, setNewFeatureIsVisible] = useState(false);
  const texts = useI18n({
    header: 'newFeature.notice.installation.header',
    text: 'newFeature.notice.installation.text',
  });
  // Comes after the hooks, which have to run in the same order on every render. It takes an open
  // sheet away together with the notice.
  if (isViewed) return null;

  return (
    <View style={[AppStyles.readableWidth, AppStyles.paddingH16]}>
      <Notice
        testID="newFeatureNotice"
        type="information"
        header={texts.header}
        text={
          <PlainText accessibilityRole="button" onPress={() => setNewFeatureIsVisible(true)}>
            {texts.text}
          </PlainText>
        }
        onDismiss={() => dispatch(walkthroughViewed(LivestreamToOstrelTV))}
      />
      {newFeatureIsVisible && (
        <NewFeatureSheet features={features} onClose={() => setNewFeatureIsVisible(false)} />
      )}
    </View>
  );
}

/**
 * Sets the order in the sheet. It may stand below the component because it is read only on
 * rendering, when the module has been evaluated.
 */
const features = [NewFeatureKey.LivestreamMenu, NewFeatureKey.LivestreamSelector];
