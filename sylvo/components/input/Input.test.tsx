/*
 * Checks what Input and Textarea have in common by running the same tests on both, then the ways
 * in which a Textarea gets its height.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ColorsLight } from '@/sylvo/components/colors/palettes';
import Input from './Input.component';
import Textarea from './Textarea.component';

describe.each([
  ['Input', Input],
  ['Textarea', Textarea],
])('%s', (_name, Field) => {
  test('reports what is typed, unless it is disabled or read-only', () => {
    // The handler never changes the value, so the field has to go on showing 'Halle' whatever is
    // typed.
    const onChangeText = jest.fn();
    const field = (states: object) => (
      <Field label="Kameraname" value="Halle" onChangeText={onChangeText} {...states} />
    );
    render(field({}));
    const input = screen.getByLabelText('Kameraname');
    fireEvent.changeText(input, 'Halle 2');
    // fireEvent skips the handler of a TextInput that isn't editable, so 'Halle 3' must not show
    // up among the calls.
    for (const state of ['isDisabled', 'isReadOnly']) {
      screen.rerender(field({ [state]: true }));
      fireEvent.changeText(input, 'Halle 3');
    }
    expect(onChangeText.mock.calls).toEqual([['Halle 2']]);
    expect(input).toHaveProp('value', 'Halle');
  });

  test('tells a screen reader its name, that it is required, and what is wrong', () => {
    render(<Field label="Kameraname" isRequired hasError helpText="Schon vergeben" testID="camera-name" />);
    // A required field has the star in its spoken name, while the visible label is checked for the
    // bare word below.
    expect(screen.getByLabelText('Kameraname *')).toBe(screen.getByTestId('camera-name-input'));
    expect(screen.getByTestId('camera-name-input')).toHaveProp('accessibilityHint', 'Schon vergeben');
    expect(screen.getByTestId('camera-name-help-text')).toHaveStyle({
      color: ColorsLight.utilityCriticalText,
    });
    expect(screen.getByTestId('camera-name-label')).toHaveTextContent('Kameraname');
  });

  test("the caller's typing settings win, its width doesn't", () => {
    render(<Field testID="name" autoCapitalize="words" isRequired style={{ width: 100, marginTop: 5 }} />);
    expect(screen.getByTestId('name-input')).toHaveProp('autoCapitalize', 'words');
    expect(screen.getByTestId('name-input')).toHaveProp('autoCorrect', false);
    // The margin arrives, but the width of 100 gives way to the control's own 100%.
    expect(screen.getByTestId('name')).toHaveStyle({ width: '100%', marginTop: 5 });
    // Without a label there is nothing to put a star on, even if the field is required.
    expect(screen.queryByText('*')).toBeNull();
  });
});

// Each row gives the props, then the style expected on the box and on the whole control. An empty
// object expects nothing in particular. In the last row the caller's flex of 2 replaces the 1 on
// the outside only.
test.each([
  ['the height of its size', { minHeight: 0 }, { height: 120 }, {}],
  ['a height of its own', { minHeight: 60 }, { height: 60 }, {}],
  ['its parent', { flexHeight: true }, { flex: 1 }, { flex: 1 }],
  ["its share of the parent's height", { flexHeight: true, style: { flex: 2 } }, { flex: 1 }, { flex: 2 }],
])('a text area fills %s', (_height, properties, boxStyle, style) => {
  render(<Textarea testID="notes" size="large" {...properties} />);
  expect(screen.getByTestId('notes-input')).toHaveStyle(boxStyle);
  expect(screen.getByTestId('notes')).toHaveStyle(style);
});
