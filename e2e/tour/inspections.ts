/* What is asked of the page. These functions run there, so each must hold all that it needs. */

/** Where a spinner or a skeleton is drawn, if anywhere. A bar that tells its value is no wait. */
export function findWait(): string | undefined {
  const waits = document.querySelectorAll('[role="progressbar"]:not([aria-valuenow]), [aria-busy="true"]');
  const shown = [...waits].find((element) => {
    const { width, height } = element.getBoundingClientRect();
    return width * height > 0 && element.checkVisibility({ visibilityProperty: true, opacityProperty: true });
  });
  if (!shown) return undefined;
  const place = shown.closest('[data-testid]')?.getAttribute('data-testid') ?? 'the screen';
  return `in ${place}, ${Math.round(shown.getBoundingClientRect().top)} px from the top`;
}

/** Over when what slides or fades has arrived, and two frames have been drawn. */
export async function whenDrawn(): Promise<void> {
  const isBrief = ({ effect, playState }: Animation) =>
    playState === 'running' && Number(effect?.getComputedTiming().endTime) <= 1000;
  await Promise.allSettled(
    document
      .getAnimations()
      .filter(isBrief)
      .map(({ finished }) => finished),
  );
  await new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));
}

/** Traces of missing or odd values, which no screen shows. */
export function findTraces(): string[] {
  const TRACE = /\bundefined\b|\bnull\b|\bNaN\b|Invalid Date|\[object Object\]|\{\d\}/;
  const traces = [...document.body.querySelectorAll(':not(script, style, noscript)')].flatMap((element) => {
    if (!element.checkVisibility({ visibilityProperty: true })) return [];
    const ownText = [...element.childNodes].map((node) => (node instanceof Text ? node.data : '')).join('');
    const value = element.matches('input, textarea') ? (element as HTMLInputElement).value : '';
    const names = ['aria-label', 'placeholder'].map((name) => element.getAttribute(name));
    const words = [ownText, value, ...names].filter(Boolean).join(' ').trim();
    return TRACE.test(words) ? [`shows "${words.slice(0, 120)}"`] : [];
  });
  return [...new Set(traces)];
}

/** Texts or controls beyond the screen's edges. */
export function findOutliers(): string[] {
  const screenWidth = document.documentElement.clientWidth;

  /** Rows that scroll or slide, and boxes that crop, reach beyond the edge on purpose. */
  const isMeantToReachOut = (element: Element) => {
    for (let box: Element | null = element; box; box = box.parentElement) {
      const { overflowX, overflowY, transform } = getComputedStyle(box);
      if (transform !== 'none' && !new DOMMatrix(transform).isIdentity) return true;
      if (box === element) continue;
      if (/auto|scroll/.test(overflowX)) return true;
      if (overflowX === 'hidden' && overflowY === 'hidden' && box.clientHeight < innerHeight / 2) return true;
    }
    return false;
  };

  const outliers = [...document.body.querySelectorAll(':not(script, style, noscript)')].flatMap((element) => {
    if (!element.checkVisibility({ visibilityProperty: true })) return [];
    const ownText = [...element.childNodes].map((node) => (node instanceof Text ? node.data : '')).join('');
    if (!ownText.trim() && !element.matches('input, textarea, button, [role="button"]')) return [];
    const { left, right, width } = element.getBoundingClientRect();
    const isBeyond = width > 0 && (left < -1 || right > screenWidth + 1);
    if (!isBeyond || element.closest('svg, [inert]') || isMeantToReachOut(element)) return [];
    const name = ownText.trim() || element.getAttribute('aria-label') || element.tagName.toLowerCase();
    return [
      `"${name.slice(0, 60)}" reaches from ${Math.round(left)} to ${Math.round(right)} of ${screenWidth}`,
    ];
  });
  if (document.documentElement.scrollWidth > screenWidth + 1)
    outliers.push('the page is wider than the screen');
  return [...new Set(outliers)];
}

/** Controls of the top bar, wherever a screen has drawn it, that reach into the room of the toasts. */
export function findCoveredControls(): string[] {
  const toasts = document.querySelector('[data-testid="TOASTS"]');
  if (!toasts?.checkVisibility()) return [];
  const edge = toasts.getBoundingClientRect().top;
  const controls = [...document.querySelectorAll('button, [role="button"], input')];
  return controls.flatMap((control) => {
    const { top, bottom, width, height } = control.getBoundingClientRect();
    // What begins lower is the first row below a bar that is not the highest; what is higher, a dialog's shade.
    const isOfTopBar = width > 0 && height < edge && top >= 0 && top < (edge * 2) / 3;
    if (!isOfTopBar || bottom <= edge) return [];
    if (!control.checkVisibility({ visibilityProperty: true, opacityProperty: true })) return [];
    const name = control.getAttribute('aria-label') ?? control.textContent;
    return [`a toast covers "${name}", which ends ${Math.round(bottom - edge)} px below the top bar`];
  });
}

/** How much of the screen's main list lies below its edge. */
export function measureHiddenLength(): number {
  const lengths = [...document.querySelectorAll('div')]
    .filter((box) => box.clientHeight > innerHeight / 3 && box.scrollHeight > box.clientHeight)
    .filter((box) => /auto|scroll/.test(getComputedStyle(box).overflowY))
    .filter((box) => box.checkVisibility({ visibilityProperty: true }))
    // Not the other pages of a pager.
    .filter((box) => Math.abs(box.getBoundingClientRect().left) < innerWidth / 2)
    .map((box) => box.scrollHeight - box.clientHeight);
  return Math.max(0, ...lengths);
}
