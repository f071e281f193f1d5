/*
 * Fetches the camera's latest network test and shows its rating in a row, with advice added when
 * it is weak. One request goes out on mounting; after that the loading flag in the store decides
 * whether an interval sends more. The result is read back through selectors, so requests and
 * display meet in the store alone.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useInterval } from '@/app/components/hooks/useInterval';
import { useIsViewActive } from '@/app/components/hooks/useIsViewActive';
import { getLatestNetworkTest } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import { ConnectionQuality } from '@/app/state/records/NetworkTest';
import { NetworkTestSelectors } from '@/app/state/selectors/networkTest';
import { IconWarning } from '@/sylvo/components/icons/utility/IconWarning';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Spinner from '@/sylvo/components/spinner/Spinner.component';
import Text from '@/sylvo/components/text/Text.component';
import { Notice, RowBlock } from './blocks';

const RELOAD_MS = 2000;

/** How the latest test rates the way from the camera to the cloud. Asks again while it runs, and after a failure. */
export function ConnectionQualityBlock({ testID }: { testID?: string }) {
  const dispatch = useAppDispatch();
  const isViewActive = useIsViewActive();
  const test = useAppSelector(NetworkTestSelectors.latestTest);
  const isLoading = useAppSelector(NetworkTestSelectors.latestTestLoading);
  const texts = useI18n({
    label: 'cameraStatus.sections.networkConnection.blocks.quality.label',
    strong: 'cameraStatus.sections.networkConnection.blocks.quality.value.strong',
    weak: 'cameraStatus.sections.networkConnection.blocks.quality.value.weak',
    advice: 'cameraStatus.sections.networkConnection.blocks.quality.info.weak',
  });

  // Runs once on mounting, whether or not the tab is in view.
  useEffect(() => {
    dispatch(getLatestNetworkTest());
  }, [dispatch]);
  // Null stops the interval. The flag has to stay set after a failed request for the retry to
  // happen, and leaving the tab pauses the repeats without losing that state.
  useInterval(() => dispatch(getLatestNetworkTest()), isLoading && isViewActive ? RELOAD_MS : null);

  // Placed after the hooks, so a block that shows nothing still asks again.
  if (!test) return null;
  // A test without a rating counts as Unknown, which like NeedMoreData maps to null: the row then
  // has a label but no value, colour or advice.
  const rating = ratings[test.connectionQuality ?? ConnectionQuality.Unknown];
  const value = rating && (
    <Text isTight color={rating.color}>
      {texts[rating.text]}
    </Text>
  );
  // While loading, the spinner replaces the value, but the label's colour and the advice still
  // follow the rating of the test in the store.
  return (
    <RowBlock
      testID={testID}
      label={texts.label}
      labelColor={rating?.color}
      value={isLoading ? <Spinner size="small" /> : value}
    >
      {rating?.text === 'weak' && (
        <View style={styles.advice}>
          <Notice icon={IconWarning} color="warning" text={texts.advice} />
        </View>
      )}
    </RowBlock>
  );
}

/**
 * The const assertion keeps 'weak' and 'strong' as literal types, which lets them serve as keys of
 * texts.
 */
const ratings = {
  [ConnectionQuality.Unknown]: null,
  [ConnectionQuality.NeedMoreData]: null,
  [ConnectionQuality.Weak]: { color: 'warning', text: 'weak' },
  [ConnectionQuality.Strong]: { color: 'confirmation', text: 'strong' },
} as const;

const styles = StyleSheet.create({
  advice: { marginTop: SylvoSpace.threeQuarter, marginHorizontal: SylvoSpace.one },
});
