/*
 * Lays out each item as a row with a bullet and its text, using the same gap between the rows and
 * inside them.
 */
import { View } from 'react-native';

import { bulletChar } from '@/services/constants/characters';
import { Typography } from '@/ui/kit/basics/Typography';
import { Row } from '@/ui/kit/cards/Row';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import type { TextBlockData } from './contentBlock';

type BulletListProps = { items: readonly TextBlockData[] };

export function BulletList({ items }: BulletListProps) {
  // The index serves as the key because an item carries only its text, and texts may repeat.
  return (
    <View style={sharedLayoutStyles.gap8}>
      {items.map(({ text }, index) => (
        <Row key={index} style={sharedLayoutStyles.gap8}>
          <Typography>{bulletChar}</Typography>
          <Typography style={sharedLayoutStyles.flexShrink}>{text}</Typography>
        </Row>
      ))}
    </View>
  );
}
