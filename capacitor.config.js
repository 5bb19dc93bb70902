import { configureFlavor } from './src/frame/configuration.ts';

const { appBundleId, flavor } = configureFlavor(process.env);

/** What Xcode would take two packages of the same folder name for one without. */
const ownPackageName = { symlink: true };

/** For Capacitor's command-line tool, which `npm run phone` calls. */
export default {
  appId: appBundleId,
  appName: flavor,
  // As dark as the first page, so that the start doesn't flash.
  backgroundColor: '#000000',
  webDir: `dist/${flavor}`,
  android: { minWebViewVersion: 109 },
  // iPhones would show it also when the app is loaded again before it is there.
  server: process.argv.includes('android') ? { errorPath: 'cannotStart.html' } : {},
  plugins: {
    SystemBars: {
      // The ground of the first page. The pages then say it themselves.
      style: 'DARK',
      // As index.html has it. Otherwise Android lays out the first page twice.
      initialViewportFitValueHint: 'cover',
    },
    SocialLogin: { providers: { google: true, facebook: true, apple: true, twitter: false }, logLevel: 0 },
  },
  experimental: {
    ios: {
      spm: {
        packageOptions: {
          '@capacitor-firebase/analytics': ownPackageName,
          '@capacitor-firebase/crashlytics': ownPackageName,
          '@capacitor-firebase/messaging': ownPackageName,
        },
      },
    },
  },
};
