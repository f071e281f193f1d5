import { callOstrel } from '@/app/components/callOstrel';
import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { Func } from '@/app/services/logging/Func';
import { logEvent } from '@/app/services/logging/logging';
import type { Op } from '@/app/services/logging/Op';
import { getSupportPhoneNumber } from '@/app/state/selectors/featurePrivileges';
import { useI18n } from '@/app/state/texts/useI18n';
import { type HeaderButtonEnvironment, RightHeaderTextButton } from './RightHeaderTextButton';

type CallSupportNavButtonProps = { environment?: HeaderButtonEnvironment; op: Op };

export function CallSupportNavButton({ environment, op }: CallSupportNavButtonProps) {
  const supportPhoneNumber = useAppSelector(getSupportPhoneNumber);
  const { help } = useI18n({ help: 'buttons.callSupportNavButton.help' });
  return (
    <RightHeaderTextButton
      visible
      title={help}
      env={environment}
      onPress={() => callOstrel(supportPhoneNumber, () => logEvent(Func.ClickedContactSupport, op))}
    />
  );
}
