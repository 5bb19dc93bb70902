import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { XMLParser, XMLValidator } from 'fast-xml-parser';
import { parseOpenStep, parse as parsePlist } from 'plist';
import { expect, test, vi } from 'vitest';
import { configureFlavor } from '#frame/configuration.ts';
import { storageTokens } from '#frame/storage/tokens.ts';
import { supportedLocales } from '#l10n/locales.ts';
import { installedNavigationApps } from '#platform/mapApps.ts';
import app from '../package.json' with { type: 'json' };

const phone = vi.hoisted(() => ({ schemes: [] as string[] }));
vi.mock('@capacitor/core', () => ({ Capacitor: { isNativePlatform: () => true, getPlatform: () => 'ios' } }));
vi.mock('@capacitor/app-launcher', () => {
  const canOpenUrl = async ({ url }: { url: string }) => ({ value: phone.schemes.push(url) > 0 });
  return { AppLauncher: { canOpenUrl } };
});

const read = (path: string): string => readFileSync(path, 'utf8');
const info = Object(parsePlist(read('ios/App/App/Info.plist')));

const readers: Record<string, (text: string) => unknown> = {
  xml: text => expect(XMLValidator.validate(text)).toBe(true),
  svg: text => expect(XMLValidator.validate(text)).toBe(true),
  plist: parsePlist,
  entitlements: parsePlist,
  xcprivacy: parsePlist,
  json: JSON.parse,
  xcstrings: JSON.parse,
};

test('every file of the projects can be read', () => {
  // What `npm run phone` brings is not theirs.
  const own = ['android/app/src', 'ios/App/App'].flatMap(folder =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter(file => !/assets.public|^public/.test(file))
      .map(file => `${folder}/${file}`),
  );
  const unreadable = own.filter(file => {
    const reader = readers[file.split('.').at(-1) ?? ''];
    try {
      reader?.(read(file));
      return false;
    } catch {
      return true;
    }
  });
  expect(unreadable).toEqual([]);
});

test('the Xcode project names files that exist, and nothing that it does not hold', () => {
  const project = read('ios/App/App.xcodeproj/project.pbxproj');
  const objects: Record<string, { isa: string; path?: string }> = Object(parseOpenStep(project)).objects;
  expect((project.match(/\b[\dA-F]{24}\b/g) ?? []).filter(id => !(id in objects))).toEqual([]);

  const brought = ['App.app', 'Brand.xcconfig', 'capacitor.config.json', 'config.xml', 'public'];
  const files = Object.values(objects).flatMap(({ isa, path }) => (isa === 'PBXFileReference' && path) || []);
  const missing = files.filter(file => !existsSync(`ios/App/App/${file}`) && !existsSync(`ios/App/${file}`));
  expect(missing.filter(file => !brought.includes(file))).toEqual([]);
});

test('iPhones find the class that fills the window', () => {
  const { UISceneConfigurations: scenes } = info.UIApplicationSceneManifest;
  const [, name] = scenes.UIWindowSceneSessionRoleApplication[0].UISceneDelegateClassName.split('.');
  expect(read(`ios/App/App/${name}.swift`)).toContain(`class ${name}: `);
});

test.each(['vesmar', 'quenmoor'])('both systems know %s by the same id, and by the same links', brand => {
  const { appBundleId, linkSite } = configureFlavor({ APP_BRAND: brand });
  const ios = Object.fromEntries(
    [...read(`ios/App/Brands/${brand}.xcconfig`).matchAll(/^(\w+) = (.+)$/gm)].map(([, name, value]) => [name, value]),
  );
  const gradle = read('android/app/build.gradle');
  const { resources } = new XMLParser().parse(read(`android/app/src/${brand}/res/values/brand.xml`));
  expect(ios).toMatchObject({ PRODUCT_BUNDLE_IDENTIFIER: appBundleId, BRAND_NAME: resources.string, BRAND: brand });
  expect(gradle).toContain(`${brand}: '${appBundleId}'`);
  const [, host = ''] = /linkHost: "(.+)"/.exec(gradle) ?? [];
  expect([ios.LINK_HOST, host.replace(/\$\{.+\}/, brand)]).toEqual([new URL(linkSite).host, new URL(linkSite).host]);
  for (const picture of [`${brand}-icon.appiconset`, `${brand}-mark.imageset`]) {
    expect(existsSync(`ios/App/App/Assets.xcassets/${picture}`)).toBe(true);
  }
});

const plugins = Object.keys(app.dependencies).filter(
  name => 'capacitor' in JSON.parse(read(`node_modules/${name}/package.json`)),
);

test('both projects have every plugin that the app has', () => {
  const gradleName = (name: string) => name.replace('@', '').replace('/', '-');
  const [settings, build, swift] = [
    'android/capacitor.settings.gradle',
    'android/app/capacitor.build.gradle',
    'ios/App/CapApp-SPM/Package.swift',
  ].map(read);
  const swiftName = (name: string) => gradleName(name).replace(/(?:^|-)(.)/g, (_, letter) => letter.toUpperCase());
  expect(plugins.length).toBeGreaterThan(10);
  for (const name of plugins) {
    expect(settings).toContain(`include ':${gradleName(name)}'`);
    expect(build).toContain(`project(':${gradleName(name)}')`);
    expect(swift).toContain(`.package(name: "${swiftName(name)}"`);
  }
});

/** Where Capacitor declares what plugins may ask of a call, where they ask, and what a declaration looks like. */
const calls = {
  android: {
    capacitor: ['android/capacitor/src/main/java/com/getcapacitor/PluginCall.java'],
    plugin: 'android/src/main',
    declared: /\b(?:public \S+ |fun PluginCall\.)(\w+)\(/g,
  },
  ios: {
    capacitor: ['ios/Sources/Capacitor/CAPPluginCall.swift', 'ios/Sources/Capacitor/JSTypes.swift'],
    plugin: 'ios',
    declared: /\bfunc (\w+)[(<]/g,
  },
};

test.each(Object.entries(calls))(
  'plugins ask a call only for what it has in the installed Capacitor: %s',
  (_, system) => {
    const namesIn = (code: string, look: RegExp) => [...code.matchAll(look)].map(([, name]) => name);
    const capacitor = system.capacitor.map(file => read(`node_modules/@capacitor/${file}`)).join('\n');
    const missing = plugins.flatMap(name => {
      const folder = `node_modules/${name}/${system.plugin}`;
      const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(file =>
        /\.(java|kt|swift)$/.test(file),
      );
      const code = files.map(file => read(`${folder}/${file}`)).join('\n');
      const declared = namesIn(capacitor + code, system.declared);
      return namesIn(code, /\bcall\??\.(\w+)\(/g).filter(method => !declared.includes(method));
    });
    expect(missing).toEqual([]);
  },
);

test('Android finds the user where the app keeps him', () => {
  const service = read('android/app/src/main/kotlin/com/q7n/ownerapp/MessageService.kt');
  expect(service).toContain(`"app_state/${storageTokens.user}.json"`);
});

test('phones whose web view is too old for the app say so in each of its languages', () => {
  const [, path] = /errorPath: '(.+?)'/.exec(read('capacitor.config.js')) ?? [];
  const languages = [...read(`public/${path}`).matchAll(/ lang="(\w+)"/g)].map(([, language]) => language);
  expect(languages).toEqual(supportedLocales);
});

test('iPhones ask for each permission in every language of the app', () => {
  const { strings } = JSON.parse(read('ios/App/App/InfoPlist.xcstrings'));
  expect(Object.keys(strings).sort()).toEqual(
    Object.keys(info)
      .filter(key => key.endsWith('UsageDescription'))
      .sort(),
  );
  // Apple has a code of its own for Central Kurdish.
  const languages = supportedLocales.map(locale => (locale === 'ku' ? 'ckb' : locale)).sort();
  for (const [key, { localizations }] of Object.entries<{
    localizations: Record<string, { stringUnit: { value: string } }>;
  }>(strings)) {
    expect(Object.keys(localizations).sort()).toEqual(languages);
    expect(localizations.en?.stringUnit.value).toBe(info[key]);
  }
});

test('iPhones tell whether a map app is installed', async () => {
  await installedNavigationApps();
  const schemes = phone.schemes.map(scheme => scheme.replace('://', ''));
  expect(schemes.length).toBeGreaterThan(3);
  expect(info.LSApplicationQueriesSchemes).toEqual(expect.arrayContaining(schemes));
});
