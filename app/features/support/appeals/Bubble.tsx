import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface BubbleProps {
  /** A message of the user, not of the dealer or the app. */
  isOwn?: boolean;
  text?: string;
  children?: ReactNode;
}

export function Bubble({ isOwn = false, text, children }: BubbleProps) {
  const { altBackground, primary400BG } = useThemedStyles();
  return (
    <View style={[styles.bubble, isOwn ? [styles.own, primary400BG] : altBackground]}>
      {!!text && (
        <Typography selectable size={14} colorVariant={isOwn ? 'white' : 'PrimaryText'}>
          {text}
        </Typography>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { width: '80%', gap: 16, padding: 16, borderRadius: 16 },
  own: { alignSelf: 'flex-end' },
});
