import { readdirSync, readFileSync } from 'node:fs';
import react from '@vitejs/plugin-react';
import { defineConfig, type Plugin } from 'vite';
import app from './package.json' with { type: 'json' };
import { backendProxy } from './scripts/backendProxy.ts';
import { outsidePlaces, readSettings, type Settings, settingNames } from './scripts/settings.ts';

/** All that the app itself is built from. The machine may hold secrets of others under names that begin alike. */
const appSettings = settingNames.filter(name => name.startsWith('APP_'));

export default defineConfig(({ mode }) => {
  // Unit tests know none: they say the same on each machine.
  const settings: Settings = mode === 'test' ? {} : readSettings();
  const port = Number(settings.PORT || 5173);
  // No page of another server on this machine may read what this one answers.
  const server = { port, strictPort: true, cors: false, proxy: backendProxy(settings) };
  return {
    plugins: [
      react(),
      iconsAsMarkup(),
      compiledAhead(),
      furtherNotices(),
      contentPolicy(settings),
      standInLeftovers(settings),
    ],
    envPrefix: [],
    define: {
      ...Object.fromEntries(appSettings.map(name => [`import.meta.env.${name}`, JSON.stringify(settings[name] ?? '')])),
      'import.meta.env.APP_VERSION': JSON.stringify(app.version),
      'import.meta.env.APP_STAND_IN': JSON.stringify(settings.BACKEND_URL ? '' : 'yes'),
    },
    json: { stringify: true, namedExports: false },
    build: {
      outDir: `dist/${settings.APP_BRAND || 'vesmar'}`,
      target: 'es2022',
      // Most packages ask for their notice in each copy. Android leaves out what begins with a dot, such as the usual place.
      license: { fileName: 'licenses.md' },
      // Signs are there with the page they belong to, not a moment later, and the brand's mark when a picture can't be had.
      // Larger drawings come on demand.
      assetsInlineLimit: (file, { length }) => length < 500 || file.endsWith('Mark.png'),
      modulePreload: { polyfill: false },
      // Country borders are large and come on demand.
      chunkSizeWarningLimit: 1000,
      rolldownOptions: { output: { codeSplitting: { groups: files }, assetFileNames } },
    },
    server,
    preview: server,
    test: {
      include: ['{src,backend,scripts}/**/*.test.ts'],
      environment: 'node',
      // No test measures time, and a busy machine may need some.
      testTimeout: 30_000,
    },
  };
});

/** What always comes together is one file. The start has two, of which React's changes seldom. */
const files = [
  { name: 'react', test: /node_modules.(react|react-dom|scheduler)\b/, priority: 3 },
  { name: 'start', tags: ['$initial' as const], priority: 2 },
  { name: 'welcomeStory', test: /BannerStory\.tsx$/, priority: 1 },
  { name: 'afterStart', test: /startNotificationService\.ts$/, priority: 1 },
  { name: 'LoginPage', test: /LoginPage\.tsx$/, priority: 1 },
  { name: 'HomePage', test: /(MainTabPage|HomePage)\.tsx$/ },
];

/** Phones don't serve every file as it is: Android's build unpacks each ".gz", and iPhones take no ".mjs" for a script. */
const servedAs = { '.gz': '.bin', '.mjs': '.js' };

function assetFileNames({ names: [name = ''] }: { names: readonly string[] }): string {
  const [, ending = '[extname]'] = Object.entries(servedAs).find(([own]) => name.endsWith(own)) ?? [];
  return `assets/[name]-[hash]${ending}`;
}

/** What draws an icon, without what its file says besides: a title would show as a tip, and each blank is a node. */
function iconsAsMarkup(): Plugin {
  return {
    name: 'icons-as-markup',
    enforce: 'pre',
    load: {
      filter: { id: /\.svg\?raw$/ },
      handler(id) {
        const markup = readFileSync(id.replace('?raw', ''), 'utf8')
          .replace(/<!--.*?-->|<title>.*?<\/title>| (class|xmlns)=".*?"/g, '')
          .replace(/\s+/g, ' ')
          .replace(/ ?(<|\/?>) ?/g, '$1');
        return `export default ${JSON.stringify(markup)}`;
      },
    },
  };
}

/** Browsers that know this first line compile the start's functions all at once, not one by one while the page waits. */
function compiledAhead(): Plugin {
  return {
    name: 'compiled-ahead',
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        for (const chunk of Object.values(bundle)) {
          if (chunk.type !== 'chunk' || !(chunk.isEntry || chunk.name === 'react')) continue;
          chunk.code = `//# allFunctionsCalledOnLoad\n${chunk.code}`;
          const map = bundle[`${chunk.fileName}.map`];
          if (map?.type === 'asset') map.source = String(map.source).replace('"mappings":"', '"mappings":";');
        }
      },
    },
  };
}

/** Vite knows the licences of what scripts import, not of what styles, workers and the native parts of phones bring. */
function furtherNotices(): Plugin {
  return {
    name: 'further-notices',
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        const notices = bundle['licenses.md'];
        if (notices?.type !== 'asset') return;
        for (const name of Object.keys(app.dependencies)) {
          const folder = `node_modules/${name}`;
          const licence = readdirSync(folder).find(file => /^licen[cs]e/i.test(file));
          if (!licence || String(notices.source).includes(`\n## ${name} - `)) continue;
          notices.source += `\n## ${name}\n\n${readFileSync(`${folder}/${licence}`, 'utf8')}`;
        }
      },
    },
  };
}

/**
 * What the page may load, so that a text from outside can't bring a script along. On iPhones the app's own files have a
 * scheme of their own.
 */
function contentPolicy({ BACKEND_URL = '' }: Settings): Plugin {
  const own = "'self' capacitor:";
  // Only a developer's own backend has no secure connection, and then its pictures have none either.
  const outside = BACKEND_URL.startsWith('http:') ? 'https: http:' : 'https:';
  const policy = {
    'default-src': own,
    'script-src': `${own} 'wasm-unsafe-eval'`,
    'style-src': `${own} 'unsafe-inline'`,
    'img-src': `${own} ${outside} blob: data:`,
    'media-src': `${own} ${outside} blob:`,
    'connect-src': `${own} ${outside} blob: data:`,
    'frame-src': `${own} ${outside}`,
    'worker-src': `${own} blob:`,
    'object-src': "'none'",
    'base-uri': "'none'",
  };
  const content = Object.entries(policy)
    .map(rule => rule.join(' '))
    .join('; ');
  return {
    name: 'content-policy',
    apply: 'build',
    transformIndexHtml: () => [
      { tag: 'meta', attrs: { 'http-equiv': 'Content-Security-Policy', content }, injectTo: 'head-prepend' },
    ],
  };
}

function standInLeftovers(settings: Settings): Plugin {
  return {
    name: 'stand-in-leftovers',
    apply: (_, { mode }) => mode !== 'test',
    buildStart() {
      const missing = outsidePlaces.filter(name => !settings[name]);
      if (!settings.BACKEND_URL || !missing.length) return;
      this.warn(`Parts of the app lead nowhere with a real backend until these are set, too: ${missing.join(', ')}`);
    },
  };
}
