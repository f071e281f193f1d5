import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { useAppDispatch } from '@/app/components/hooks/useAppDispatch';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { OstrelButton } from '@/app/components/info/OstrelButton';
import { setBaseUrl, setVeyraWifiCredentials } from '@/app/connectivity';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import { getVeyraWifiCredentials } from '@/app/state/selectors/cameraAccessPoint';
import { getUser } from '@/app/state/selectors/user';
import { isValidOstrelUrl, normalizeBaseUrl } from '@/app/state/urls';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import Headline from '@/sylvo/components/text/Headline.component';
import Text from '@/sylvo/components/text/Text.component';
import { EnvironmentProvider } from '@/sylvo/components/theme/theme';

/** Never tells how long the passphrase is. */
const MASK = '••••••••';

/** Which server the app talks to, and on which Wi-Fi it looks for cameras. */
export function ServerConfig() {
  const dispatch = useAppDispatch();
  const { baseUrl, recentUrls, veyraSsid, veyraPassphrase } = useAppSelector(({ system }) => system);
  const wifiInUse = useAppSelector(getVeyraWifiCredentials);
  // An administrator may have signed in as somebody else meanwhile.
  const maySetUrl = useAppSelector(getUser)?.isSysAdmin;
  // Not the name that a portable camera has for itself: once saved, it counts for every camera.
  const [ssid, setSsid] = useState(veyraSsid);
  const [passphrase, setPassphrase] = useState(veyraPassphrase);
  const [url, setUrl] = useState(baseUrl);
  const [isUrlRefused, setIsUrlRefused] = useState(false);
  const [hasNewUrl, setHasNewUrl] = useState(false);
  const texts = useI18n({
    wifi: 'settings.serverConfig.cameraWifi',
    password: 'settings.serverConfig.cameraWifiPassword',
    url: 'settings.serverConfig.currentURL',
    recent: 'settings.serverConfig.recentlyUsed',
    restart: 'settings.serverConfig.restartApp',
  });

  function editUrl(typed: string) {
    setUrl(typed);
    setIsUrlRefused(!isValidOstrelUrl(typed));
  }

  function saveUrl() {
    if (!isValidOstrelUrl(url)) return;
    dispatch(setBaseUrl(normalizeBaseUrl(url)));
    setHasNewUrl(true);
  }

  const saveWifi = () => dispatch(setVeyraWifiCredentials(ssid, passphrase));

  if (hasNewUrl) {
    return (
      <Page>
        <Text alignment="center">{texts.restart}</Text>
      </Page>
    );
  }
  return (
    <Page>
      <Setting
        label={texts.wifi}
        current={wifiInUse.veyraSsid}
        onSet={saveWifi}
        value={ssid}
        onChangeText={setSsid}
      />
      <Setting
        label={texts.password}
        current={MASK}
        onSet={saveWifi}
        value={passphrase}
        onChangeText={setPassphrase}
        secureTextEntry
      />
      <Setting
        label={texts.url}
        current={baseUrl}
        onSet={saveUrl}
        isSetDisabled={isUrlRefused || !maySetUrl}
        value={url}
        onChangeText={editUrl}
        keyboardType="url"
      />
      <View style={styles.rule} />
      <Headline level="3">{texts.recent}</Headline>
      {recentUrls.map((recentUrl, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list only grows at its head, and rows keep nothing.
        <UrlItem key={index} url={recentUrl} onPress={() => editUrl(recentUrl)} />
      ))}
    </Page>
  );
}

export const ServerConfigOptions = () => ({
  tabBarLabel: OstrelI18n.t('settings.serverConfig.serverConfig'),
});

const Page = ({ children }: { children: ReactNode }) => (
  <EnvironmentProvider envOverride="light">
    <ScrollView
      style={styles.page}
      contentContainerStyle={[AppStyles.readableWidth, styles.content]}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </ScrollView>
  </EnvironmentProvider>
);

type SettingProps = Pick<TextInputProps, 'value' | 'onChangeText' | 'secureTextEntry' | 'keyboardType'> & {
  label: string;
  /** The value in use. */
  current: string;
  onSet: () => void;
  isSetDisabled?: boolean;
};

function Setting({ label, current, onSet, isSetDisabled, ...field }: SettingProps) {
  return (
    <View style={styles.setting}>
      <Text>
        <Text style={styles.bold}>{label}</Text>: {current}
      </Text>
      <View style={styles.row}>
        <TextInput
          {...field}
          accessibilityLabel={label}
          autoCapitalize="none"
          autoCorrect={false}
          style={styles.field}
        />
        <OstrelButton
          type="primary"
          size="small"
          title={OstrelI18n.t('settings.serverConfig.set')}
          disabled={isSetDisabled}
          onPress={onSet}
        />
      </View>
    </View>
  );
}

const UrlItem = ({ url, onPress }: { url: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.url}>
    <Text level="large">{url}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorsLight.bgLevel0 },
  content: { gap: SylvoSpace.one, padding: SylvoSpace.one },
  setting: { gap: SylvoSpace.half },
  row: { flexDirection: 'row', alignItems: 'center', gap: SylvoSpace.half },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingHorizontal: SylvoSpace.half,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: ColorsLight.contentSubtle,
    color: ColorsLight.contentDefault,
    fontSize: 16,
  },
  rule: { height: 1, backgroundColor: ColorsLight.divider },
  bold: { fontWeight: 'bold' },
  url: {
    minHeight: 44,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ColorsLight.divider,
  },
});
