/** A user name: Latin letters, digits, "_", "." and "-". Starts with a letter; ends with a letter, digit or "_". */
export const usernameRegExp = /^[a-zA-Z][\w.-]*\w$/;

export interface TextLinkOptions {
  enableLinks?: boolean;
  enableHashtags?: boolean;
  enableMentions?: boolean;
}

export interface TextLink {
  text: string;
  start: number;
  /** Only for links of the form "$https://address:label$", whose label is optional. */
  address?: string;
  label?: string;
}

const INLINE_LINK = String.raw`(?<!\\)\$([a-zA-Z]+:\/\/[^:\s]*?)(?::([^:]*?))?\$`;
const WEB_ADDRESS = String.raw`https:\/\/[-a-zA-Z0-9@:%._+~#=]{1,256}\.[a-zA-Z0-9()]{1,6}\b[-()a-zA-Z0-9@:%_+.~#?&/=]*`;
const MENTION = String.raw`\B@[a-zA-Z][\w.-]*\w`;
const HASHTAG = String.raw`#[\wа-яА-Я-]+`;

const patterns = new Map<string, RegExp>();

/**
 * Finds links, mentions and hashtags in the order of the text. If `options` is given, only the kinds that it enables.
 * Finds nothing in values that are not strings.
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
  // `matchAll` copies the pattern, so two searches at the same time do not disturb each other.
  for (const match of text.matchAll(pattern)) {
    yield { text: match[0], start: match.index, address: match[1], label: match[2] };
  }
}

/** Replaces the markup of links with their labels, for places where a text cannot be tapped. */
export const getReadableText = (text: string): string =>
  text.replace(new RegExp(INLINE_LINK, 'g'), (_markup, address: string, label?: string) => label || address);
