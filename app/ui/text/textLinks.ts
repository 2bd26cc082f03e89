/** A user name: Latin letters, digits, "_", "." and "-", from a letter to a letter, digit or "_". */
export const usernameRegExp = /^[a-zA-Z][\w.-]*\w$/;

export interface TextLinkOptions {
  enableLinks?: boolean;
  enableHashtags?: boolean;
  enableMentions?: boolean;
}

export interface TextLink {
  text: string;
  /** Where it begins in the searched text. */
  start: number;
  /** Only of the form "$https://address:label$", whose label may be absent. */
  address?: string;
  label?: string;
}

const INLINE_LINK = String.raw`(?<!\\)\$([a-zA-Z]+:\/\/[^:\s]*?)(?::([^:]*?))?\$`;
const WEB_ADDRESS = String.raw`https:\/\/[-a-zA-Z0-9@:%._+~#=]{1,256}\.[a-zA-Z0-9()]{1,6}\b[-()a-zA-Z0-9@:%_+.~#?&/=]*`;
const MENTION = String.raw`\B@[a-zA-Z][\w.-]*\w`;
const HASHTAG = String.raw`#[\wа-яА-Я-]+`;

const patterns = new Map<string, RegExp>();

/**
 * Finds links, mentions and hashtags in the order of the text; a given record turns on only what it names. There
 * are none in what is no text.
 */
export function* getTextLinks(
  text: unknown,
  options: TextLinkOptions = { enableLinks: true, enableHashtags: true, enableMentions: true },
): Generator<TextLink> {
  const source = [
    options.enableLinks && `${INLINE_LINK}|${WEB_ADDRESS}`,
    options.enableMentions && MENTION,
    options.enableHashtags && HASHTAG,
  ]
    .filter(Boolean)
    .join('|');
  if (!source || typeof text !== 'string') return;

  const pattern = patterns.get(source) ?? new RegExp(source, 'g');
  patterns.set(source, pattern);
  // Works on a copy of the pattern, so that two searches at a time keep their places.
  for (const match of text.matchAll(pattern)) {
    yield { text: match[0], start: match.index, address: match[1], label: match[2] };
  }
}

/** The text with the labels of its links in place of their markup, where nothing in it can be pressed. */
export const getReadableText = (text: string): string =>
  text.replace(new RegExp(INLINE_LINK, 'g'), (_markup, address: string, label?: string) => label || address);
