import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { SectionListItemSeparator } from '@/app/components/list/SectionListItemSeparator';
import { statusLooks } from '@/app/components/singleSelect/StatusIcon';
import { displayRemoveAccountAlert, displayYouTubeInfoModalForAccount } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import type { LivestreamAccount } from '@/app/state/records/LivestreamAccount';
import {
  livestreamAccountNeedsAttention,
  mapAccountStatusToDisplayStatus,
} from '@/app/state/rules/livestreamAccounts';
import closeIcon from '@/assets/icon-close.png';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import Text from '@/sylvo/components/text/Text.component';

type YouTubeAccountInfoItemProps = { account: LivestreamAccount; deletable: boolean };

/** A linked account: whether it can be streamed to, the way to mend it, and to remove it. */
export function YouTubeAccountInfoItem({ account, deletable }: YouTubeAccountInfoItemProps) {
  const dispatch = useAppDispatch();
  const { icon, color, label } = statusDisplayInfoForYouTubeAccount(account);
  return (
    <View>
      <SectionListItemSeparator />
      <View style={styles.row}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${account.name}, ${label}`}
          disabled={!livestreamAccountNeedsAttention(account)}
          onPress={() => dispatch(displayYouTubeInfoModalForAccount(account.id))}
          style={styles.account}
        >
          <View style={styles.button}>
            <Image source={icon} tintColor={color} style={styles.status} />
          </View>
          <Text color="black" style={styles.name}>
            {account.name}
          </Text>
        </TouchableOpacity>
        {deletable && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={OstrelI18n.t('labels.removeAccount', { name: account.name })}
            onPress={() => dispatch(displayRemoveAccountAlert(account))}
            style={styles.button}
          >
            <Image source={closeIcon} tintColor={ColorsLight.divider} style={styles.remove} />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}

/** How an account's status is drawn, and told to those who hear the screen. */
export function statusDisplayInfoForYouTubeAccount({ status }: Pick<LivestreamAccount, 'status'>) {
  const { picture, color, label } = statusLooks[mapAccountStatusToDisplayStatus(status)];
  return { icon: picture, color, label: OstrelI18n.t(label) };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 50, backgroundColor: ColorsLight.bgLevel0 },
  account: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  button: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  status: { width: 28, height: 28 },
  name: { flex: 1 },
  remove: { width: 20, height: 20 },
});
