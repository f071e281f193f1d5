/*
 * Lists a camera's errors and warnings, marks those that have gone since the page opened, and lets
 * the user share the errors as text. The list comes from a memory that grows while the page is
 * mounted, whereas the shared text and the log entry written on closing use the camera's present
 * codes. A mended error is therefore still on the list but no longer in what is shared or logged.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppStyles } from '@/app/components/AppStyles';
import { OnDisplayLogHelper } from '@/app/components/OnDisplayLogHelper';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import { Op } from '@/app/logging/Op';
import { FormattedAttributesBuilder } from '@/app/state/FormattedAttributesBuilder';
import type { InstallationRecord } from '@/app/state/records/InstallationRecord';
import type { StatusCode } from '@/app/state/records/StatusCode';
import { isOutdoor } from '@/app/state/rules/installationKind';
import {
  getErrorStatusCodesArray,
  getStatusCodes,
  isStatusCodeAnError,
  isStatusCodeAWarning,
} from '@/app/state/rules/statusCodes';
import { SylvoSpace } from '@/sylvo/components/spacing/spacing';
import { Diagnosis } from './Diagnosis';
import { ShareButton } from './ShareButton';
import { StatusCodeItem } from './StatusCodeItem';
import { getTechnicalRequirementsUrl } from './technicalRequirements';

/** What a camera complains about, to be handed on to those who run the network. */
export function NetworkIssues({ installation }: { installation: InstallationRecord }) {
  const items = useStatusCodeItems(installation);
  const texts = useI18n({
    title: 'installation.issues.networkIssues.networkIssues',
    share: 'installation.issues.networkIssues.shareIssues',
    sharedTitle: 'installation.issues.networkIssues.ostrelVeyraIssues',
  });

  // An effect event, so that the cleanup below reads the installation as last rendered and not the
  // one from when the page opened.
  const logDismissed = useEffectEvent(() => {
    const reasons = getErrorStatusCodesArray(installation).map(({ description }) => description);
    const attributes = new FormattedAttributesBuilder().installation(installation).reason(reasons);
    logEvent(Func.Dismissed, Op.NetworkIssues, attributes.format());
  });
  // The empty dependencies make the cleanup run on unmounting alone, so a dismissal is logged once
  // and not with each status update.
  useEffect(() => () => logDismissed(), []);

  // The share button stands outside the scroll view and stays in reach however long the list
  // grows. Its text is built when it is pressed.
  return (
    <OnDisplayLogHelper op={Op.NetworkIssues} installation={installation}>
      <View style={[AppStyles.fitParentV, AppStyles.readableWidth, styles.page]}>
        <ScrollView style={AppStyles.fitParentV} contentContainerStyle={styles.list}>
          <Diagnosis title={texts.title} containerStyle={styles.diagnosis} />
          {items.map(({ statusCode, type, description, helpText, resolved }) => (
            <StatusCodeItem
              key={`${statusCode}-${type}`}
              description={description}
              helpText={helpText}
              resolved={resolved}
            />
          ))}
        </ScrollView>
        <ShareButton
          buttonTitle={texts.share}
          buttonType="subtle"
          containerStyle={styles.share}
          generateShareTitleAndMessage={() => ({
            title: texts.sharedTitle,
            message: describeErrors(installation),
          })}
        />
      </View>
    </OnDisplayLogHelper>
  );
}

/** Every code since the page was opened, as it was first seen: what has been mended stays on the list. */
function useStatusCodeItems(installation: InstallationRecord): (StatusCode & { resolved: boolean })[] {
  const current = getStatusCodes(installation);
  // The initial value counts only on the first render; later codes get in through the check below.
  const [seen, setSeen] = useState(current);
  // Setting state during render is allowed here because it settles: with 101 seen and 101 and 304
  // current, the merge holds both, and the next pass finds nothing new. Spreading seen last keeps
  // the first wording of a known code. Without the condition the component would render forever.
  if (Object.keys(current).some(code => !seen[code])) setSeen({ ...current, ...seen });

  // The filter makes a new array, so the in-place sort can't touch the state. If 101 and 304 were
  // seen and only 304 is current, 101 comes first with resolved true and 304 follows with false. A
  // code that comes back is unresolved again.
  return Object.values(seen)
    .filter(code => isStatusCodeAnError(code) || isStatusCodeAWarning(code))
    .sort((a, b) => a.statusCode - b.statusCode)
    .map(code => ({ ...code, resolved: !current[code.statusCode] }));
}

function describeErrors(installation: InstallationRecord): string {
  // Codes without help text are left out of the message.
  const lines = getErrorStatusCodesArray(installation)
    .filter(({ helpText }) => helpText)
    .map(({ description, helpText }) => `${description}: ${helpText}`);
  // The address of the requirements closes the message and is its only content when no error has
  // help text. Blank lines separate the parts.
  return [...lines, getTechnicalRequirementsUrl(isOutdoor(installation))].join('\n\n');
}

/**
 * The list's gap adds SylvoSpace.half below the diagnosis, so its margin is reduced by that to
 * make 12 in all.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: SylvoSpace.two, paddingBottom: SylvoSpace.two },
  list: { gap: SylvoSpace.half, paddingVertical: SylvoSpace.one },
  diagnosis: { marginBottom: 12 - SylvoSpace.half },
  share: { marginTop: SylvoSpace.half },
});
