/*
 * Mounts the helper, renders it again, unmounts it, and compares the usage events that the
 * simulated phone's logger has kept.
 */
import { render, screen } from '@testing-library/react-native';
import { Op } from '@/app/logging/Op';
import { phone } from '@/platform/phone.web';
import { OnDisplayLogHelper } from './OnDisplayLogHelper';

beforeEach(() => phone.reset());

const installation = { installationId: 'larkmoor-gym', name: 'Larkmoor Gym', schoolId: '501' };
const ofInstallation = { SessionId: '', InstallationId: 'larkmoor-gym', SchoolId: '501' };

test.each([
  ['only its appearance', {}, { Displayed: { SessionId: '' } }],
  [
    'its end when asked',
    { installation, includeDismissedLog: true },
    { Displayed: ofInstallation, Dismissed: ofInstallation },
  ],
])('tells of %s', (_what, props, events) => {
  render(<OnDisplayLogHelper op={Op.NetworkIssues} {...props} />);
  // A second render with the same props must not add a second Displayed.
  screen.rerender(<OnDisplayLogHelper op={Op.NetworkIssues} {...props} />);
  screen.unmount();
  // The whole list is compared, so the first case also proves that no Dismissed is written
  // unasked. The order counts too: Displayed comes before Dismissed.
  expect(phone.nativeLogger.records).toEqual(
    Object.entries(events).map(([func, attributes]) => ({
      kind: 'usage',
      func,
      op: 'NetworkIssues',
      attributes,
    })),
  );
});
