import { createRequire } from 'node:module';
import type { Page } from '@playwright/test';

const looks = { vesmar: ['vesmar'], quenmoor: ['quenmoor', 'strataveil', 'bastrel', 'tiravon'] };
export type Brand = keyof typeof looks;

const axeCore = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** What would keep somebody from reading or using what is shown, in any look of the brand: axe-core's gravest findings. */
export async function faultsOf(page: Page, brand: Brand = 'vesmar'): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.addScriptTag({ path: axeCore });
  return page.evaluate(findFaults, looks[brand]);
}

/** Runs in the page. The looks differ in their colours only. */
async function findFaults(looks: readonly string[]): Promise<string[]> {
  const faults: string[] = [];
  const { dataset } = document.documentElement;
  const ownLook = dataset.look;
  for (const look of looks) {
    dataset.look = look;
    const rules = look === looks[0] ? {} : { runOnly: ['color-contrast'] };
    const { violations } = await window.axe.run({ ...rules, resultTypes: ['violations'], iframes: false });
    for (const { id, impact, nodes } of violations) {
      if (impact !== 'serious' && impact !== 'critical') continue;
      faults.push(...nodes.map(({ html, any }) => `${look}: ${id}: ${any[0]?.message ?? ''} ${html.slice(0, 200)}`));
    }
  }
  dataset.look = ownLook;
  return faults;
}

declare global {
  interface Window {
    axe: typeof import('axe-core');
  }
}
