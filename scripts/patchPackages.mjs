// Patches packages after every `npm install`. Running it again changes nothing.
import { readFileSync, rmSync, writeFileSync } from 'node:fs';

/** `trace` is a text that only the patched file contains. */
function patch(path, fault, remedy, trace) {
  const file = `node_modules/${path}`;
  const source = readFileSync(file, 'utf8');
  if (source.includes(trace)) return;
  const patched = source.replace(fault, remedy);
  if (!patched.includes(trace))
    throw new Error(`${file} has changed: check whether the patch is still needed, and update or remove it.`);
  // Create a new file, because the old one may be a hard link that other installations share.
  rmSync(file);
  writeFileSync(file, patched);
}

// react-native-yamap-plus: React Native 0.86 cannot generate native code for one parameter of the search, a
// union type that is distinguished by an enum, so the Android build fails. The native code of the package
// accepts a plain object there. Remove this patch once `release.check.ts` passes without it.
patch(
  'react-native-yamap-plus/src/spec/NativeSearchModule.ts',
  'figure?: FigureParams',
  'figure?: Object',
  'figure?: Object',
);

// @gorhom/bottom-sheet: memory leak, because a sheet never removes its listener for the window size. Remove
// this patch once `longUse.journey.ts` passes without it.
for (const file of ['src/hooks/useAnimatedLayout.ts', 'lib/module/hooks/useAnimatedLayout.js']) {
  patch(
    `@gorhom/bottom-sheet/${file}`,
    /^ {4}(Dimensions\.addEventListener\(.*?)^( {2}\}, \[state\]\);)/ms,
    '    const subscription = $1    return () => subscription.remove();\n$2',
    'return () => subscription.remove();',
  );
}

// react-native-webview: on Android every web page gets the camera as soon as the app has the permission. No
// page needs it. Remove this patch once the package has a setting for this on Android.
patch(
  'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
  /(void onPermissionRequest\(final PermissionRequest request\) \{\n)/,
  '$1        if (!mAllowsProtectedMedia) { request.deny(); return; }\n',
  'if (!mAllowsProtectedMedia) { request.deny(); return; }',
);
