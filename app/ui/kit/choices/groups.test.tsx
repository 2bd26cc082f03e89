/*
 * Checks how both groups keep their choice, which values they take over from the parent and what
 * they report.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { CheckboxGroup } from './CheckboxGroup';
import { RadioGroup } from './RadioGroup';

/**
 * The values are the indexes 0, 1 and 2, so option A has a falsy value, which the tests of initial
 * values need.
 */
const options = ['A', 'B', 'C'].map((name, value) => ({ value, label: name, model: { name } }));
const onChange = jest.fn();
// A reset also removes the promise result that one test sets, which clearing the calls alone would
// not.
beforeEach(() => onChange.mockReset());

const press = (role: 'checkbox' | 'radio', name: string) => fireEvent.press(screen.getByRole(role, { name }));
/**
 * Finds the labels by position, so it works only while the elements are rendered in the order of
 * `options`.
 */
const getChecked = (role: 'checkbox' | 'radio') =>
  screen
    .queryAllByRole(role, { checked: true })
    .map((element) => options[screen.getAllByRole(role).indexOf(element)]?.label);

// `flat` removes the argument list around each call. The first report, [], comes from the effect
// after mounting, before any press.
it('CheckboxGroup reports all values in the order of selection, including the initial ones', () => {
  render(<CheckboxGroup options={options} labelField="model.name" onChange={onChange} />);
  for (const name of ['B', 'A', 'B']) press('checkbox', name);
  expect(onChange.mock.calls.flat()).toEqual([[], [1], [1, 0], [0]]);
});

it('CheckboxGroup accepts a handler that returns a promise, like that of a form field', () => {
  onChange.mockResolvedValue(undefined);
  render(<CheckboxGroup options={options} onChange={onChange} />);
  press('checkbox', 'B');
  expect(getChecked('checkbox')).toEqual(['B']);
});

// The first render has no list, so [2] is the first one given and selects C; [0] comes too late.
it('CheckboxGroup uses only the first list given', () => {
  const show = (value?: number[]) => <CheckboxGroup options={options} value={value} onChange={onChange} />;
  render(show());
  screen.rerender(show([2]));
  expect(getChecked('checkbox')).toEqual(['C']);
  screen.rerender(show([0]));
  expect(getChecked('checkbox')).toEqual(['C']);
});

// The null in between keeps A selected, and the final 0 cannot undo the press on B. Only that
// press is reported.
it('RadioGroup accepts any initial value, and then the first truthy one', () => {
  const show = (value: number | null) => <RadioGroup options={options} value={value} onChange={onChange} />;
  render(show(0));
  expect(getChecked('radio')).toEqual(['A']);
  screen.rerender(show(null));
  expect(getChecked('radio')).toEqual(['A']);
  screen.rerender(show(2));
  expect(getChecked('radio')).toEqual(['C']);
  expect(onChange).not.toHaveBeenCalled();
  press('radio', 'B');
  screen.rerender(show(0));
  expect(getChecked('radio')).toEqual(['B']);
  expect(onChange.mock.calls).toEqual([[1]]);
});

// The value is a copy of option B, which `===` would not match, so `getIsActive` compares the
// inner values. C is disabled, so pressing it reports nothing.
it('RadioGroup reports whole options when there is no `valueField`', () => {
  render(
    <RadioGroup
      options={options}
      valueField={null}
      disabledFunc={({ value }) => value === 2}
      getIsActive={(option, choice) => option.value === choice?.value}
      value={{ ...options[1]! }}
      onChange={onChange}
    />,
  );
  expect(getChecked('radio')).toEqual(['B']);
  press('radio', 'C');
  press('radio', 'A');
  expect(onChange.mock.calls).toEqual([[options[0]]]);
});
