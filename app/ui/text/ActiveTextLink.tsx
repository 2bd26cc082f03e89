/*
 * Shows one link of a paragraph as its label or, without one, as its URL, cut after 50 characters.
 * A press passes on the full URL in both cases.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { PressableRun } from './PressableRun';

const MAX_SHOWN_LENGTH = 50;

export interface ActiveTextLinkProps {
  /** The URL including its scheme. */
  link: string;
  /**
   * An empty label is treated like a missing one.
   */
  label?: string;
  onLinkPress?: (address: string, label?: string) => void;
  linkStyle?: StyleProp<TextStyle>;
}

export function ActiveTextLink({ link, label, onLinkPress, linkStyle }: ActiveTextLinkProps) {
  const shownLink = link.length > MAX_SHOWN_LENGTH ? `${link.slice(0, MAX_SHOWN_LENGTH)}...` : link;
  return (
    <PressableRun
      colorVariant="primary400"
      style={linkStyle}
      onPress={() => onLinkPress?.(link, label || undefined)}
    >
      {label || shownLink}
    </PressableRun>
  );
}
