import '#ui/theme/theme.css';
import { createRoot } from 'react-dom/client';
import { Bench } from './Bench.tsx';
import { readSettings } from './settings.ts';
import { startGallery } from './startGallery.tsx';

/** A development page that is no part of the app. With "?group=..." it shows the controls alone, as tests want them. */
const root = createRoot(document.getElementById('root') ?? document.body);
if (new URLSearchParams(window.location.search).has('group')) void startGallery(root, readSettings());
else root.render(<Bench />);
