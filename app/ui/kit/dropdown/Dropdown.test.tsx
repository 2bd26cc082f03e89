/*
 * Drives the select field through a small stateful parent and checks what it reports and what it
 * then shows. The parent passes each reported value back in as `value`, so a pick goes through the
 * full loop, while a shared mock, reset before each test, records the reports.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Dropdown, type DropdownProps } from './Dropdown';

interface Car {
  id: number;
  name: string;
}
const cars: Car[] = [
  { id: 5, name: 'Arvel Sedan' },
  { id: 7, name: 'Lunaro Cross' },
];
const PLACEHOLDER = 'Select an item...';

const onChange = jest.fn();
beforeEach(() => onChange.mockReset());

function Field(props: Partial<DropdownProps<Car, 'id'>>) {
  const [value, setValue] = useState<unknown>();
  return (
    <Dropdown<Car, 'id'>
      testID="FIELD"
      valueField="id"
      labelField="name"
      returnValue
      value={value}
      {...(props as object)}
      onChange={(picked: number | null) => {
        onChange(picked);
        setValue(picked);
      }}
    />
  );
}

const pick = (name: string) => {
  fireEvent.press(screen.getByTestId('FIELD'));
  fireEvent.press(screen.getByRole('radio', { name }));
};

// With `returnValue: false` the parent stores the whole car, which equals no option's id, so the
// field shows no name after that pick.
it.each([
  { props: {}, name: 'Lunaro Cross', reports: [7], shown: true },
  { props: { returnValue: false }, name: 'Lunaro Cross', reports: [cars[1]], shown: false },
  { props: {}, name: PLACEHOLDER, reports: [null], shown: false },
  { props: { doNotSetIfNothingFound: true }, name: PLACEHOLDER, reports: [], shown: false },
])('reports $reports for "$name" with $props', ({ props, name, reports, shown }) => {
  render(<Field options={cars} {...(props as object)} />);
  pick(name);
  // `flat` joins the argument lists of the calls: [[7]] becomes [7], and no call at all gives [].
  expect(onChange.mock.calls.flat()).toEqual(reports);
  // The list is closed, so the name can only be in the field.
  expect(Boolean(screen.queryByText(name))).toBe(shown);
});

it('selects a single option automatically whenever the list contains only one', () => {
  render(<Field />);
  expect(onChange).not.toHaveBeenCalled();
  // The number of options goes from 0 to 1, which triggers the report of id 5.
  screen.rerender(<Field options={cars.slice(0, 1)} />);
  expect(onChange.mock.calls).toEqual([[5]]);
  expect(screen.getByText('Arvel Sedan')).toBeTruthy();

  // There is still one option, and an unchanged count does not trigger a report, even though the
  // car is another one.
  screen.rerender(<Field options={cars.slice(1)} />);
  expect(onChange).toHaveBeenCalledTimes(1);
  screen.rerender(<Field options={cars} />);
  expect(onChange).toHaveBeenCalledTimes(1);
  // Going from 2 options back to 1 reports again, although 5 is already the value.
  screen.rerender(<Field options={cars.slice(0, 1)} />);
  expect(onChange).toHaveBeenCalledTimes(2);
});

it('has no tap areas that overlap the neighbouring row', () => {
  render(<Field options={cars} />);
  fireEvent.press(screen.getByTestId('FIELD'));
  // One zone for the placeholder row and one for each of the two cars.
  const zones = screen.getAllByRole('radio').map((row) => (row.props as { hitSlop?: unknown }).hitSlop);
  expect(zones).toEqual([0, 0, 0]);
});
