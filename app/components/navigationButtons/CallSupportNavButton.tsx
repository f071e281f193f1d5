/*
 * Draws a header button that calls support. The number is selected from the store, so it follows
 * the user's privileges, and a press hands it to callOstrel with a callback that logs the contact
 * under the caller's op.
 */
import { callOstrel } from '@/app/components/callOstrel';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { useI18n } from '@/app/i18n/useI18n';
import { Func } from '@/app/logging/Func';
import { logEvent } from '@/app/logging/logging';
import type { Op } from '@/app/logging/Op';
import { getSupportPhoneNumber } from '@/app/state/selectors/featurePrivileges';
import { type HeaderButtonEnvironment, RightHeaderTextButton } from './RightHeaderTextButton';

type CallSupportNavButtonProps = { environment?: HeaderButtonEnvironment; op: Op };

export function CallSupportNavButton({ environment, op }: CallSupportNavButtonProps) {
  const supportPhoneNumber = useAppSelector(getSupportPhoneNumber);
  const { help } = useI18n({ help: 'buttons.callSupportNavButton.help' });
  // RightHeaderTextButton is hidden by default, so without visible nothing would be drawn.
  return (
    <RightHeaderTextButton
      visible
      title={help}
      env={environment}
      onPress={() => callOstrel(supportPhoneNumber, () => logEvent(Func.ClickedContactSupport, op))}
    />
  );
}
