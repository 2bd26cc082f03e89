/** A mouse moves this far, in pixels, before a press turns into a drag. */
const DRAG_DISTANCE = 5;
/** Part of a card by which it must be dragged to make way for the next one. */
const TURNING_PART = 0.2;

/** Follows a mouse that has gone down on a horizontal list of cards, and brings the list to rest at a card. */
export function dragByMouse(down: MouseEvent, list: HTMLElement, interval: number): void {
  if (down.button !== 0) return;
  const start = list.scrollLeft;
  let distance = 0;
  let isDragging = false;

  const move = (event: MouseEvent) => {
    distance = down.clientX - event.clientX;
    isDragging ||= Math.abs(distance) >= DRAG_DISTANCE;
    if (!isDragging) return;
    list.style.scrollSnapType = 'none';
    list.scrollLeft = start + distance;
  };

  const release = () => {
    window.removeEventListener('mousemove', move);
    window.removeEventListener('mouseup', release);
    if (!isDragging) return;
    swallowClick();

    const position = list.scrollLeft / interval;
    const isTurning = Math.abs(distance) > interval * TURNING_PART;
    const turn = distance > 0 ? Math.ceil : Math.floor;
    const card = isTurning ? turn(position) : Math.round(start / interval);
    const end = Math.min(card * interval, list.scrollWidth - list.clientWidth);
    const snapAgain = () => list.style.removeProperty('scroll-snap-type');
    if (Math.abs(list.scrollLeft - end) < 1) {
      snapAgain();
    } else {
      list.addEventListener('scrollend', snapAgain, { once: true });
      // The list's own `scrollTo` is not the browser's.
      list.scrollBy({ left: end - list.scrollLeft, behavior: 'smooth' });
    }
  };

  window.addEventListener('mousemove', move);
  window.addEventListener('mouseup', release);
}

/** The browser ends a drag with a click, which is no press on the card. */
function swallowClick(): void {
  const swallow = (event: MouseEvent) => event.stopPropagation();
  window.addEventListener('click', swallow, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }), 0);
}
