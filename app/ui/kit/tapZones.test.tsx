/*
 * Checks that the height of a control plus its vertical hit slop reaches 44 points.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { Accordion } from './accordion/Accordion';
import { Badge } from './cards/Badge';

const FINGER = 44;

/** One line of text, padding and border. */
const CHIP_HEIGHT = 20 + 2 * 8 + 2;

it.each<[string, ReactElement, number]>([
  ['a chip', <Badge key="chip">All</Badge>, CHIP_HEIGHT],
  ['the header of an accordion', <Accordion key="accordion" label="Engine" />, 0],
])('the tap area of %s is high enough for a finger', (_, control, height) => {
  render(control);
  const { hitSlop, style } = screen.getByRole('button').props;
  // The table's height counts only if the style has no `minHeight`. A chip then has 20 + 16 + 2 =
  // 38 points, so its hit slop must add at least 6.
  const { minHeight = height } = StyleSheet.flatten(style);
  const { top, bottom } = hitSlop ?? { top: 0, bottom: 0 };
  expect(top + minHeight + bottom).toBeGreaterThanOrEqual(FINGER);
});
