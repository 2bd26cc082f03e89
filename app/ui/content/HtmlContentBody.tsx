/*
 * Decodes the HTML and hands it to RenderHTML with styles made from the theme. A link can be
 * opened in two ways, by a press through renderersProps or by a key through the Link renderer, and
 * both end in the same function. The fonts, ignored tags and renderers are module constants, so
 * they keep their identity from one render to the next.
 */
import {
  type CustomMixedRenderer,
  type MixedStyleDeclaration,
  RenderHTML,
  useInternalRenderer,
} from '@native-html/render';
import { useMemo } from 'react';

import { tryToOpenLink } from '@/navigation/openLink';
import { layoutWidth } from '@/services/constants/layout';
import { decodeHtml } from '@/ui/text/decodeHtml';
import { pressByEnter } from '@/ui/text/pressByEnter';
import type { ThemeColors } from '@/ui/theme/appTheme';
import { FontEnum } from '@/ui/theme/fonts';
import { getHTMLThemedConfigs } from '@/ui/theme/htmlThemedConfigs';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

import type { HtmlContentProps } from './HtmlContent';

export function HtmlContentBody({ html, contentWidth = layoutWidth }: HtmlContentProps) {
  const { baseStyle, tagsStyles } = useUIKitTheme('HtmlContent', getStyles);
  // RenderHTML takes a new source object for new content and would parse it again, so the object
  // is kept until html changes.
  const source = useMemo(() => ({ html: decodeHtml(html) }), [html]);
  return (
    <RenderHTML
      source={source}
      contentWidth={contentWidth}
      baseStyle={baseStyle}
      tagsStyles={tagsStyles}
      systemFonts={systemFonts}
      ignoredDomTags={ignoredDomTags}
      renderers={renderers}
      renderersProps={renderersProps}
    />
  );
}

const systemFonts = Object.values(FontEnum);
const ignoredDomTags = ['iframe', 'object', 'embed', 'video', 'audio', 'canvas'];

const open = (address: string) => void tryToOpenLink(address, 'content');
const renderersProps = { a: { onPress: (_event: unknown, address: string) => open(address) } };

/**
 * Keeps the library's own anchor renderer and only adds key handling to its text props. An anchor
 * without an href does nothing on a key press.
 */
const Link: CustomMixedRenderer = (props) => {
  const { Renderer, rendererProps } = useInternalRenderer('a', props);
  const address = props.tnode.attributes.href;
  return (
    <Renderer
      {...rendererProps}
      textProps={{ ...rendererProps.textProps, ...pressByEnter(() => address && open(address)) }}
    />
  );
};
const renderers = { a: Link };

function getStyles(theme: ThemeColors) {
  const { baseStyle, tagsStyles } = getHTMLThemedConfigs(theme);
  // The font file is bold already; "bold" would embolden it again.
  const bold: MixedStyleDeclaration = { fontFamily: FontEnum.Bold, fontWeight: 'normal' };
  // The order matters: a later entry replaces an earlier one for the same tag as a whole, so
  // nothing from tagsStyles remains for links, bold texts and headings.
  const styles: Record<string, MixedStyleDeclaration> = {
    ...tagsStyles,
    a: { color: theme.primary400, textDecorationLine: 'none' },
    ...Object.fromEntries(['b', 'strong', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map((tag) => [tag, bold])),
  };
  return { baseStyle, tagsStyles: styles };
}
