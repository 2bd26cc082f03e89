/* These functions run in the page, so they cannot use anything that is defined outside them. */

/** Returns the position of a visible loading state. A progress bar with a value is not one. */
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

/** Waits for two frames and for the end of short animations. */
export async function whenRendered(): Promise<void> {
  // `finished` may never settle when the page drops the animated element.
  const brief = document
    .getAnimations()
    .filter(({ effect }) => Number(effect?.getComputedTiming().endTime) <= 1000);
  do await new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));
  while (brief.some(({ playState }) => playState === 'running'));
}

/** Finds texts that come from missing or malformed values. */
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

/** Finds texts and controls beyond the edges of the screen. */
export function findOutliers(): string[] {
  const screenWidth = document.documentElement.clientWidth;

  /** Scrolling rows, moving elements and cropped content may be beyond the edge. */
  const mayBeBeyond = (element: Element) => {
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
    if (!isBeyond || element.closest('svg, [inert]') || mayBeBeyond(element)) return [];
    const name = ownText.trim() || element.getAttribute('aria-label') || element.tagName.toLowerCase();
    return [
      `"${name.slice(0, 60)}" reaches from ${Math.round(left)} to ${Math.round(right)} of ${screenWidth}`,
    ];
  });
  if (document.documentElement.scrollWidth > screenWidth + 1)
    outliers.push('the page is wider than the screen');
  return [...new Set(outliers)];
}

export function findScrollbars(): string[] {
  const scrollbars = [...document.querySelectorAll<HTMLElement>('div, textarea')].flatMap((box) => {
    const { borderLeftWidth, borderRightWidth } = getComputedStyle(box);
    const width =
      box.offsetWidth - box.clientWidth - parseFloat(borderLeftWidth) - parseFloat(borderRightWidth);
    if (box.clientWidth === 0 || width < 1 || !box.checkVisibility({ visibilityProperty: true })) return [];
    return [`a scrollbar takes ${width} px of the width`];
  });
  return [...new Set(scrollbars)];
}

/** Finds words that are broken because there is too little width, and overlapping texts or icons. */
export function findCrampedTexts(): string[] {
  type Line = {
    text: string;
    surface: Element | null;
    left: number;
    right: number;
    top: number;
    bottom: number;
  };
  const range = document.createRange();

  /** Stops at a scrolling element, because the user can scroll to the cropped content. */
  const listCroppingBoxes = (element: Element | null): DOMRect[] => {
    if (!element) return [];
    const { overflowX, overflowY } = getComputedStyle(element);
    if (/auto|scroll/.test(overflowX + overflowY)) return [];
    const outer = listCroppingBoxes(element.parentElement);
    return overflowY === 'visible' ? outer : [element.getBoundingClientRect(), ...outer];
  };
  /** Leaves out lines that are cropped, as in a text with a maximum number of lines. */
  const measureLines = (boxes: DOMRect[]) =>
    [...range.getClientRects()].flatMap((line) => {
      const left = Math.max(line.left, ...boxes.map((box) => box.left));
      const right = Math.min(line.right, ...boxes.map((box) => box.right));
      const isShown = boxes.every((box) => line.top < box.bottom - 2 && line.bottom > box.top + 2);
      return isShown && right > left ? [{ left, right, top: line.top, bottom: line.bottom }] : [];
    });
  /** Texts overlap only within the same surface: a badge, a sticky bar or a sheet may cover what is below it. */
  const findSurface = (element: Element | null): Element | null => {
    if (!element) return null;
    const { backgroundColor, overflowX, overflowY } = getComputedStyle(element);
    const isSurface = !/^rgba\(.*, 0\)$/.test(backgroundColor) || /auto|scroll/.test(overflowX + overflowY);
    return isSurface ? element : findSurface(element.parentElement);
  };

  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const broken: string[] = [];
  const lines: Line[] = [];
  while (texts.nextNode()) {
    const text = texts.currentNode as Text;
    const element = text.parentElement!;
    const isSeen = element.checkVisibility({ visibilityProperty: true, opacityProperty: true });
    if (!text.data.trim() || !isSeen || element.matches('script, style, noscript')) continue;
    const boxes = listCroppingBoxes(element);

    for (const { 0: word, index } of text.data.matchAll(/\p{L}{2,}(-\p{L}+)*/gu)) {
      range.setStart(text, index);
      range.setEnd(text, index + word.length);
      // Allowed at a hyphen: a long word may break, and any word in a sentence.
      const mayBreak = /\p{L}{4}-\p{L}{4}/u.test(word) || (word.includes('-') && text.data.trim() !== word);
      if (!mayBreak && new Set(measureLines(boxes).map(({ top }) => top)).size > 1)
        broken.push(`"${word}" is broken`);
    }

    // Allowed to overlap: half-transparent decorations, and a digit in the corner of an icon.
    const { opacity, fontSize } = getComputedStyle(element);
    if (Number(opacity) < 0.5 || /^\d$/.test(text.data)) continue;
    range.selectNodeContents(text);
    const surface = findSurface(element);
    // Letters are about 0.7 of the font size high.
    const size = parseFloat(fontSize) * 0.7;
    for (const line of measureLines(boxes)) {
      const inset = Math.max(0, (line.bottom - line.top - size) / 2);
      const letters = { ...line, top: line.top + inset, bottom: line.bottom - inset };
      lines.push({ ...letters, text: text.data.slice(0, 40), surface });
    }
  }
  const overlaps = lines.flatMap((a, index) =>
    lines
      .slice(index + 1)
      .filter((b) => {
        const width = Math.min(a.right, b.right) - Math.max(a.left, b.left);
        const height = Math.min(a.bottom, b.bottom) - Math.max(a.top, b.top);
        return a.surface === b.surface && a.text !== b.text && width > 2 && height > 2;
      })
      .map((b) => `"${a.text}" and "${b.text}" overlap`),
  );
  return [...new Set([...broken, ...overlaps])];
}

/** Finds controls of the top bar that a toast would cover. */
export function findCoveredControls(): string[] {
  const toasts = document.querySelector('[data-testid="TOASTS"]');
  if (!toasts?.checkVisibility()) return [];
  const edge = toasts.getBoundingClientRect().top;
  const controls = [...document.querySelectorAll('button, [role="button"], input')];
  const isScrolled = (element: Element | null): boolean =>
    !!element && (element.scrollTop > 0 || isScrolled(element.parentElement));
  return controls.flatMap((control) => {
    if (isScrolled(control)) return [];
    const { top, bottom, width, height } = control.getBoundingClientRect();
    // Controls that start lower belong to the content below a small top bar. Higher ones are the backdrop of a dialog.
    const isOfTopBar = width > 0 && height < edge && top >= 0 && top < (edge * 2) / 3;
    if (!isOfTopBar || bottom <= edge) return [];
    if (!control.checkVisibility({ visibilityProperty: true, opacityProperty: true })) return [];
    const name = control.getAttribute('aria-label') ?? control.textContent;
    return [`a toast covers "${name}", which ends ${Math.round(bottom - edge)} px below the top bar`];
  });
}

/** Returns how far the main list can be scrolled, in pixels. */
export function measureHiddenLength(): number {
  const lengths = [...document.querySelectorAll('div')]
    .filter((box) => box.clientHeight > innerHeight / 3 && box.scrollHeight > box.clientHeight)
    .filter((box) => /auto|scroll/.test(getComputedStyle(box).overflowY))
    .filter((box) => box.checkVisibility({ visibilityProperty: true }))
    // Ignores the other pages of a pager.
    .filter((box) => Math.abs(box.getBoundingClientRect().left) < innerWidth / 2)
    .map((box) => box.scrollHeight - box.clientHeight);
  return Math.max(0, ...lengths);
}
