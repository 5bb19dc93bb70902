import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Page } from '@playwright/test';
import { AppThemeTypes } from '#data/models/enumerations.ts';
import type { Brand } from './app.ts';

const { vesmar, ...others } = AppThemeTypes;
const looks: Record<Brand, string[]> = { vesmar: [vesmar], quenmoor: Object.values(others) };

const axeCore = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');

/**
 * What would keep somebody from reading or using what is shown: the gravest findings of axe-core in any look of the
 * brand, and what large letters push off the screen.
 */
export async function faultsOf(page: Page, brand: Brand = 'vesmar'): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axeCore);
  return page.evaluate(findFaults, looks[brand]);
}

/** Runs in the page. The looks differ in their colours only. */
async function findFaults(looks: readonly string[]): Promise<string[]> {
  const faults: string[] = [];
  // The others, such as spinners and a story's progress, go on.
  const isShort = ({ effect }: Animation) => Number(effect?.getComputedTiming().endTime) < 1000;
  const { dataset, style } = document.documentElement;
  const ownLook = dataset.look;
  for (const look of looks) {
    dataset.look = look;
    // Some colours change by and by, and what has just come is still faint.
    for (const motion of document.getAnimations()) if (isShort(motion)) motion.finish();
    const rules = look === looks[0] ? { rules: { 'target-size': { enabled: true } } } : { runOnly: ['color-contrast'] };
    const { violations } = await window.axe.run({ ...rules, resultTypes: ['violations'], iframes: false });
    for (const { id, impact, nodes } of violations) {
      if (impact !== 'serious' && impact !== 'critical') continue;
      faults.push(...nodes.map(({ html, any }) => `${look}: ${id}: ${any[0]?.message ?? ''} ${html.slice(0, 200)}`));
    }
  }
  dataset.look = ownLook;

  style.fontSize = '200%';
  for (const main of document.querySelectorAll('main')) {
    const excess = main.scrollWidth - main.clientWidth;
    // Rings and shadows reach a little beyond.
    if (excess > 8 && main.checkVisibility({ visibilityProperty: true }))
      faults.push(`Letters of twice the size: the content is ${excess} px wider than the screen.`);
  }
  for (const dialog of document.querySelectorAll('dialog[open]')) {
    const { left, right } = dialog.getBoundingClientRect();
    if (left < 0 || right > innerWidth) faults.push('Letters of twice the size: the dialog is wider than the screen.');
  }
  style.fontSize = '';
  return faults;
}

declare global {
  interface Window {
    axe: typeof import('axe-core');
  }
}
