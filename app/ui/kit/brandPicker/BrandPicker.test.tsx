import { fireEvent, render, screen } from '@testing-library/react-native';

import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { BrandPicker, type BrandPickerProps } from './BrandPicker';

const { Arvel, Lunaro, Tavrin } = BrandConfigEnum;

test.each<[Partial<BrandPickerProps>, shown: string[], pressed: string, reported: unknown[]]>([
  [{ value: Arvel }, [Arvel, Lunaro], Lunaro, [[Lunaro]]],
  [{ value: Arvel }, [Arvel, Lunaro], Arvel, [[null]]],
  [{ value: Tavrin, showTavrin: true, isNotNullable: true }, [Arvel, Lunaro, Tavrin], Tavrin, []],
  [{ value: Lunaro, disabled: true }, [Lunaro], Lunaro, []],
])('%j', (props, shown, pressed, reported) => {
  const setValue = jest.fn();
  render(<BrandPicker value={null} setValue={setValue} {...props} />);
  expect(screen.getAllByRole('button').map((chip) => chip.props.accessibilityLabel as string)).toEqual(shown);
  fireEvent.press(screen.getByRole('button', { name: pressed }));
  expect(setValue.mock.calls).toEqual(reported);
});
