/*
 * Lists the addresses and the Wi-Fi network of the current camera, as far as the store knows them.
 * The IP addresses come from the camera's latest status, and their sections are left out when
 * there is none to show. The sections for the two MAC addresses and for Wi-Fi are always there,
 * and turn grey when the connection isn't in use or nothing is known.
 */
import { CreateSettingsHeader } from '@/app/components/header/CreateSettingsHeader';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { OstrelI18n } from '@/app/i18n/OstrelI18n';
import { useI18n } from '@/app/i18n/useI18n';
import {
  getEthernetMACAddress,
  getWirelessMACAddress,
  isMACAddressCurrentConnection,
} from '@/app/state/selectors/cameraNetworkInterfaces';
import { getCurrentInstallation } from '@/app/state/selectors/currentInstallation';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import { IconWiFi } from '@/sylvo/components/icons/device/IconWiFi';
import { IconWiFiDisconnected } from '@/sylvo/components/icons/device/IconWiFiDisconnected';
import { SettingsTemplate } from './list/SettingsTemplate';
import {
  LIST_ITEM_TYPE_NETWORK_INFORMATION,
  LIST_ITEM_TYPE_NETWORK_INFORMATION_GREYED,
  type SettingsSection,
} from './list/settingsItem';

/** How the current camera is connected. */
export function NetworkInformation() {
  // Any step may be missing, for instance when no camera is selected or it has no status yet.
  // details is then undefined, which reads below as no IP addresses and no Wi-Fi.
  const details = useAppSelector(getCurrentInstallation)?.latestStatus?.detailedStatus;
  const ethernetMac = useAppSelector(getEthernetMACAddress);
  const wirelessMac = useAppSelector(getWirelessMACAddress);
  // Each MAC address is checked by itself against the current connection, so a camera can have
  // both addresses and show only one of them as connected.
  const isEthernetInUse = useAppSelector(state => isMACAddressCurrentConnection(state, ethernetMac));
  const isWirelessInUse = useAppSelector(state => isMACAddressCurrentConnection(state, wirelessMac));
  const texts = useI18n({
    publicIp: 'settings.networkInformation.publicIP',
    privateIp: 'settings.networkInformation.privateIP',
    ethernetMac: 'settings.networkInformation.ethernetMAC',
    wirelessMac: 'settings.networkInformation.wirelessMAC',
    wifi: 'settings.networkInformation.wifiNetwork',
    notOnWifi: 'settings.networkInformation.notOnWifi',
    notConnected: 'settings.networkInformation.notConnected',
  });

  // Returns a list of one section or none, to be spread into the sections, so that a missing
  // address leaves no title behind. An empty text counts as missing.
  const address = (title: string, text: string | null | undefined, testID: string): SettingsSection[] =>
    text ? [{ title, data: [{ type: LIST_ITEM_TYPE_NETWORK_INFORMATION, text, testID }] }] : [];

  // Gives one section in any case. A known address that isn't in use is still shown, greyed and
  // described as not connected, so that it can be read off before the connection works. A missing
  // one becomes a greyed row with a blank text.
  const mac = (title: string, text: string | null, isInUse: boolean, testID: string): SettingsSection => ({
    title,
    data: [
      isInUse && text
        ? { type: LIST_ITEM_TYPE_NETWORK_INFORMATION, text, testID }
        : {
            type: LIST_ITEM_TYPE_NETWORK_INFORMATION_GREYED,
            text: text ?? '',
            description: texts.notConnected,
            testID,
          },
    ],
  });

  // Without a status three sections remain: the two MAC addresses and Wi-Fi. The Wi-Fi row has the
  // same testID in both states, so a test finds it either way and has to tell them apart by the
  // text.
  const sections: SettingsSection[] = [
    ...address(texts.publicIp, details?.ipAddress, 'public-ip-info'),
    ...address(texts.privateIp, details?.privateIpAddress, 'private-ip-info'),
    mac(texts.ethernetMac, ethernetMac, isEthernetInUse, 'ethernet-mac-info'),
    mac(texts.wirelessMac, wirelessMac, isWirelessInUse, 'wireless-mac-info'),
    {
      title: texts.wifi,
      data: [
        details?.wifiSsid
          ? {
              type: LIST_ITEM_TYPE_NETWORK_INFORMATION,
              text: details.wifiSsid,
              icon: <IconWiFi size="large" color={ColorsLight.contentContrast} />,
              testID: 'wifi-ssid-info',
            }
          : {
              type: LIST_ITEM_TYPE_NETWORK_INFORMATION_GREYED,
              text: texts.notOnWifi,
              icon: <IconWiFiDisconnected size="large" color={ColorsLight.contentNonessential} />,
              testID: 'wifi-ssid-info',
            },
      ],
    },
  ];
  return <SettingsTemplate sections={sections} />;
}

/**
 * A function, so that the title is translated when the header is made and not once on loading.
 */
export const NetworkInformationOptions = () =>
  CreateSettingsHeader(OstrelI18n.t('settings.networkInformation.networkInformation'));
