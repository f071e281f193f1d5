import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { youTubeSignInInfo } from '@/app/components/info/youTubeInfo';
import { SectionListItemSeparator } from '@/app/components/list/SectionListItemSeparator';
import { displayYouTubeInfoModalForAccount, youTubeSignIn } from '@/app/connectivity';
import { useI18n } from '@/app/i18n/useI18n';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import { getLastAccountId, isLastAccountNew } from '@/app/state/selectors/livestreamAccounts';
import chevron from '@/assets/icon-chevron-right.png';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Text from '@/sylvo/components/text/Text.component';
import { useColors } from '@/sylvo/components/theme/theme';

type YouTubeSignInListItemProps = {
  /** Those that the school has already. */
  livestreamAccounts?: readonly LivestreamAccount[] | null;
  /** Absent: the school for which the user acts on the current installation. */
  schoolId?: string;
  /** An account that was just linked. One that the store knows as new comes first. */
  newAccountId?: string;
};

/** The row that links a school's YouTube account. */
export function YouTubeSignInListItem({
  livestreamAccounts,
  schoolId,
  newAccountId: givenAccountId,
}: YouTubeSignInListItemProps) {
  const dispatch = useAppDispatch();
  const colors = useColors();
  const texts = useI18n({
    another: 'recordingCrud.linkYouTubeAccount',
    first: 'settings.signInAndLinkAccounts',
  });
  const linkedAccountId = useAppSelector(state => (isLastAccountNew(state) ? getLastAccountId(state) : null));
  useNewAccount(linkedAccountId || givenAccountId);
  const hasAccounts = Boolean(livestreamAccounts?.length);

  return (
    <View>
      {hasAccounts && <SectionListItemSeparator />}
      <TouchableOpacity
        accessibilityRole="button"
        testID="sign-in-and-link-accounts-button"
        onPress={() => youTubeSignInInfo(() => dispatch(youTubeSignIn(schoolId)))}
        style={hasAccounts && styles.apart}
      >
        <SectionListItemSeparator />
        <View style={[styles.row, { backgroundColor: colors.bgLevel0 }]}>
          <Text level="small" color="contrast" style={styles.text}>
            {hasAccounts ? texts.another : texts.first}
          </Text>
          <Image source={chevron} tintColor={colors.divider} />
        </View>
        <SectionListItemSeparator />
      </TouchableOpacity>
    </View>
  );
}

/** Tells how it stands with an account that is linked while the row's screen is in front. */
function useNewAccount(accountId: string | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // One that was linked before the row appeared is no news.
  const knownAccountId = useRef(accountId);
  const welcome = useEffectEvent(() => {
    if (accountId && navigation.isFocused()) dispatch(displayYouTubeInfoModalForAccount(accountId));
  });
  useEffect(() => {
    if (accountId === knownAccountId.current) return;
    knownAccountId.current = accountId;
    welcome();
  }, [accountId]);
}

const styles = StyleSheet.create({
  apart: { paddingTop: SylvoSpace.oneAndQuarter },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingHorizontal: SylvoSpace.one },
  text: { flex: 1 },
});
