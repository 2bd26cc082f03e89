// Checks of the Android production build that need no Gradle: native project, settings and JavaScript.
import assert from 'node:assert/strict';
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { after, describe, test } from 'node:test';

import { expoEnvironment, run } from '../steps.mjs';

/**
 * Used twice: to search the public settings and to search the bundle. The last entry of
 * `UNRELEASED` confirms that `.env.example` still has it.
 */
const SANDBOX_ADDRESS = '127.0.0.1:8090';

// The same keys in every run, because they are part of Metro's cache key.
const settings = {
  REACT_PROD_MODE: 'true',
  REACT_STORE_PROFILE_KEY: 'release-check-profile',
  REACT_STORE_TELEMATICS_KEY: 'release-check-telematics',
  REACT_ONELINK_SUBDOMAIN: 'release',
  REACT_ONELINK_HOST: 'links.example',
  REACT_ONELINK_TEMPLATE: 'share',
};

/** All permissions of the app and its libraries. Add a new one only on purpose. */
const PERMISSIONS = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'AD_ID',
  'CAMERA',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'READ_EXTERNAL_STORAGE',
  'RECEIVE_BOOT_COMPLETED',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
  'VIBRATE',
  'WRITE_EXTERNAL_STORAGE',
];

/** Apps that the app searches for before it opens them. Phone, mail and maps need no query. */
const QUERIES = [
  'android.intent.action.SEND',
  'android.media.action.IMAGE_CAPTURE',
  'android.media.action.VIDEO_CAPTURE',
];

/** All storages that Android could copy to another phone. */
const STORAGES = [
  'root',
  'file',
  'database',
  'sharedpref',
  'external',
  'device_root',
  'device_file',
  'device_database',
  'device_sharedpref',
];

/** Code that must not be released: its description, a text to find it in the bundle, and its source. */
const UNRELEASED = [
  ['the simulated car', '/sandbox/car', 'app/platform/telematicsSdk/sandboxRelay.ts'],
  ['reports to the sandbox', '/sandbox/reports', 'app/platform/sandboxReport.ts'],
  ['the gallery', 'GALLERY_SECTION', 'app/ui/gallery/GalleryScreen.tsx'],
  ['the test screen', 'TEST_SCREEN', 'app/shell/developer/TestScreen.tsx'],
  ['the way of the tour to every route', 'appRoutes', 'app/shell/developer/routesByName.ts'],
  ['the tap on the log', 'appLogSink', 'app/shell/developer/logTap.ts'],
  ['the address of the sandbox', SANDBOX_ADDRESS, '.env.example'],
] as const;

/**
 * All tests share this folder but write under different names in it, which lets them run at the
 * same time.
 */
const folder = mkdtempSync(join(tmpdir(), 'android-release-'));
after(() => rmSync(folder, { recursive: true, force: true }));

const read = (...path: string[]) => readFileSync(join(...path), 'utf8');

interface Package {
  dependencies: object;
  /**
   * The folder with the specifications for code generation; not every package has one.
   */
  codegenConfig?: { jsSrcsDir?: string };
}
const readPackage = (root: string) => JSON.parse(read(root, 'package.json')) as Package;
/**
 * Only direct dependencies. The paths are relative, so the checks must be started in the project's
 * root folder.
 */
const libraries = Object.keys(readPackage('.').dependencies).map((name) => join('node_modules', name));

async function expo(args: string[], cwd?: string): Promise<string> {
  // `settings` comes after the common environment and wins over it. Without `EXPO_NO_DOTENV`, Expo
  // would also load local `.env` files, and the result would depend on the computer.
  const env = { ...expoEnvironment, ...settings, EXPO_NO_DOTENV: '1' };
  const { code, output } = await run('npx', ['expo', ...args], { env, cwd });
  // The output serves as the failure message, so the log of the failed command is visible.
  assert.equal(code, 0, output);
  return output;
}

/** `expo prebuild` writes into the project folder, so it runs on a copy. */
function copyConfiguration(): string {
  const project = join(folder, 'project');
  const paths = ['package.json', 'app.config.ts', '.env.example', 'app/assets/images/app', 'scripts/android'];
  for (const path of paths) cpSync(path, join(project, path), { recursive: true });
  // The packages are linked because copying them would take long. The target is absolute, since a
  // relative one would be looked up from the folder of the link. Node uses the type "junction"
  // only on Windows.
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'), 'junction');
  return project;
}

/** Gradle merges these into the app's manifest. Those of native dependencies are not available here. */
function readLibraryManifests(): string[] {
  // A library without a manifest at this path is skipped.
  return libraries
    .map((library) => join(library, 'android/src/main/AndroidManifest.xml'))
    .filter((path) => existsSync(path))
    .map((path) => read(path));
}

function listPermissions(manifests: string): string[] {
  // Captures only the last part of the name: `android.permission.CAMERA` gives "CAMERA".
  const entries = [...manifests.matchAll(/<uses-permission[^>]*name="[\w.]*\.(\w+)"[^>]*>/g)];
  // A removal in one manifest drops the permission even if another manifest asks for it.
  const removed = entries.filter(([tag]) => tag.includes('tools:node="remove"')).map(([, name]) => name);
  // Several libraries may ask for the same permission, so duplicates are dropped. The sorting
  // matches the alphabetical order of `PERMISSIONS`.
  return [...new Set(entries.map(([, name]) => name!))].filter((name) => !removed.includes(name)).sort();
}

// Tests may overlap, so none may rely on the result of another.
describe('a production build for Android', { concurrency: true }, () => {
  test('has the manifest and the settings that the features need', async () => {
    const project = copyConfiguration();
    await expo(['prebuild', '--platform', 'android', '--no-install'], project);
    const manifest = read(project, 'android/app/src/main/AndroidManifest.xml');
    // Joined as plain text for searching; it is not a valid manifest.
    const merged = [manifest, ...readLibraryManifests()].join('\n');

    // Fails for an additional permission as well as for a lost one.
    assert.deepEqual(listPermissions(merged), PERMISSIONS);
    // The `s` flag lets the dot cross line breaks, and the lazy `.*?` ends each match at its own
    // closing tag. Without a match the empty text makes the next check name the absent action.
    const queries = merged.match(/<queries>.*?<\/queries>/gs)?.join('\n') ?? '';
    for (const action of QUERIES) assert.ok(queries.includes(`"${action}"`), `No query for ${action}`);

    // `[^>]*` keeps the search inside the opening tag, so an attribute of an activity does not
    // count.
    assert.match(manifest, /<application[^>]* android:allowBackup="false"/);
    assert.match(manifest, /<application[^>]* android:dataExtractionRules="@xml\/data_extraction_rules"/);
    assert.match(
      manifest,
      /<application[^>]* tools:replace="android:allowBackup,android:dataExtractionRules"/,
    );
    assert.match(manifest, /<application[^>]* android:taskAffinity=""/);
    // Splitting at the two opening tags gives the header and two sections, and the header is
    // dropped.
    const [, ...transfers] = read(project, 'android/app/src/main/res/xml/data_extraction_rules.xml').split(
      /<(?:cloud-backup|device-transfer)>/,
    );
    // Without this count the loop below would pass when no section was found.
    assert.equal(transfers.length, 2);
    for (const rules of transfers) {
      // The quotes are part of the text, so "device_file" cannot stand in for "file". A failure
      // lists the storages that are not excluded.
      const kept = STORAGES.filter((name) => !rules.includes(`<exclude domain="${name}" />`));
      assert.deepEqual(kept, []);
    }
    const activity = read(project, 'android/app/src/main/java/app/aandl/owners/MainActivity.kt');
    // The call must directly follow `super.onCreate`; only white space may differ.
    assert.match(
      activity,
      /super\.onCreate\(null\)\s+if \(Build\.VERSION\.SDK_INT >= 33\) setRecentsScreenshotEnabled\(false\)/,
    );

    assert.doesNotMatch(manifest, /usesCleartextTraffic="true"/);
    assert.match(manifest, /<data android:scheme="arvel"/);
    // Built from the settings above: "release" and "links.example" form the host, and "share" the
    // path.
    assert.match(manifest, /android:host="release\.links\.example" android:pathPrefix="\/share"/);

    // On the phone the settings are in a file beside the code, which Gradle creates from this output.
    const configuration = await expo(['config', '--type', 'public', '--json'], project);
    // Shows first that the output really contains the settings; otherwise the next check could
    // pass on an empty output.
    assert.ok(configuration.includes(settings.REACT_STORE_PROFILE_KEY), 'The build lacks its own keys');
    assert.ok(!configuration.includes(SANDBOX_ADDRESS), 'The settings hold the address of the sandbox');
  });

  test('denies the camera to pages in a web view', () => {
    const source = 'android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java';
    // The refusal has to be the first statement of the method, before any other code can answer
    // the request.
    assert.match(
      read('node_modules/react-native-webview', source),
      /onPermissionRequest\(.*\{\s+if \(!mAllowsProtectedMedia\) \{ request\.deny\(\); return; \}/,
    );
  });

  test('passes the code generation of React Native for all native libraries', async () => {
    const generator = 'node_modules/@react-native/codegen/lib/cli/combine/combine-js-to-schema-cli.js';
    const sources = libraries.flatMap((library) => {
      const path = readPackage(library).codegenConfig?.jsSrcsDir;
      // An empty array lets `flatMap` leave out libraries without specifications.
      return path ? [join(library, path)] : [];
    });
    const schema = join(folder, 'schema.json');
    const { code, output } = await run('node', [generator, '--platform', 'android', schema, ...sources]);
    assert.equal(code, 0, output);
    // The exit code alone does not show that the map package was among the sources.
    assert.match(read(schema), /RTNYamapModule/);
  });

  test('compiles, and contains no code for developers', async () => {
    const output = join(folder, 'export');
    await expo(['export', '--platform', 'android', '--output-dir', output]);
    const scripts = join(output, '_expo/static/js/android');
    // The files are read as bytes, because decoding bytecode as text would damage it.
    const code = Buffer.concat(readdirSync(scripts).map((name) => readFileSync(join(scripts, name))));
    // Hermes bytecode stores a string as UTF-16 if it contains a character outside ASCII.
    const holds = (text: string) => code.includes(text, 0, 'latin1') || code.includes(text, 0, 'utf16le');

    // A control for the search itself: if it could not find a text that is present, all the checks
    // below would pass without meaning.
    assert.ok(holds('myArvel'), 'The texts of the code cannot be read');
    for (const [what, text, source] of UNRELEASED) {
      // If the source no longer had this text, its absence from the bundle would prove nothing.
      assert.ok(read(source).includes(text), `${source} is no longer known by "${text}"`);
      assert.ok(!holds(text), `The code holds ${what}`);
    }
  });
});
