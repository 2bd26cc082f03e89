import type { SetUpDesktopScrolling } from './types';

/** A shorter movement is a click. */
const DRAG_DISTANCE_PX = 5;
/** Added to the length of a drag, so that less than half a card is enough to reach the next one. */
const MOMENTUM_PX = 50;

/**
 * With a mouse, browsers drag pictures or select text where a finger would scroll, and scrollbars take up
 * space. Only horizontal lists need this, because the mouse wheel scrolls vertical ones.
 */
export const setUpDesktopScrolling: SetUpDesktopScrolling = () => {
  const sheet = document.createElement('style');
  sheet.textContent = '* { scrollbar-width: none; }';
  document.head.append(sheet);

  document.addEventListener('dragstart', (event) => event.preventDefault());
  document.addEventListener('mousedown', (event) => {
    const list = event.button === 0 && findHorizontalList(event.target as Element);
    if (list) dragList(list, event.clientX);
  });
};

function findHorizontalList(target: Element): HTMLElement | undefined {
  // Dragging selects text in these elements.
  if (target.closest('input, textarea')) return undefined;
  for (let box = target.closest('div'); box; box = box.parentElement?.closest('div') ?? null) {
    const isScrollable = /auto|scroll/.test(getComputedStyle(box).overflowX);
    if (isScrollable && box.scrollWidth > box.clientWidth) return box;
  }
  return undefined;
}

function dragList(list: HTMLElement, startX: number): void {
  const startPosition = list.scrollLeft;
  const listeners = new AbortController();
  const { signal } = listeners;
  let distance = 0;
  let isDragging = false;

  document.addEventListener('selectstart', (event) => event.preventDefault(), { signal });
  const move = ({ clientX }: MouseEvent) => {
    distance = startX - clientX;
    isDragging ||= Math.abs(distance) >= DRAG_DISTANCE_PX;
    if (!isDragging) return;
    list.style.scrollSnapType = 'none';
    list.scrollLeft = startPosition + distance;
  };
  const release = () => {
    listeners.abort();
    if (!isDragging) return;
    ignoreNextClick();
    snap(list, Math.sign(distance));
  };
  document.addEventListener('mousemove', move, { signal });
  document.addEventListener('mouseup', release, { signal });
}

/** Scrolls smoothly to the position to which the browser would otherwise jump (scroll snap). */
function snap(list: HTMLElement, direction: number): void {
  const position = list.scrollLeft;
  list.style.removeProperty('scroll-snap-type');
  if (getComputedStyle(list).scrollSnapType === 'none') return;
  list.scrollLeft = position + direction * MOMENTUM_PX;
  const distance = list.scrollLeft - position;
  if (Math.abs(distance) < 1) return;

  list.style.scrollSnapType = 'none';
  list.scrollLeft = position;
  list.addEventListener('scrollend', () => list.style.removeProperty('scroll-snap-type'), { once: true });
  // `scrollBy`, because React Native for Web replaces `scrollTo`.
  list.scrollBy({ left: distance, behavior: 'smooth' });
}

/** At the end of a drag the browser sends a click, which must not press a button. */
function ignoreNextClick(): void {
  const ignore = (event: MouseEvent) => event.stopPropagation();
  window.addEventListener('click', ignore, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', ignore, { capture: true }), 0);
}
