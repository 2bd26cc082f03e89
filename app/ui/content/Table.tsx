/*
 * Draws a table that scrolls sideways, with an extra header row on top when some column has
 * sub-columns. The header rows and the body walk the same columns in the same order, and a group
 * is as wide as its members together, which keeps the rows aligned. Cells that hold a block are
 * handed back to the caller's renderBlock.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Paragraph } from '@/ui/text/Paragraph';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { ContentBlock, TableBlockData, TableColumn } from './contentBlock';

/**
 * Also applies to a width of 0 or null, since getWidth treats them as not set.
 */
const DEFAULT_WIDTH = 100;

export interface TableProps extends TableBlockData {
  /** For cells that are no plain text. */
  renderBlock: (block: ContentBlock) => ReactNode;
}

export function Table({ columns, rows, renderBlock }: TableProps) {
  const { secondary300BG, altBackground } = useThemedStyles();
  // The list may be null or absent; an empty one keeps the calls below working.
  const allColumns = columns ?? [];
  const hasGroups = allColumns.some(isGroup);

  // Without a title this still draws a box of the given width. The group row needs that above
  // ungrouped columns, or the later headings would move to the left.
  const renderHeader = (key: string, width: number, title?: ReactNode) => (
    <View key={key} style={[styles.header, secondary300BG, { width }]}>
      {title}
    </View>
  );

  return (
    <ScrollView horizontal>
      <View style={styles.rows}>
        {hasGroups && (
          <View style={sharedLayoutStyles.row}>
            {allColumns.map((column) =>
              renderHeader(
                column.name,
                getWidth(column),
                isGroup(column) && <Typography size={14}>{column.title}</Typography>,
              ),
            )}
          </View>
        )}
        <View style={sharedLayoutStyles.row}>
          {allColumns.flatMap((column) =>
            isGroup(column)
              ? getMembers(column).map((member) => renderHeader(member.name, getWidth(member)))
              : renderHeader(column.name, getWidth(column), <Paragraph>{column.title}</Paragraph>),
          )}
        </View>
        {rows?.map((row, index) => (
          <View key={index} style={sharedLayoutStyles.row}>
            {allColumns.flatMap(getMembers).map((column) => {
              // The type of null is "object" too, so the extra check keeps it away from
              // renderBlock. It ends up as an empty text, while a 0 is shown.
              const value = row[column.name];
              return (
                <View key={column.name} style={[styles.cell, altBackground, { width: getWidth(column) }]}>
                  {typeof value === 'object' && value ? (
                    renderBlock(value)
                  ) : (
                    <Typography size={14}>{value}</Typography>
                  )}
                </View>
              );
            })}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * An empty list of sub-columns does not make a group, so such a column keeps its own heading and
 * values.
 */
const isGroup = ({ columns }: TableColumn): boolean => !!columns?.length;

/** The columns with values: those of a group, or the column itself. */
const getMembers = (column: TableColumn): TableColumn[] =>
  column.columns?.length ? column.columns : [column];

/**
 * For a group with one member of width 150 and one without a width this gives 150 + 100 = 250. A
 * width set on the group itself is ignored.
 */
const getWidth = (column: TableColumn): number =>
  isGroup(column)
    ? getMembers(column).reduce((sum, member) => sum + getWidth(member), 0)
    : column.width || DEFAULT_WIDTH;

/**
 * The widths include the padding, so headers and cells line up although their paddings differ.
 */
const styles = StyleSheet.create({
  // The gap shows the page's background as a line between the rows.
  rows: { gap: 1 },
  header: { padding: 16 },
  cell: { justifyContent: 'center', padding: 12 },
});
