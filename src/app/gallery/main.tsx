import '#ui/theme/theme.css';
import { createRoot } from 'react-dom/client';
import { Bench } from '#ui/gallery/Bench.tsx';
import { groups as controls } from '#ui/gallery/groups/index.ts';
import { readSettings } from '#ui/gallery/settings.ts';
import { startGallery } from '#ui/gallery/startGallery.tsx';
import { photos } from './photos.tsx';
import { requests } from './requests.tsx';

/** A development page that is no part of the app. With "?group=..." it shows the controls alone, as tests want them. */
const root = createRoot(document.getElementById('root') ?? document.body);
const groups = { ...controls, photos, requests };
if (new URLSearchParams(window.location.search).has('group')) void startGallery(root, readSettings(), groups);
else root.render(<Bench groups={Object.keys(groups)} />);
