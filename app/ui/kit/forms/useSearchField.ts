import { useState } from 'react';
import { useDebouncedCallback } from 'use-debounce';

/** Props for a `SearchInput` that searches when the user stops typing. */
export function useSearchField(search: (text: string) => void, pause: number) {
  const [value, setValue] = useState('');
  const searchSoon = useDebouncedCallback(search, pause);
  const onChangeText = (text: string) => {
    setValue(text);
    searchSoon(text);
  };
  return { value, onChangeText, onButtonPress: () => onChangeText('') };
}
