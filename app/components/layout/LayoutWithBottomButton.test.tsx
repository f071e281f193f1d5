/*
 * Checks the page from outside: the order of its texts from top to bottom, and what loading does
 * to the content. NameForm passes on the props of each case, while NameField keeps its own state,
 * so that a remount can be told from a mere rerender.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import Button from '@/sylvo/components/button/Button.component';
import { LayoutWithBottomButton } from './LayoutWithBottomButton';

function NameForm({ isSaving = false, errorMessage = '' }) {
  return (
    <LayoutWithBottomButton
      showLoadingState={isSaving}
      errorMessage={errorMessage}
      primaryButton={<Button text="Save" />}
      secondaryButton={<Button text="Not now" />}
    >
      <NameField />
    </LayoutWithBottomButton>
  );
}

function NameField() {
  const [name, setName] = useState('East Gym');
  return <TextInput accessibilityLabel="Name" value={name} onChangeText={setName} />;
}

test('an error stands above the page, and the second choice above the first', () => {
  render(<NameForm errorMessage="Unable to save" />);
  // A function, because the tree has to be read again after a rerender. Matches come in tree
  // order, so the array also proves the position.
  const texts = () => screen.UNSAFE_getAllByType(Text).map(text => text.props.children);
  expect(texts()).toEqual(['Unable to save', 'Not now', 'Save']);
  screen.rerender(<NameForm />);
  expect(texts()).toEqual(['Not now', 'Save']);
});

test('loading takes the place of the whole page, which begins anew afterwards', () => {
  render(<NameForm />);
  fireEvent.changeText(screen.getByLabelText('Name'), 'West Gym');
  screen.rerender(<NameForm isSaving />);
  expect(screen.queryByLabelText('Name')).toBeNull();
  expect(screen.queryByText('Save')).toBeNull();
  screen.rerender(<NameForm />);
  // 'West Gym' was typed before loading. The initial value is back because the field was unmounted
  // and its useState ran anew.
  expect(screen.getByLabelText('Name').props.value).toBe('East Gym');
});
