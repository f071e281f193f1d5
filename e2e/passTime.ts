import type { Page } from 'playwright-core';

/** With the page's clock installed. Frame by frame, half a minute would last as long on a slow machine. */
export async function passTime(page: Page, ms: number) {
  for (let passed = 0; passed < ms; passed += 1000) await page.clock.fastForward(1000);
}
