/*
 * Sets out the scenes that a landscape picture can be drawn from, as plain data: a sky, a sun, a
 * row of ridges and a ground, with water in two of them. The satisfies clause checks each scene
 * against Landscape yet keeps the exact keys, so other code can still name a scene by its literal
 * key.
 */
import type { Landscape } from './landscape.ts';

/**
 * Within each list of ridges, at never falls from one entry to the next, and the colours grow
 * darker. The two scenes with water, coast and harbour, keep both ridges at 0.82, while the others
 * step downwards.
 */
export const landscapes = {
  coast: {
    sky: ['#5f83a3', '#a9c0cd', '#f3dcc3'],
    sun: { x: 0.7, y: 0.66, colour: '#fff3dc' },
    ridges: [
      { at: 0.82, rise: 0.16, waves: 0.7, colour: '#93a7b3', seed: 2.2 },
      { at: 0.82, rise: 0.1, waves: 1.1, colour: '#71889a', seed: 4.1 },
    ],
    water: '#7d9db0',
    ground: ['#a79f86', '#57584c'],
  },
  dunes: {
    sky: ['#7f8fa8', '#d9b9a0', '#f7dcb4'],
    sun: { x: 0.28, y: 0.6, colour: '#fff0cf' },
    ridges: [
      { at: 0.84, rise: 0.14, waves: 0.8, colour: '#dcb58d', seed: 1.1 },
      { at: 0.91, rise: 0.17, waves: 0.6, colour: '#cf9d6d', seed: 3.4 },
      { at: 0.98, rise: 0.14, waves: 0.9, colour: '#bb8454', seed: 5.3 },
    ],
    ground: ['#c8935f', '#7d5433'],
  },
  mountains: {
    sky: ['#2f4560', '#7f97ad', '#dfe3e4'],
    sun: { x: 0.52, y: 0.5, colour: '#fdf6ea' },
    ridges: [
      { at: 0.8, rise: 0.34, waves: 1.3, colour: '#9db0bf', seed: 0.6 },
      { at: 0.88, rise: 0.3, waves: 1.1, colour: '#6f8799', seed: 2.9 },
      { at: 0.96, rise: 0.2, waves: 1.6, colour: '#465d66', seed: 4.8 },
    ],
    ground: ['#5f6f5b', '#2d362f'],
  },
  harbour: {
    sky: ['#4b5d78', '#a99fb0', '#f0cdb4'],
    sun: { x: 0.36, y: 0.72, colour: '#ffe9cf' },
    ridges: [
      { at: 0.82, rise: 0.12, waves: 0.9, colour: '#9a94a8', seed: 3.1 },
      { at: 0.82, rise: 0.07, waves: 1.4, colour: '#747389', seed: 1.9 },
    ],
    water: '#8d8fa6',
    ground: ['#7f7c86', '#3b3c48'],
  },
} satisfies Record<string, Landscape>;
