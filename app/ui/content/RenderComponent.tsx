/*
 * Turns one backend block into its component, chosen by kind. The style is split off first, so
 * that the rest can be passed on as a plain block. Tables receive renderBlock as a prop, so their
 * cells can hold further blocks, even tables, without Table having to import this module in a
 * circle.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { Container } from '@/ui/kit/layout/Container';

import { BulletList } from './BulletList';
import type { ContentBlock } from './contentBlock';
import { Heading } from './Heading';
import { ManualImage } from './ManualImage';
import { Prompt } from './Prompt';
import { Table } from './Table';

export type RenderComponentProps = ContentBlock & { style?: StyleProp<ViewStyle> };

export function RenderComponent({ style, ...block }: RenderComponentProps) {
  // With a style the outer view is rendered even if the block itself gives nothing.
  return style ? <View style={style}>{renderBlock(block)}</View> : renderBlock(block);
}

function renderBlock(block: ContentBlock): ReactNode {
  // The backend may send a block without data, or of a kind that is newer than this app: skip it.
  if (!block.data) return null;
  switch (block.kind) {
    case 'text':
      return (
        <Container isFlex={false}>
          <Typography>{block.data.text}</Typography>
        </Container>
      );
    case 'heading':
      return (
        <Container isFlex={false}>
          <Heading {...block.data} />
        </Container>
      );
    case 'prompt':
      return (
        <Container isFlex={false}>
          <Prompt {...block.data} />
        </Container>
      );
    // An empty array is truthy, so it passes the data check and gives a list without rows.
    case 'bulletList':
      return (
        <Container isFlex={false}>
          <BulletList items={block.data} />
        </Container>
      );
    case 'table':
      return <Table {...block.data} renderBlock={renderBlock} />;
    case 'image':
      return <ManualImage data={block.data} />;
    default:
      return null;
  }
}
