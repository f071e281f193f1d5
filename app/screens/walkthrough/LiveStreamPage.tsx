import { Image, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { InfoView } from '@/app/components/info/InfoView';
import { LearnMoreButton } from '@/app/components/info/LearnMoreButton';
import { LoadingContainer } from '@/app/components/layout/LoadingContainer';
import { useI18n } from '@/app/i18n/useI18n';
import { getLivestreamLoading, getOstrelTvAccount } from '@/app/state/selectors/livestreamAccounts';
import { VEYRA_SUPPORT_LIVESTREAM_URL } from '@/app/state/tables/helpLinks';
import infoIcon from '@/assets/icon-info-small.png';
import setToLivestream from '@/assets/set-to-livestream.png';
import Colors from '@/sylvo/components/colors/Colors';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { PagerPage } from './PagerPage';

type LiveStreamPageProps = { testID?: string; onComplete?: () => void };

/** Tells whether the school can livestream to the maker's own service, and how to. */
export function LiveStreamPage({ testID, onComplete }: LiveStreamPageProps) {
  const isLoading = useAppSelector(getLivestreamLoading);
  const account = useAppSelector(getOstrelTvAccount);
  const texts = useI18n({ continue: 'onboarding.livestream.continue' });

  return (
    <PagerPage
      buttonText={texts.continue}
      buttonTestID="live-stream-page-continue-button"
      onComplete={onComplete}
    >
      {isLoading ? (
        <LoadingContainer loading testID="live-stream-page-loading" />
      ) : (
        <View testID={testID} style={styles.content}>
          {account ? <ReadyToLivestream accountName={account.name} /> : <MissingAccount />}
        </View>
      )}
    </PagerPage>
  );
}

function ReadyToLivestream({ accountName }: { accountName: string }) {
  const texts = useI18n({
    title: 'onboarding.livestream.hasAccount.title',
    poweredBy: 'onboarding.livestream.hasAccount.information',
    description: 'onboarding.livestream.hasAccount.description',
  });
  return (
    <>
      <Headline level="3" alignment="center" testID="set-to-livestream-title" style={styles.belowTitle}>
        {texts.title}
      </Headline>
      <Headline level="2" alignment="center" testID="livestream-account-name">
        {`${accountName},`}
      </Headline>
      <Headline level="2" alignment="center" testID="powered-by-ostreltv-title">
        {texts.poweredBy}
      </Headline>
      <InfoView
        titleImage={setToLivestream}
        description={texts.description}
        containerStyle={styles.instructions}
      />
    </>
  );
}

function MissingAccount() {
  const texts = useI18n({
    title: 'onboarding.livestream.missingAccount.title',
    information: 'onboarding.livestream.missingAccount.information',
    description: 'onboarding.livestream.missingAccount.description',
  });
  return (
    <>
      <Headline level="3" alignment="center" testID="set-up-livestream-title">
        {texts.title}
      </Headline>
      <View style={styles.notice}>
        <View style={styles.noticeRow}>
          <Image
            source={infoIcon}
            tintColor={Colors.utilityInformation}
            testID="extra-info-image"
            style={styles.infoIcon}
          />
          <Text style={styles.noticeText}>{texts.information}</Text>
        </View>
        <LearnMoreButton learnMoreLink={VEYRA_SUPPORT_LIVESTREAM_URL} containerStyle={styles.spaceAbove} />
      </View>
      <InfoView description={texts.description} containerStyle={styles.spaceAbove} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', paddingHorizontal: SylvoSpace.two },
  belowTitle: { marginBottom: 20 },
  instructions: { marginTop: 40 },
  notice: { marginTop: SylvoSpace.two, padding: SylvoSpace.one, backgroundColor: Colors.leBgLevel1 },
  noticeRow: { flexDirection: 'row' },
  infoIcon: { width: 25, height: 25 },
  noticeText: { flexShrink: 1, marginLeft: SylvoSpace.half },
  spaceAbove: { marginTop: SylvoSpace.one },
});
