/* eslint-disable @typescript-eslint/no-restricted-imports -- the one place that may */
import type { Ref } from 'react';
import {
  FlatList as BareFlatList,
  type FlatListProps,
  SectionList as BareSectionList,
  type SectionListProps,
} from 'react-native';

import { toSafeRows } from './safeRows';

export type FlatList<Item> = BareFlatList<Item>;
export type SectionList<Item, Section> = BareSectionList<Item, Section>;

/**
 * A list with an error boundary around each row. The first tap on a row reaches it, also while the keyboard is open.
 */
export function FlatList<Item>({
  renderItem,
  ...props
}: FlatListProps<Item> & { ref?: Ref<BareFlatList<Item>> }) {
  return (
    <BareFlatList
      keyboardShouldPersistTaps="handled"
      {...props}
      renderItem={renderItem && toSafeRows(renderItem)}
    />
  );
}

/** Like `FlatList`, with section headings. */
export function SectionList<Item, Section>({
  renderItem,
  ...props
}: SectionListProps<Item, Section> & { ref?: Ref<BareSectionList<Item, Section>> }) {
  return (
    <BareSectionList
      keyboardShouldPersistTaps="handled"
      {...props}
      renderItem={renderItem && toSafeRows(renderItem)}
    />
  );
}
