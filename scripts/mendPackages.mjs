// Runs after every installation, and changes nothing when it runs again.
import { readFileSync, rmSync, writeFileSync } from 'node:fs';

function mend(path, fault, remedy) {
  const file = `node_modules/${path}`;
  const mended = readFileSync(file, 'utf8').replace(fault, remedy);
  // A new file: the old one may be a hard link that other installations share.
  rmSync(file);
  writeFileSync(file, mended);
}

// React Native 0.86 cannot generate native code for one parameter of the map package's search, a union told apart
// by an enum's members, and that stops the whole Android build. The package's native half takes a plain record
// there. Can go once `release.check.ts` passes without it.
mend('react-native-yamap-plus/src/spec/NativeSearchModule.ts', 'figure?: FigureParams', 'figure?: Object');

// Every sheet that was ever opened would go on listening to the window's size. Can go once `longUse.journey.ts`
// passes without it.
for (const file of ['src/hooks/useAnimatedLayout.ts', 'lib/module/hooks/useAnimatedLayout.js']) {
  mend(
    `@gorhom/bottom-sheet/${file}`,
    /^ {4}(Dimensions\.addEventListener\(.*?)^( {2}\}, \[state\]\);)/ms,
    '    const subscription = $1    return () => subscription.remove();\n$2',
  );
}
