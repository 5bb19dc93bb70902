import { Capacitor, SystemBars, SystemBarsStyle } from '@capacitor/core';
import { useLayoutEffect } from 'react';

interface StatusBarStyle {
  /** The variable that holds the colour of what lies below the bar. */
  background: `--${string}`;
  hasLightIcons: boolean;
}

const wanted: StatusBarStyle[] = [];

/** Fits the phone's status bar to the top of a page. Of several pages the one that was opened last counts. */
export function useStatusBarStyle(background: StatusBarStyle['background'], hasLightIcons = false): void {
  useLayoutEffect(() => {
    const style = { background, hasLightIcons };
    wanted.push(style);
    showStatusBar();
    return () => {
      wanted.splice(wanted.indexOf(style), 1);
      showStatusBar();
    };
  }, [background, hasLightIcons]);
}

let isDue = false;

/** Again when the look has changed. With the next frame, which has to know all colours anyway. */
export function showStatusBar(): void {
  if (!isDue) requestAnimationFrame(fitStatusBar);
  isDue = true;
}

function fitStatusBar(): void {
  isDue = false;
  const { background, hasLightIcons } = wanted.at(-1) ?? { background: '--background', hasLightIcons: false };
  const color = getComputedStyle(document.documentElement).getPropertyValue(background);
  document.querySelector('meta[name="theme-color"]')?.setAttribute('content', color);
  if (!Capacitor.isNativePlatform()) return;
  // The phone names the style after the ground, not after the icons.
  void SystemBars.setStyle({ style: hasLightIcons ? SystemBarsStyle.Dark : SystemBarsStyle.Light });
}
