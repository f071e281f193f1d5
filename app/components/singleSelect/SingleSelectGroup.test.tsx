/*
 * Runs the same tests on both looks of the group, since they must behave alike. The selection is
 * changed only by rendering again, which shows that the group keeps none of its own.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DisplayStatus } from '@/app/state/records/DisplayStatus';
import { SingleSelectGroup, SingleSelectGroupType } from './SingleSelectGroup';

/**
 * The first key is 0, so treating a falsy key as no selection would fail here.
 */
const options = [
  { key: 0, value: 'Practice', status: DisplayStatus.Success },
  { key: 1, value: 'Game', status: DisplayStatus.Critical },
  { key: 2, value: 'Other', status: DisplayStatus.Unknown },
];

describe.each([SingleSelectGroupType.Pill, SingleSelectGroupType.Radio])('a %s group', type => {
  test('reports every press and leaves the choice to its caller', () => {
    const onSelectOption = jest.fn();
    const group = (selectedOption: { key: number } | null) => (
      <SingleSelectGroup
        type={type}
        options={options}
        selectedOption={selectedOption}
        onSelectOption={onSelectOption}
      />
    );
    const chosen = () => screen.queryAllByRole('radio', { checked: true });

    render(group({ key: 0 }));
    fireEvent.press(screen.getByText('Game'));
    fireEvent.press(screen.getByText('Practice'));
    // Pressing the option that is already selected is reported too.
    expect(onSelectOption.mock.calls).toEqual([[1], [0]]);
    expect(chosen()).toHaveLength(1);
    expect(chosen()[0]).toHaveTextContent('Practice');

    // A key that belongs to no option selects nothing, just like null.
    screen.rerender(group({ key: 7 }));
    expect(chosen()).toEqual([]);
    screen.rerender(group(null));
    expect(chosen()).toEqual([]);
  });

  test('marks only the options that have an issue', () => {
    render(<SingleSelectGroup type={type} options={options} onSelectOption={() => {}} />);
    // Only the critical option gets an icon; success and unknown do not. The type's value is also
    // the prefix of the icon's test ID.
    expect(screen.getAllByTestId(`${type}-status-icon`)).toHaveLength(1);
  });
});
