/*
 * Each advice component here ties one Op to a set of translated texts, a picture for the camera's
 * light and the actions on the buttons, and renders them through TroubleShootingView. The same Op
 * goes to the display helper around the page and to the events for its buttons, which keeps both
 * under one operation. The installation may be missing: the picture then follows the kind of
 * camera found in the store, and events are logged without installation attributes. Support calls
 * and event logging are shared by the helpers at the end.
 */
import { callOstrel } from '@/app/components/callOstrel';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { OnDisplayLogHelper } from '@/app/components/OnDisplayLogHelper';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { getErrorMessage, logError, logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import { getSupportPhoneNumber } from '@/app/state/selectors/featurePrivileges';
import { opener } from '@/platform/opener';
import { useCameraLights, useIsOutdoor } from './cameraLights';
import { shareText } from './shareText';
import { TroubleShootingView } from './TroubleShootingView';
import { getTechnicalRequirementsUrl } from './technicalRequirements';

// What to do about a camera that is offline, by the light that it shows.

type AdviceProps = { installation?: InstallationRecord | null };

/**
 * The hooks called within the JSX props run on each render in a fixed order. They must not be
 * moved behind a condition or into a press handler, as React matches hooks by their order.
 */
export function NoLights({ installation }: AdviceProps) {
  const op = Op.CameraIssuesOfflineNoPower;
  const texts = useI18n({
    title: 'installation.issues.troubleshooting.noLights.noPower',
    details: 'installation.issues.troubleshooting.noLights.connectPowerSource',
    callSupport: 'installation.issues.troubleshooting.noLights.callOstrelSupport',
  });
  return (
    <OnDisplayLogHelper op={op} installation={installation}>
      <TroubleShootingView
        image={useCameraLights(installation).none}
        title={texts.title}
        details={texts.details}
        primaryActionTitle={texts.callSupport}
        onPrimaryAction={useSupportCall(op, installation)}
      />
    </OnDisplayLogHelper>
  );
}

/**
 * Built like NoLights, and offers the support call as its only action too; the operation, the
 * texts and the picture differ.
 */
export function RedLights({ installation }: AdviceProps) {
  const op = Op.CameraIssuesOfflineFatalError;
  const texts = useI18n({
    title: 'installation.issues.troubleshooting.redLights.cameraIssue',
    details: 'installation.issues.troubleshooting.redLights.problemWithCameraMessage',
    callSupport: 'installation.issues.troubleshooting.redLights.callOstrelSupport',
  });
  return (
    <OnDisplayLogHelper op={op} installation={installation}>
      <TroubleShootingView
        image={useCameraLights(installation).red}
        title={texts.title}
        details={texts.details}
        primaryActionTitle={texts.callSupport}
        onPrimaryAction={useSupportCall(op, installation)}
      />
    </OnDisplayLogHelper>
  );
}

export function YellowLights({ installation }: AdviceProps) {
  const op = Op.CameraIssuesOfflineConnectionError;
  // Sharing and viewing use this one address, so both lead to the same document. It follows the
  // kind of camera: outdoor when useIsOutdoor gives true, else indoor.
  const requirementsUrl = getTechnicalRequirementsUrl(useIsOutdoor(installation));
  const texts = useI18n({
    title: 'installation.issues.troubleshooting.yellowLights.networkIssue',
    details: 'installation.issues.troubleshooting.yellowLights.plugEthernet',
    share: 'installation.issues.troubleshooting.yellowLights.shareITDoc',
    sharedTitle: 'installation.issues.troubleshooting.yellowLights.veyraMinRequirements',
    view: 'installation.issues.troubleshooting.yellowLights.viewITDoc',
  });

  // There is nothing to wait for or catch here, since shareText logs a failed share itself.
  function share() {
    logAbout(installation, Func.ClickedShareITRequirements, op);
    shareText({ title: texts.sharedTitle, message: requirementsUrl });
  }

  function view() {
    logAbout(installation, Func.ClickedViewITRequirements, op);
    // Opening is asynchronous and can fail after this handler has returned. The catch turns that
    // into a log entry; without it the rejection would go unhandled.
    opener.open(requirementsUrl).catch(error => {
      logError(`Could not open the url. ${getErrorMessage(error)}`, 'Link::onPress');
    });
  }

  return (
    <OnDisplayLogHelper op={op} installation={installation}>
      <TroubleShootingView
        image={useCameraLights(installation).yellow}
        title={texts.title}
        details={texts.details}
        primaryActionTitle={texts.share}
        onPrimaryAction={share}
        secondaryActionTitle={texts.view}
        onSecondaryAction={view}
      />
    </OnDisplayLogHelper>
  );
}

/**
 * The one advice whose primary action comes from outside, because trying again means leaving the
 * page, and that takes the navigation of the screen around it.
 */
export function YellowLightsInstallOverWifi({
  installation,
  onPrimaryAction,
}: AdviceProps & { onPrimaryAction: () => void }) {
  const op = Op.CameraIssuesOfflineWifiError;
  const texts = useI18n({
    title: 'installation.issues.troubleshooting.yellowLightsInstallOverWifi.connectionError',
    details: 'installation.issues.troubleshooting.yellowLightsInstallOverWifi.makeSureNearCamera',
    tryAgain: 'installation.issues.troubleshooting.yellowLightsInstallOverWifi.tryAgain',
    callSupport: 'installation.issues.troubleshooting.yellowLightsInstallOverWifi.callOstrelSupport',
  });

  // Logs before handing over, because the action that Troubleshooting passes in takes this page
  // off the stack.
  function tryAgain() {
    logAbout(installation, Func.ClickedTryAgain, op);
    onPrimaryAction();
  }

  return (
    <OnDisplayLogHelper op={op} installation={installation}>
      <TroubleShootingView
        image={useCameraLights(installation).yellow}
        title={texts.title}
        details={texts.details}
        primaryActionTitle={texts.tryAgain}
        onPrimaryAction={tryAgain}
        secondaryActionTitle={texts.callSupport}
        onSecondaryAction={useSupportCall(op, installation)}
      />
    </OnDisplayLogHelper>
  );
}

/**
 * A hook that returns the press handler: the number is read from the store during render, so the
 * handler uses the one from the latest render. The event is not logged here directly but handed to
 * callOstrel as a callback, which decides if and when it runs.
 */
function useSupportCall(op: Op, installation: AdviceProps['installation']): () => void {
  const phoneNumber = useAppSelector(getSupportPhoneNumber);
  return () => callOstrel(phoneNumber, () => logAbout(installation, Func.ClickedContactSupport, op));
}

/**
 * Without an installation the event is still logged, only with no installation attributes in it.
 */
function logAbout(installation: AdviceProps['installation'], func: Func, op: Op) {
  const attributes = new FormattedAttributesBuilder();
  if (installation) attributes.installation(installation);
  logEvent(func, op, attributes.format());
}
