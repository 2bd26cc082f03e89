import type { CDPSession } from 'playwright-core';

import { launchBrowser, openPhone, type Phone, type PhoneOptions } from '../../e2e/support/phone';

const CPU_SLOWDOWN = 4;

export type SlowPhone = Phone & { session: CDPSession };

/** Runs `measure` several times, each time in a new browser page with a slow CPU. Returns all results. */
export async function measureRuns<Figures>(
  runs: number,
  measure: (phone: SlowPhone) => Promise<Figures>,
  options?: PhoneOptions,
): Promise<Figures[]> {
  const browser = await launchBrowser();
  try {
    const figures: Figures[] = [];
    while (figures.length < runs) {
      const phone = await openPhone(browser, options);
      try {
        const session = await phone.page.context().newCDPSession(phone.page);
        await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
        figures.push(await measure({ ...phone, session }));
      } finally {
        await phone.close();
      }
    }
    return figures;
  } finally {
    await browser.close();
  }
}

/** Turns the CPU slowdown off for a long preparation that is not measured. */
export async function atFullSpeed({ session }: SlowPhone, prepare: () => Promise<unknown>): Promise<void> {
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await prepare();
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
}

/** The run with the median of this figure. */
export const median = <Figures>(runs: Figures[], getFigure: (figures: Figures) => number): Figures =>
  [...runs].sort((a, b) => getFigure(a) - getFigure(b))[Math.floor(runs.length / 2)]!;
