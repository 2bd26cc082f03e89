import type { SetUpDesktopScrolling } from './types';

/** In pixels; a shorter movement is a click. */
const DRAG_DISTANCE = 5;
/** In pixels, added to a drag, so that less than half a card is enough to reach the next. */
const MOMENTUM = 50;

/**
 * Desktop browsers reserve width for scrollbars, and drag a picture or select text where a finger would scroll.
 * Vertical lists are left to the wheel.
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
  // Dragging selects text there.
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
    isDragging ||= Math.abs(distance) >= DRAG_DISTANCE;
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

/** Scrolls smoothly to where the browser would snap to at once. */
function snap(list: HTMLElement, direction: number): void {
  const position = list.scrollLeft;
  list.style.removeProperty('scroll-snap-type');
  if (getComputedStyle(list).scrollSnapType === 'none') return;
  list.scrollLeft = position + direction * MOMENTUM;
  const distance = list.scrollLeft - position;
  if (Math.abs(distance) < 1) return;

  list.style.scrollSnapType = 'none';
  list.scrollLeft = position;
  list.addEventListener('scrollend', () => list.style.removeProperty('scroll-snap-type'), { once: true });
  // React Native for Web has replaced `scrollTo` by its own.
  list.scrollBy({ left: distance, behavior: 'smooth' });
}

/** The browser ends a drag with a click. */
function ignoreNextClick(): void {
  const ignore = (event: MouseEvent) => event.stopPropagation();
  window.addEventListener('click', ignore, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', ignore, { capture: true }), 0);
}
