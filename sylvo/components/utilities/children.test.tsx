/*
 * Checks how children are flattened and how a child of the wrong kind is named in the error.
 */
import { Text, View } from 'react-native';
import { assertChildrenAreOfComponentType, removeFragments } from './children';

function Option() {
  return null;
}

test('looks into fragments and lists and drops empty children', () => {
  const list = removeFragments([
    <View key="a" />,
    false,
    '',
    <>
      {null}
      {[<Option key="b" />, 'text']}
    </>,
  ]);
  // Order is kept, and false, null and the empty string are gone.
  expect(list).toEqual([
    expect.objectContaining({ type: View }),
    expect.objectContaining({ type: Option }),
    'text',
  ]);
});

test('names the first child of another kind', () => {
  // Returns a function, since toThrow has to make the call itself to catch the error.
  const check = (children: React.ReactNode) => () => assertChildrenAreOfComponentType(children, Option);
  expect(check([undefined, [<Option key="a" />]])).not.toThrow();
  expect(check([<Option key="a" />, 'stray'])).toThrow("Child 'stray' is not type 'Option'");
  expect(check(<Text />)).toThrow("Child 'Text' is not type 'Option'");
});
