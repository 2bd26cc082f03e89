import { lazyComponent } from '@/navigation/lazyComponent';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';

export interface HtmlContentProps {
  /** From the backend, whose tags may be escaped ("&lt;b&gt;"). */
  html: string;
  /** The maximum width of pictures and tables. */
  contentWidth?: number;
}

const Loading = () => null;

function Failure({ onRetry }: { onRetry: () => void }) {
  const { translations } = useLocale();
  return <ButtonWithText text={translations.common.tryAgain} onPress={onRetry} />;
}

/**
 * Renders HTML as native texts and views, without scripts and frames. The parser is large, so it is loaded with the
 * first such text.
 */
export const HtmlContent = lazyComponent<HtmlContentProps>(
  async () => (await import('./HtmlContentBody')).HtmlContentBody,
  { Loading, Failure },
);
