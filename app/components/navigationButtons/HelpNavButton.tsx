/*
 * Draws a help button whose page depends on the installation that the store holds as current. The
 * selectors sort the camera into a kind, which may hide the button and which picks the link. A
 * press then runs the caller's handler or opens that link, with the general help page as the last
 * resort.
 */
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { getIsKivoInstallation, getIsOutdoorInstallation } from '@/app/state/selectors/currentInstallation';
import { VEYRA_INSTALLATION_HELP_URL } from '@/app/state/tables/helpLinks';
import { opener } from '@/platform/opener';
import Button from '@/sylvo/components/button/Button.component';

type HelpNavButtonProps = {
  /** The help page, or one for each kind of fixed camera. Portable cameras get the indoor one. */
  url?: string | { indoor?: string; outdoor?: string };
  /** The kinds of camera that the page doesn't help with. */
  omitFor?: readonly ('indoor' | 'outdoor' | 'kivo')[];
  op?: Op;
  /** Takes the place of the help page. */
  onPress?: () => void;
};

export function HelpNavButton({ url, omitFor, op = Op.HelpNavButton, onPress }: HelpNavButtonProps) {
  const isKivoInstall = useAppSelector(getIsKivoInstallation);
  const isOutdoorInstall = useAppSelector(getIsOutdoorInstallation);
  const { help } = useI18n({ help: 'buttons.helpNavButton.help' });
  // Outdoor is asked first and so wins if both selectors hold. Whatever is neither outdoor nor
  // kivo counts as indoor.
  const cameraType = isOutdoorInstall ? 'outdoor' : isKivoInstall ? 'kivo' : 'indoor';
  if (omitFor?.includes(cameraType)) return null;

  // A kivo camera takes the indoor link. An empty link counts as absent on press: { indoor: 'a',
  // outdoor: '' } opens the general page for an outdoor camera.
  const link = typeof url === 'string' ? url : url?.[isOutdoorInstall ? 'outdoor' : 'indoor'];
  return (
    <Button
      buttonStyle="minimal"
      buttonType="secondary"
      size="small"
      text={help}
      onPress={onPress ?? (() => openHelp(link || VEYRA_INSTALLATION_HELP_URL, op))}
    />
  );
}

/**
 * The opening isn't awaited, so the click is logged even if the page then fails to open. That
 * failure is caught here and ends in the error log.
 */
function openHelp(link: string, op: Op) {
  opener.open(link).catch(error => {
    logError(`Could not open the help url. ${getErrorMessage(error)}`, 'HelpNavButton::onPress');
  });
  logEvent(Func.HelpLinkClicked, op);
}
