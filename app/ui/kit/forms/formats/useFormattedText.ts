import { useEffect, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';

import { type CaretRange, editFormatted } from './editFormatted';
import { showFormatted, type TextFormat } from './textFormats';

type FormattedTextProps = Required<
  Pick<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'onSelectionChange'>
> &
  Pick<TextInputProps, 'selection'>;

/** Makes a text field show its value in a format, with the caret staying where the user types. */
export function useFormattedText(
  format: TextFormat,
  value: string,
  onChangeText: (text: string) => void,
): FormattedTextProps {
  const shown = showFormatted(format, value);
  const lastSelection = useRef<CaretRange>(undefined);
  const lastCaret = useRef<number>(undefined);

  const [selection, setSelection] = useState<CaretRange>();
  useEffect(() => {
    // Imposed for a single render: a selection that stays would hold the caret against the user.
    // eslint-disable-next-line react-hooks/set-state-in-effect
    if (selection) setSelection(undefined);
  }, [selection]);

  return {
    value: shown,
    selection,
    onChange: ({ target }) => {
      // Known in the browser only.
      lastCaret.current =
        (target as unknown as Partial<HTMLInputElement> | undefined)?.selectionStart ?? undefined;
    },
    onChangeText: (typed) => {
      const { text, caret } = editFormatted(format, {
        shown,
        typed,
        caret: lastCaret.current,
        selection: lastSelection.current,
      });
      lastCaret.current = undefined;
      lastSelection.current = { start: caret, end: caret };
      // A new object each time: a refused character too must leave the field, and the caret stay.
      setSelection({ start: caret, end: caret });
      if (text !== shown) onChangeText(text);
    },
    onSelectionChange: ({ nativeEvent }) => {
      lastSelection.current = nativeEvent.selection;
    },
  };
}
