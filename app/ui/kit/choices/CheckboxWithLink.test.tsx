/*
 * Checks that a consent checkbox and its link stay separate for screen readers and for presses.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';

import { CheckboxWithLink } from './CheckboxWithLink';

const openLink = jest.fn();

/**
 * Holds the state as a real parent does: a press on the text reports the opposite of the
 * `isChecked` prop, so the box follows only if that prop is updated.
 */
function Consent() {
  const [isChecked, setIsChecked] = useState(false);
  return (
    <CheckboxWithLink
      isChecked={isChecked}
      text={'I consent to\n'}
      link="the terms"
      onPress={setIsChecked}
      onLinkPress={openLink}
    />
  );
}

it('keeps the link outside of the checkbox, for screen readers; a tap on the text checks the box', () => {
  render(<Consent />);
  // The line break in the text becomes a single space in the accessible name.
  const box = screen.getByRole('checkbox', { name: 'I consent to the terms' });
  const link = screen.getByRole('link', { name: 'the terms' });
  expect(within(box).queryByRole('link')).toBeNull();

  fireEvent.press(link);
  expect(openLink).toHaveBeenCalledTimes(1);
  expect(box).not.toBeChecked();
  fireEvent.press(screen.getByText(/I consent to/));
  expect(box).toBeChecked();
  fireEvent.press(box);
  expect(box).not.toBeChecked();
});
