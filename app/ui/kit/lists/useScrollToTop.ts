import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useRef } from 'react';

/**
 * Scrolls a `RecyclingList` to its top. In a browser, a list below another screen is suspended; it is then scrolled
 * when it is visible again.
 */
export function useScrollToTop<Item>() {
  const list = useRef<FlashListRef<Item>>(null);
  const isDue = useRef(false);

  const attach = useCallback((ref: FlashListRef<Item> | null) => {
    list.current = ref;
    if (!ref || !isDue.current) return;
    isDue.current = false;
    ref.scrollToOffset({ offset: 0, animated: false });
  }, []);

  const scrollToTop = useCallback(() => {
    if (list.current) list.current.scrollToOffset({ offset: 0, animated: true });
    else isDue.current = true;
  }, []);

  return { list, attach, scrollToTop };
}
