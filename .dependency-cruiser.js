import { allExtensions } from 'dependency-cruiser';

// It reads TypeScript by way of @swc/core, which nothing else uses. Without that it reads next to nothing, and is content.
if (!allExtensions.some(({ extension, available }) => extension === '.ts' && available)) {
  throw new Error('The layers are not checked: dependency-cruiser needs @swc/core to read TypeScript.');
}

/** From top to bottom: each folder of src imports only from those after it. */
const layers = ['app', 'features', 'blocks', 'ui', 'frame', 'l10n', 'data', 'platform', 'core'];

export default {
  forbidden: [
    ...layers.slice(1).map((layer, index) => ({
      name: `nothing-above-${layer}`,
      comment: `src/${layer} imports only what lies below it: ${layers.slice(index + 2).join(', ') || 'nothing'}.`,
      severity: 'error',
      from: { path: `^src/${layer}/` },
      to: { path: `^src/(${layers.slice(0, index + 1).join('|')})/` },
    })),
    {
      name: 'features-apart',
      comment: 'Features reach each other through routes and the app-wide holders.',
      severity: 'error',
      from: { path: '^src/features/([^/]+)/' },
      to: { path: '^src/features/', pathNot: '^src/features/$1/' },
    },
    {
      name: 'no-circle',
      comment: 'What two neighbours need of each other has a home of its own.',
      severity: 'error',
      from: {},
      to: { circular: true },
    },
  ],
  options: { doNotFollow: { path: 'node_modules' }, tsPreCompilationDeps: true },
};
