// Runs after every installation, and changes nothing when it runs again.
import { readFileSync, rmSync, writeFileSync } from 'node:fs';

/** `trace` is what only a mended file holds. */
function mend(path, fault, remedy, trace) {
  const file = `node_modules/${path}`;
  const source = readFileSync(file, 'utf8');
  if (source.includes(trace)) return;
  const mended = source.replace(fault, remedy);
  if (!mended.includes(trace))
    throw new Error(`${file} has changed: see whether it still needs its mend, and renew or drop it.`);
  // A new file: the old one may be a hard link that other installations share.
  rmSync(file);
  writeFileSync(file, mended);
}

// React Native 0.86 cannot generate native code for one parameter of the map package's search, a union told apart
// by an enum's members, and that stops the whole Android build. The package's native half takes a plain record
// there. Can go once `release.check.ts` passes without it.
mend(
  'react-native-yamap-plus/src/spec/NativeSearchModule.ts',
  'figure?: FigureParams',
  'figure?: Object',
  'figure?: Object',
);

// Every sheet that was ever opened would go on listening to the window's size. Can go once `longUse.journey.ts`
// passes without it.
for (const file of ['src/hooks/useAnimatedLayout.ts', 'lib/module/hooks/useAnimatedLayout.js']) {
  mend(
    `@gorhom/bottom-sheet/${file}`,
    /^ {4}(Dimensions\.addEventListener\(.*?)^( {2}\}, \[state\]\);)/ms,
    '    const subscription = $1    return () => subscription.remove();\n$2',
    'return () => subscription.remove();',
  );
}

// On Android every page inside the app would get the camera as soon as the app itself has the right to it. No page
// needs it. Can go once the package has a setting for this on Android.
mend(
  'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
  /(void onPermissionRequest\(final PermissionRequest request\) \{\n)/,
  '$1        if (!mAllowsProtectedMedia) { request.deny(); return; }\n',
  'if (!mAllowsProtectedMedia) { request.deny(); return; }',
);
