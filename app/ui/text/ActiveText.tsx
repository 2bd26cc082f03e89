import { useMemo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';

import { ActiveTextLink } from './ActiveTextLink';
import { PressableRun } from './PressableRun';
import { getTextLinks, type TextLink, type TextLinkOptions } from './textLinks';

export interface ActiveTextProps extends TypographyProps {
  text: string;
  /**
   * Texts come from other users and may contain any URL: open it with `openLink`. Links, mentions and hashtags
   * without a handler are shown as plain text.
   */
  onLinkPress?: (address: string, label?: string) => void;
  /** Receives "@name". */
  onMentionPress?: (mention: string) => void;
  /** Receives "#tag". */
  onHashtagPress?: (hashtag: string) => void;
  linkStyle?: StyleProp<TextStyle>;
  mentionStyle?: StyleProp<TextStyle>;
  hashtagStyle?: StyleProp<TextStyle>;
}

/** A paragraph with tappable links, mentions and hashtags. The children are shown before the text. */
export function ActiveText({
  text,
  onLinkPress,
  onMentionPress,
  onHashtagPress,
  linkStyle,
  mentionStyle,
  hashtagStyle,
  size = 14,
  children,
  ...typographyProps
}: ActiveTextProps) {
  const enableLinks = !!onLinkPress;
  const enableMentions = !!onMentionPress;
  const enableHashtags = !!onHashtagPress;
  const parts = useMemo(
    () => splitText(text, { enableLinks, enableMentions, enableHashtags }),
    [text, enableLinks, enableMentions, enableHashtags],
  );

  const renderPart = (part: string | TextLink) => {
    if (typeof part === 'string') return part;
    const { text: found, start, address = found, label } = part;
    if (found.startsWith('#')) {
      return (
        <PressableRun
          key={start}
          colorVariant="primary400"
          style={hashtagStyle}
          onPress={() => onHashtagPress?.(found)}
        >
          {found}
        </PressableRun>
      );
    }
    if (found.startsWith('@')) {
      return (
        <PressableRun
          key={start}
          colorVariant="primary400"
          style={mentionStyle}
          onPress={() => onMentionPress?.(found)}
        >
          {found}
        </PressableRun>
      );
    }
    return (
      <ActiveTextLink
        key={start}
        link={address}
        label={label}
        linkStyle={linkStyle}
        onLinkPress={onLinkPress}
      />
    );
  };

  return (
    <Typography size={size} {...typographyProps}>
      {children}
      {parts.map(renderPart)}
    </Typography>
  );
}

/** Splits a text into links and the plain texts between them. */
function splitText(text: unknown, options: TextLinkOptions): (string | TextLink)[] {
  if (typeof text !== 'string') return [];
  const parts: (string | TextLink)[] = [];
  let end = 0;
  for (const link of getTextLinks(text, options)) {
    if (link.start > end) parts.push(text.slice(end, link.start));
    parts.push(link);
    end = link.start + link.text.length;
  }
  if (end < text.length) parts.push(text.slice(end));
  return parts;
}
