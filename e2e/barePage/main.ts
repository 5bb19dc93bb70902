/*
 * Renders a single Login button that has no click handler.
 */
import { createElement } from 'react';
import { createRoot } from 'react-dom/client';

createRoot(document.getElementById('root') ?? document.body).render(
  createElement('button', { type: 'button' }, 'Login'),
);
