/*
 * Renders the field frame with its default text input and checks the password button, the
 * placeholder and the hint below. A small parent keeps the value, because the field itself is
 * controlled and typed text would otherwise be lost.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import type { InputBaseProps } from './fieldTypes';
import { InputBase } from './InputBase';

function Field(props: InputBaseProps) {
  const [value, setValue] = useState('');
  return <InputBase label="Field" value={value} onChange={setValue} {...props} />;
}

/**
 * Finds the control through the label's id, so it also fails if the two are no longer linked.
 */
const getField = () => screen.getByLabelText('Field');

it('hides a password until the user taps the button to show it', () => {
  render(<Field type="password" />);
  // An empty password field has no button, as there is nothing to reveal.
  expect(screen.queryByRole('button')).toBeNull();

  fireEvent.changeText(getField(), 'secret');
  expect(getField().props).toMatchObject({ value: 'secret', secureTextEntry: true });

  fireEvent.press(screen.getByRole('button', { name: 'Show the password' }));
  // Without autocorrection, the keyboard does not store the password.
  expect(getField().props).toMatchObject({ secureTextEntry: false, autoCorrect: false });

  fireEvent.press(screen.getByRole('button', { name: 'Hide the password' }));
  expect(getField().props.secureTextEntry).toBe(true);
});

it('shows the placeholder when the label has moved up', () => {
  render(<Field placeholder="For instance 123" />);
  expect(screen.queryByPlaceholderText('For instance 123')).toBeNull();
  // Focus alone raises the label, even though the field is empty.
  fireEvent(getField(), 'focus');
  expect(screen.getByPlaceholderText('For instance 123')).toBeTruthy();
  // With no value, losing the focus brings the label back down over the placeholder.
  fireEvent(getField(), 'blur');
  expect(screen.queryByPlaceholderText('For instance 123')).toBeNull();
});

it('shows the description while there is no error', () => {
  // Both texts share one place, and the error takes precedence.
  render(<Field description="Seen by others" error="Required" />);
  expect(screen.queryByText('Seen by others')).toBeNull();
  screen.rerender(<Field description="Seen by others" />);
  expect(screen.getByText('Seen by others')).toBeTruthy();
});
