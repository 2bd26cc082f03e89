import { useEffect, useRef, useState } from 'react';
import type { TextInputProps } from 'react-native';

import { type CaretRange, editFormatted } from './editFormatted';
import { showFormatted, type TextFormat } from './textFormats';

type FormattedTextProps = Required<
  Pick<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'onSelectionChange'>
> &
  Pick<TextInputProps, 'selection'>;

/** Props for a text field that formats its value and keeps the caret where the user types. */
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
    // Set for one render only: with a permanent `selection` the user could not move the caret.
    // eslint-disable-next-line react-hooks/set-state-in-effect
    if (selection) setSelection(undefined);
  }, [selection]);

  return {
    value: shown,
    selection,
    onChange: ({ target }) => {
      // Only known in the browser.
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
      // Always a new object, to re-render also when the character was refused: it must disappear, and the caret must
      // not move.
      setSelection({ start: caret, end: caret });
      if (text !== shown) onChangeText(text);
    },
    onSelectionChange: ({ nativeEvent }) => {
      lastSelection.current = nativeEvent.selection;
    },
  };
}
