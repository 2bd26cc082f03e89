/*
 * Builds the text parts of a dealer page: the name, sections closed by a divider, and blocks with
 * a heading.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { PlainDivider } from '@/ui/kit/cards/PlainDivider';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

export function DealerName({ children }: PropsWithChildren) {
  return (
    <Typography size={24} fontWeight={700} accessibilityRole="header">
      {children}
    </Typography>
  );
}

/**
 * The divider follows the children even when they render nothing, so leave out the whole section
 * if it has no content.
 */
export function DetailSection({ children }: PropsWithChildren) {
  return (
    <View style={sharedLayoutStyles.gap16}>
      {children}
      <PlainDivider />
    </View>
  );
}

export function DetailBlock({ heading, children }: PropsWithChildren<{ heading: string }>) {
  return (
    <View style={sharedLayoutStyles.gap4}>
      <Typography size={20} fontWeight={700} accessibilityRole="header">
        {heading}
      </Typography>
      {children}
    </View>
  );
}

/**
 * Null, undefined or an empty string renders nothing, so no heading is left without text below it.
 */
export function DetailText({ heading, text }: { heading: string; text: string | null | undefined }) {
  return text ? (
    <DetailBlock heading={heading}>
      <Typography>{text}</Typography>
    </DetailBlock>
  ) : null;
}
