// Runs after every installation. React Native 0.86 cannot generate native code for one parameter of the map
// package's search, a union told apart by an enum's members, and that stops the whole Android build. The
// package's native half takes a plain record there. Can go once `release.check.ts` passes without it.
import { readFileSync, rmSync, writeFileSync } from 'node:fs';

const SPEC = 'node_modules/react-native-yamap-plus/src/spec/NativeSearchModule.ts';

const mended = readFileSync(SPEC, 'utf8').replace('figure?: FigureParams', 'figure?: Object');
// A new file: the old one may be a hard link that other installations share.
rmSync(SPEC);
writeFileSync(SPEC, mended);
