import { lazyComponent } from '@/navigation/lazyComponent';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';

export interface HtmlContentProps {
  /** As the backend gives it: with its tags written as character references or not. */
  html: string;
  /** Pictures and tables fit into it. */
  contentWidth?: number;
}

const Loading = () => null;

function Failure({ onRetry }: { onRetry: () => void }) {
  const { translations } = useLocale();
  return <ButtonWithText text={translations.common.tryAgain} onPress={onRetry} />;
}

/**
 * A text with HTML marks, drawn as native texts and views; scripts and frames in it are left out.
 * The code that reads HTML is large and comes with the first such text.
 */
export const HtmlContent = lazyComponent<HtmlContentProps>(
  async () => (await import('./HtmlContentBody')).HtmlContentBody,
  { Loading, Failure },
);
