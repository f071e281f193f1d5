import { useAppSelector } from '@/app/components/hooks/useAppSelector';
import { doesInstallationHaveIssues } from '@/app/state/rules/statusCodes';
import { getInstallation } from '@/app/state/selectors/installations';

/**
 * Null while the installation isn't known. A camera that falls silent has issues after a while though its record
 * stays the same, so this is asked in the selector, which runs with every change of the store.
 */
export function useHasIssues(installationId: string): boolean | null {
  return useAppSelector(state => {
    const installation = getInstallation(state, installationId);
    return installation && doesInstallationHaveIssues(installation);
  });
}
